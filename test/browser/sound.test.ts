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

const quiet = 0.003;

/** Stops the game and its sounds. It waits first, because one more frame is already due, and may start another sound. */
const hush = `(async () => {
  requestAnimationFrame = () => 0;
  await new Promise((resolve) => setTimeout(resolve, 200));
  for (const name in tidora) if (/(SND|MSC)$/.test(name)) tidora.stopSound(tidora[name]);
})()`;

/** Runs `then`, and returns what is heard in the milliseconds after it. */
const hear = `async (milliseconds, then) => {
  heard.length = 0;
  await then();
  await new Promise((resolve) => setTimeout(resolve, milliseconds));
  return heard;
}`;

/** The best of four tries: a busy machine is sometimes late or loses some samples, but not each time. */
async function leastOfFour(measure: () => Promise<number>): Promise<number> {
  const measures: number[] = [];
  while (measures.length < 4) measures.push(await measure());
  return Math.min(...measures);
}

test('a sound starts within a frame, loops without a gap and stops at once, and several together do not distort', async () => {
  const { page } = await openGame(computer, (page) => page.addInitScript(listen));
  await waitForWelcome(page);
  await page.evaluate(hush);
  await page.waitForTimeout(100);

  const frame = 44100 / 40;
  const blur = 1024; // The recording comes in blocks of this length
  const start = await leastOfFour(async () => {
    const click = (await page.evaluate(`(${hear})(300, () => tidora.playSound('clickSound'))`)) as number[];
    const first = click.findIndex((sample) => Math.abs(sample) > quiet);
    return first < 0 ? Infinity : first;
  });
  assert.ok(start < frame + blur, `the sound starts only after ${start} samples`);

  const turn = 34560 - 6912;
  const unlike = await leastOfFour(async () => {
    const broom = (await page.evaluate(`(${hear})(2200, () => (broom = tidora.playSound('broomSound', -1)))`)) as number[];
    assert.ok(Math.max(...broom) > 0.1);
    const differences = broom.slice(turn).map((sample, i) => Math.abs(sample - broom[i]!));
    return differences.length < 60000 ? Infinity : Math.max(...differences.slice(8000, 60000));
  });
  assert.ok(unlike < 0.02, 'one turn of the loop differs from the next');

  const rest = (await page.evaluate(`(${hear})(300, () => broom.stop())`)) as number[];
  assert.ok(Math.max(...rest.slice(44100 / 10)) < quiet);

  const laughter = `['laughSound', 'momLaughSound', 'winSound'].forEach((id) => tidora.playSound(id, id === 'winSound'))`;
  const feast = (await page.evaluate(`(${hear})(2000, () => ${laughter})`)) as number[];
  const loudest = feast.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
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

  const other = await open();
  await other.evaluate(hush);
  await other.evaluate(`tidora.playSound('hurraySound')`);
  await other.touchscreen.tap(640, 700);
  await other.waitForFunction('heard.length > 44100 / 4', undefined, { polling: 100 });
  assert.equal(await other.evaluate(`heard.some((sample) => sample > ${quiet})`), false);
});
