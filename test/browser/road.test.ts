/*
 * Walks from the welcome screen into the kitchen by pressing one button after another, once with a
 * mouse and once with a finger. The rows of the road depend on their order, since each press
 * starts from the screen that the previous one opened; sound is switched off and on again on the
 * way.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { computer, openGame, phone, waitForWelcome } from './game.ts';

/** Buttons with their positions on the stage, and an expression that has to be true soon after each is pressed. */
const road = [
  ['settings', 742, 423, 'tidora.setting_open'],
  ['sound', 742, 181, '!tidora.isSound'],
  ['sound again', 742, 181, 'tidora.isSound'],
  ['instructions', 741, 260, 'tidora.instruction'],
  ['back', 659, 106, 'tidora.welcome'],
  ['settings again', 742, 423, 'tidora.setting_open'],
  ['credits', 741, 344, 'tidora.creditScreen'],
  ['back again', 738, 423, 'tidora.welcome'],
  ['play', 606, 307, 'tidora.levelInstruction && tidora.ingame1MSC'],
  ['start', 743, 425, 'tidora.currentStep'],
] as const;

for (const [what, options] of [
  ['mouse', computer],
  ['finger', phone],
] as const)
  it(`every button on the way from the welcome screen into the kitchen works with a ${what}`, async () => {
    const { page, errors } = await openGame(options);
    await waitForWelcome(page);
    const canvas = (await page.locator('#canvas').boundingBox())!;
    for (const [button, x, y, condition] of road) {
      // Converts stage positions to the window. If the canvas fills the phone's 1280 by 720, Play
      // at 606, 307 lies at 969.6, 460.5.
      const [left, top] = [canvas.x + (x / 800) * canvas.width, canvas.y + (y / 480) * canvas.height];
      if (what === 'finger') await page.touchscreen.tap(left, top);
      else await page.mouse.click(left, top);
      // A timeout is turned into a failure that names the button.
      await page
        .waitForFunction(`Boolean(${condition})`, undefined, { timeout: 5000 })
        .catch(() => assert.fail(`pressing "${button}" had no effect`));
      // Some buttons and panels are still moving
      await page.waitForTimeout(400);
    }
    assert.deepEqual(errors, []);
  });
