/**
 * Simulates a child who has the game for hours. She taps and swipes at random, does what she is asked or forgets it, turns the
 * phone, leaves the app and comes back. `npm test` plays the same hours each time. Another seed or more hours can find more, and
 * a failure can be repeated with its seed:
 *
 *     SEED=7 HOURS=100 node --import tsx --test test/hours.test.ts
 */
import assert from 'node:assert/strict';
import { it, mock } from 'node:test';
import { setImmediate } from 'node:timers/promises';
import { host, type AdPlugin } from '../src/container/container.ts';
import { mainStage } from '../src/controller/main-stage.ts';
import { playMusic } from '../src/controller/music.ts';
import { controller } from '../src/game/controller.ts';
import { page, usePage } from '../src/game/page.ts';
import { people } from '../src/game/people.ts';
import { find } from '../src/game/scene.ts';
import { handles, useSoundPlayer, type Sound } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { lock, onPause, onReady, onResume, unlock } from '../src/shell/life-cycle.ts';
import { Clip, marksOf, Stage } from '../src/stage/index.ts';
import { ticksPerSecond } from '../src/stage/time.ts';
import { loadPictures } from '../tools/load-pictures.ts';
import { Child, type Spot } from '../tools/play/child.ts';
import { Comparison } from './comparison.ts';
import { seededRandom } from '../tools/play/dice.ts';

const seed = Number(process.env.SEED ?? 1);
const hours = Number(process.env.HOURS ?? 3);

const dice = seededRandom(seed);
mock.method(Math, 'random', dice);

// Around the game

/** Looped sounds that have not been stopped. */
const loops = new Set<Sound>();
useSoundPlayer({
  volume: 1,
  muted: false,
  play(id, endless) {
    const sound = { id, volume: 1, stop: () => loops.delete(sound) };
    if (endless) loops.add(sound);
    return sound;
  },
});

/** Set while something covers the stage, such as an advertisement. The next touch calls it to take the cover away. */
let cover: (() => void) | null = null;
usePage({ ...page, showBlackPatch: (which) => (cover = which === 1 ? null : controller.callUnpause) });

const listeners: Record<string, (kind: string) => void> = {};
const ads: AdPlugin = {
  on: (event, listener) => (listeners[event] = listener),
  request: (kind) => listeners.loaded!(kind),
  isInterstitialReady: (answer) => answer(true),
  createBanner() {},
  show(kind) {
    listeners.present!(kind);
    cover = () => listeners.dismissed!(kind);
  },
};
host.container = { ready: Promise.resolve(), on() {}, ads };

// What she does

const stage = new Stage(new Clip(mainStage));

const anywhere = (): Spot => [dice() * 800, dice() * 480];

function touch(from: Spot, to = from): void {
  if (state.lockGame) return;
  if (cover) {
    const uncover = cover;
    cover = null;
    return uncover();
  }
  stage.press(...from);
  stage.move(...to);
  stage.release(...to);
}

function pressButton(): void {
  const panel = state.levelUp?.child('mc');
  const screen = panel ?? state.currentScreen!;
  const buttons = [...screen.timeline.slots.keys()].filter((name) => name.startsWith('Btn') && screen.child(name)!.visible);
  const { x, y } = screen.child(buttons[Math.floor(dice() * buttons.length)]!)!;
  touch([x, y + (panel?.y ?? 0)]);
}

function begin(): void {
  playMusic('welcome', 'welcomeSound');
  controller.createWelcome();
}

/** First she has to come back to the app, turn the phone to landscape and uncover the stage. */
function doAsAsked(): void {
  if (!state.active) onResume();
  if (state.lockGame) unlock();
  if (cover) touch(anywhere());
  if (!state.currentStep || state.levelupDone) return pressButton();
  const spot = new Child(dice() < 0.5 ? 'hintM' : 'hintH').next();
  if (spot) touch(spot);
  if (spot && dice() < 0.2) touch(spot);
}

/** How often each of these happens on average in 6000 ticks, which are two and a half minutes. */
const actions: readonly [times: number, action: () => void][] = [
  [200, doAsAsked],
  [200, () => touch(anywhere())],
  [20, () => touch(anywhere(), anywhere())],
  [4, () => tick(dice() * 1200)],
  [3, () => (state.lockGame ? unlock() : lock())],
  [3, () => (state.active ? onPause() : onResume())],
];

function actAtRandom(): void {
  let chance = dice() * 6000;
  for (const [times, action] of actions) if ((chance -= times) < 0) return action();
}

// What must hold

/** What is visible, and its state. Left out are the logo, which shines after a touch, and the balls, of which any may be left. */
const visibleStates = () =>
  [...state.currentStep!.timeline.slots.keys()].map((name) => {
    const { visible, label, frame } = state.currentStep!.child(name)!;
    return visible && !/^(BtnRuvo|ball\d)$/.test(name) && `${name} ${label ?? frame}`;
  });
/** For each level, what is visible when it has been won for the first time. */
const finalStates: ReturnType<typeof visibleStates>[] = [];

/** Looped sounds, each with the states during which it has to be heard, and only then. */
const statesByLoop: Readonly<Record<string, RegExp>> = {
  sobbingSound: /^(baby\d|swing) sob/,
  laughSound: /^baby\d (end_)?laugh/,
  clapSound: /^baby\d clap/,
  tapSound: /^tap 2/,
  vcleanerSound: /^mom2 cleaner/,
};

function checkLoops(): void {
  const seen = visibleStates();
  if (state.currentLevel === 2 && find('rocker').label === 'with_baby') seen.push(`baby7 ${find('rocker.h11.baby7').label}`);
  for (const [id, states] of Object.entries(statesByLoop)) {
    const doing = seen.find((what) => what && states.test(what));
    const isHeard = Array.from(loops).some((loop) => loop.id === id);
    assert.equal(
      isHeard,
      doing !== undefined,
      `${id} ${isHeard ? 'plays' : 'does not play'}, but the scene shows ${doing ?? 'nothing that makes this sound'}`,
    );
  }
}

/** A random size, as phones differ. */
const comparison = new Comparison(stage.root, 800 + Math.floor(dice() * 400), 480 + Math.floor(dice() * 200));

function checkPainting(): void {
  const wrong = comparison.wrongPixels(64);
  assert(wrong < 20, `${wrong} pixels differ from a full repaint`);
}

let ticks = 0;
let plays = 0;
function tick(times = 1): void {
  for (; times > 0; times--, ticks++) {
    const wasDone = state.levelupDone;
    stage.tick();
    stage.hover();
    if (ticks % 3000 < 3) checkPainting();
    if (ticks % 10 === 0)
      assert(
        marksOf(stage.root).every(({ matrix }) => matrix.every(Number.isFinite)),
        'the position of something visible is not a finite number',
      );
    if (ticks % 10 === 0 && state.currentStep && !state.endGame) checkLoops();
    for (const loop of loops) assert(Object.values(handles).includes(loop), `${loop.id} loops, but no handle is left to stop it`);
    if (wasDone || !state.levelupDone) continue;
    plays++;
    assert.deepEqual(Array.from(loops, ({ id }) => id), [`ingameSound${state.currentLevel}`], 'after a level only its music should still play'); // prettier-ignore
    assert.deepEqual(
      visibleStates(),
      (finalStates[state.currentLevel] ??= visibleStates()),
      'the room does not look as it did when it was first won',
    );
  }
}

it('nothing breaks whatever a child does for hours, and every level can still be finished', async (test) => {
  test.diagnostic(`SEED=${seed} HOURS=${hours}`);
  await loadPictures();
  Object.assign(state, { isMobile: true, detectDevice: 'Android', gameStarted: true, gameMode: 'landscape' });
  onReady();
  stage.tick();
  begin();
  while (ticks < hours * 3600 * ticksPerSecond) {
    for (let patience = dice() * 8000; patience > 0; patience--) {
      tick();
      actAtRandom();
    }
    // The memory of compared pictures is only freed when the event loop gets a turn
    await setImmediate();
    const since = ticks;
    while (!state.levelupDone) {
      tick();
      doAsAsked();
      assert(ticks - since < 5000, `not won after 5000 ticks, with the wishes ${people.map(({ wish }) => wish).join(' and ')}`);
    }
  }
  test.diagnostic(`${plays} plays`);
});
