/*
 * Plays the real game in a browser page with real touches. A simulated child is bundled at load
 * time and put into the page, where she names the next spot; the test reads it and taps there.
 * Progress is read from the global `tidora` through expressions that are polled until they hold.
 * One test goes through all levels at high speed, the other slows the processor and compares the
 * game's ticks with the audio clock.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import { openGame, phone, waitForWelcome } from './game.ts';

/**
 * The bundle stays in memory, and its text is later run in the page as a script. `resolveDir` is
 * relative, so the tests must run from the project's root.
 */
const { outputFiles } = await build({
  stdin: { contents: `import { Child } from './child.ts'; globalThis.child = new Child();`, resolveDir: 'tools/play' },
  bundle: true,
  write: false,
});
/** The simulated child, to run in the page. She only says where to touch; the test then sends real touches. */
const withChild = outputFiles[0]!.text;

/** Makes the game run sixteen times as fast. Sounds and the house card keep their normal speed. */
const speedUp = `{
  const now = performance.now.bind(performance);
  performance.now = () => 16 * now();
}`;

/** The positions of buttons on the stage. */
const [play, start, next, playAgain] = [[606, 307], [743, 425], [513, 350], [739, 401]] as const; // prettier-ignore

function touch(page: Page, [x, y]: readonly [number, number]): Promise<void> {
  // Positions are given for a stage of 800 by 480 that fills the viewport. In one 1600 wide, x =
  // 606 becomes 1212.
  const { width, height } = page.viewportSize()!;
  return page.touchscreen.tap((x / 800) * width, (y / 480) * height);
}

async function waitUntil(page: Page, condition: string): Promise<unknown> {
  try {
    // Returns the first truthy value of the expression, not just the fact that it held.
    // `playUntil` gets its spot this way; null, 0 and false mean waiting on.
    return await (await page.waitForFunction(condition)).jsonValue();
  } catch (cause) {
    throw new Error(`Stuck at "${await page.evaluate('tidora.nextAction')}", waiting for: ${condition}`, { cause });
  }
}

async function closeCard(page: Page): Promise<void> {
  await page.waitForSelector('.card.open');
  await touch(page, [400, 240]);
  // Waits until the card is gone from the page, since a touch sent earlier could land on it
  // instead of the stage.
  await page.waitForSelector('.card', { state: 'detached' });
}

async function openKitchen(page: Page): Promise<void> {
  await waitForWelcome(page);
  await touch(page, play);
  await waitUntil(page, 'tidora.levelInstruction !== null');
  await touch(page, start);
  await waitUntil(page, 'tidora.currentStep !== null');
}

/** Lets the child play until the expression `condition` is true. Returns the number of her touches. */
async function playUntil(page: Page, condition: string, touchesAtOnce = 1): Promise<number> {
  for (let touches = 0; ; touches += touchesAtOnce) {
    // The condition comes first, so the child is not asked for another move once the goal is
    // reached.
    const spot = await waitUntil(page, `${condition} ? 'enough' : child.next()`);
    if (spot === 'enough') return touches;
    // Sends the touches to the same spot without waiting in between. Three rounds with two at once
    // return 6.
    await Promise.all(Array.from({ length: touchesAtOnce }, () => touch(page, spot as [number, number])));
  }
}

it('a child can play the whole game, from loading through all four rooms to the feast and back to the start', async () => {
  const smallPhone = { ...phone, viewport: { width: 800, height: 480 }, deviceScaleFactor: 1 };
  const { page, errors } = await openGame(smallPhone, (page) => page.addInitScript(speedUp + withChild));
  await openKitchen(page);
  for (let level = 1; level <= 4; level++) {
    // `openKitchen` has already started the first level. Later ones wait for their own
    // instruction, frame 2 for level 3, so that an earlier one is not mistaken for it.
    if (level > 1) {
      await waitUntil(page, `tidora.levelInstruction?.frame === ${level - 1}`);
      await touch(page, start);
      await waitUntil(page, 'tidora.currentStep !== null');
    }
    await playUntil(page, 'tidora.levelUp !== null');
    // `levelUp` exists before its `mc` has arrived at 20, so its existence alone is too early for
    // touching the button.
    await waitUntil(page, `tidora.levelUp.child('mc').y === 20`);
    // This shows the house card, which unlocks the next level
    await touch(page, next);
    await closeCard(page);
    await touch(page, next);
  }
  await waitUntil(page, 'tidora.youWin');
  await touch(page, playAgain);
  await waitUntil(page, 'tidora.welcome');
  assert.deepEqual(errors, []);
});

it('on a slow phone the game keeps pace with its music, and no touch is lost', async () => {
  const { page } = await openGame({ ...phone, deviceScaleFactor: 1 }, (page) =>
    page.addInitScript(`${withChild}
      AudioContext = class extends AudioContext {
        constructor(...options) {
          super(...options);
          globalThis.music = this;
        }
      };`),
  );
  await waitForWelcome(page);
  const devtools = await page.context().newCDPSession(page);
  // Six times slower, and only from here on, so that loading is not slowed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  await openKitchen(page);
  // These names become globals of the page, which the last `evaluate` reads. Counting starts after
  // the kitchen has opened, so the touches that led there are left out.
  await page.evaluate(`
    [heard, ticks, began] = [0, 0, music.currentTime];
    tidora.root.on('press', () => heard++);
    tidora.currentStep.on('tick', () => ticks++);`);
  const touches = await playUntil(page, `tidora.nextAction === 'm_scrub'`, 2);
  // The game should make 40 ticks per second of music: 400 ticks in 10.5 seconds means it is 0.5
  // late.
  const [heard, late] = (await page.evaluate('[heard, music.currentTime - began - ticks / 40]')) as [number, number];
  assert.equal(heard, touches);
  // Being ahead of the music by a second fails as well.
  assert.ok(Math.abs(late) < 1, `the game is ${late} s behind its music`);
});
