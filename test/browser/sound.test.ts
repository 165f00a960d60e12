/*
 * Checks what the game really sends to the loudspeakers, by replacing parts of the browser's audio
 * interface before the page loads. One test renders six seconds offline and measures the samples;
 * the other records live sound on a phone that stays silent until touched. Both use stopGame where
 * the game's own music would blur the result.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { computer, openGame, phone, waitForWelcome } from './game.ts';

/** Records everything that goes to the loudspeakers in `heard`. */
const listen = `
  heard = [];
  const connect = AudioNode.prototype.connect;
  AudioNode.prototype.connect = function (to, ...more) {
    if (to instanceof AudioDestinationNode) {
      const ear = to.context.createScriptProcessor(1024, 1, 1);
      ear.onaudioprocess = ({ inputBuffer }) => heard.push(...inputBuffer.getChannelData(0));
      connect.call(this, ear);
      connect.call(ear, to);
    }
    return connect.call(this, to, ...more);
  };`;

/** Makes the browser behave like a phone, which plays no sound before the first touch. */
const waitForTouch = `
  let isActive = false;
  addEventListener('pointerup', () => (isActive = true), true);
  Object.defineProperty(navigator, 'userActivation', { get: () => ({ isActive }) });
  AudioContext = class extends AudioContext {
    constructor(...options) {
      super(...options);
      this.suspend();
    }
    resume() {
      return isActive ? super.resume() : new Promise(() => {});
    }
  };`;

/**
 * Samples up to this level count as silence; full scale is 1.
 */
const quiet = 0.003;

/** Stops the game, then its sounds. In between it waits, because one more frame is already due, and may start another sound. */
const stopGame = `(async () => {
  requestAnimationFrame = () => 0;
  await new Promise((resolve) => setTimeout(resolve, 200));
  for (const name in tidora) if (/(SND|MSC)$/.test(name)) tidora.stopSound(tidora[name]);
})()`;

/** Renders the sound at once instead of playing it, so that a busy machine cannot disturb it. `record` returns the samples. */
const renderSound = `
  let context;
  AudioContext = class extends OfflineAudioContext {
    constructor() {
      super(1, 6 * 44100, 44100);
      context = this;
    }
    get state() {
      return 'running';
    }
    async resume() {}
  };
  record = async (actions) => {
    for (const [seconds, act] of actions)
      context.suspend(seconds).then(() => {
        act();
        OfflineAudioContext.prototype.resume.call(context);
      });
    return [...(await context.startRendering()).getChannelData(0)];
  };`;

test('a sound starts within a frame, loops without a gap and stops at once, and several together do not distort', async () => {
  const { page } = await openGame(computer, (page) => page.addInitScript(renderSound));
  await waitForWelcome(page);
  await page.evaluate(stopGame);
  // Each action runs at its time in seconds, while the rendering pauses for it. The variable broom
  // is global in the page, so a later action can stop the sound that an earlier one started.
  const recording = (await page.evaluate(`record([
    [0.5, () => tidora.playSound('clickSound')],
    [1, () => (broom = tidora.playSound('broomSound', -1))],
    [3.5, () => broom.stop()],
    [4, () => ['laughSound', 'momLaughSound', 'winSound'].forEach((id) => tidora.playSound(id, id === 'winSound'))],
  ])`)) as number[];
  const heard = (from: number, to: number) => recording.slice(from * 44100, to * 44100).map(Math.abs);

  // Without any audible sample findIndex gives -1, so the lower bound is needed. The upper one is
  // 44100 / 40 = 1102.5 samples, or 25 milliseconds.
  const start = heard(0.5, 1).findIndex((sample) => sample > quiet);
  assert.ok(start >= 0 && start < 44100 / 40, `the click starts after ${start} samples`);

  // One turn of the loop is 27648 samples, about 0.63 seconds.
  const turn = 34560 - 6912;
  const broom = recording.slice(1.1 * 44100, 3.5 * 44100);
  assert.ok(Math.max(...broom) > 0.1);
  // Compares each sample with the one a whole turn earlier. A gap or a shift at the seam would
  // make them differ.
  const difference = Math.max(...broom.slice(turn).map((sample, i) => Math.abs(sample - broom[i]!)));
  assert.ok(difference < 0.02, `one turn of the loop differs from the next by ${difference}`);
  assert.ok(Math.max(...heard(3.6, 4)) < quiet);

  const loudest = Math.max(...heard(4, 6));
  // Rendered samples can exceed 1, where loudspeakers would clip them, so three sounds together
  // have to be loud and yet stay below it.
  assert.ok(loudest > 0.7 && loudest < 1, `the loudest sample is ${loudest}`);
});

test('on a phone that plays no sound before a touch, music starts with the touch, and earlier effects are dropped', async () => {
  const open = async () => {
    const { page } = await openGame(phone, async (page) => {
      await page.addInitScript(waitForTouch);
      await page.addInitScript(listen);
    });
    await waitForWelcome(page);
    return page;
  };
  const page = await open();
  await page.touchscreen.tap(640, 700);
  await page.waitForFunction(`heard.some((sample) => sample > ${quiet})`);

  // The music is stopped first, so that anything heard after the touch could only be the effect
  // requested before it.
  const other = await open();
  await other.evaluate(stopGame);
  await other.evaluate(`tidora.playSound('hurraySound')`);
  await other.touchscreen.tap(640, 700);
  // Samples arrive only while the audio engine runs, so a quarter of a second of them shows that
  // the touch woke it and that silence is not just an empty list. Polling by time is needed
  // because stopGame has disabled requestAnimationFrame, on which waitForFunction relies by
  // default.
  await other.waitForFunction('heard.length > 44100 / 4', undefined, { polling: 100 });
  assert.equal(await other.evaluate(`heard.some((sample) => sample > ${quiet})`), false);
});
