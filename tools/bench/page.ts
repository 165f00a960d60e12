/** What the bench measures, within the browser. Each figure is a ratio within one run, so that a busy machine does not matter. */
import { contextOf, newCanvas } from '../../src/stage/canvas.ts';
import { Clip, show, Stage, symbol, type ClipSymbol, type Part } from '../../src/stage/index.ts';
import type { Picture } from '../../src/stage/picture.ts';

let count = 0;
const name = () => `bench${count++}`;

const pictures = Array.from({ length: 40 }, (_, i): Picture => {
  const source = newCanvas(48, 48);
  const context = contextOf(source);
  context.fillStyle = `hsl(${i * 9} 70% 60%)`;
  context.beginPath();
  context.arc(24, 24, 22, 0, 7);
  context.fill();
  return { id: `dot${i}`, width: 96, height: 96, source };
});

/** A puppet such as the game has them: two blinking eyes, a head that sways, arms held at a pose, a body. */
function puppet(): ClipSymbol<string> {
  const at = (i: number) => pictures[i % pictures.length]!;
  const thing = (i: number) => symbol(name(), { layers: [show(at(i)).at({ x: -12, y: -12, scale: 0.25 })] });
  const eye = () => symbol(name(), { frames: 40, layers: [thing(1).at({}).to(39, { y: 0.5 }), thing(2).at({})] });
  const sway = (part: Part, x: number, y: number) =>
    part
      .at({ x, y })
      .to(10, { x: x + 2, turn: 2 })
      .to(19, { x, turn: 0 });
  const pose = symbol(name(), { frames: 5, layers: [thing(3).at({}).on(4)] });
  return symbol(name(), {
    frames: 20,
    layers: [
      sway(eye().at({}), -10, -10),
      sway(eye().at({}), 10, -10),
      ...[4, 5, 6].map((i) => sway(thing(i).at({}), 0, i)),
      ...[1, 2, 3].map((i) => sway(pose.held(4), i * 3, 20)),
      thing(7).at({ y: 20 }),
    ],
  });
}
/** Pictures that one puppet shows. */
const perPuppet = 11;

function crowd(size: number): { stage: Stage; shown: number } {
  const kinds = Array.from({ length: 12 }, puppet);
  const layers = Array.from({ length: size }, (_, i) => kinds[i % 12]!.at({ x: (i * 97) % 760, y: (i * 61) % 440, scale: 0.8 }));
  const stage = new Stage(new Clip(symbol(name(), { layers })));
  return { stage, shown: size * perPuppet };
}

const canvas = document.querySelector('canvas')!;
const context = canvas.getContext('2d')!;

/** The browser's clock is coarse: many runs are timed together. */
function timed(run: () => void, runs = 40): number {
  const start = performance.now();
  for (let i = 0; i < runs; i++) run();
  return (performance.now() - start) / runs;
}

/** The same pictures at the same places, with ready matrices and nothing else. */
function bare(stage: Stage): () => void {
  const calls: [CanvasImageSource, number[], number, number][] = [];
  const spy = {
    matrix: [] as number[],
    canvas,
    setTransform(...matrix: number[]) {
      this.matrix = matrix;
    },
    clearRect() {},
    ...{ save() {}, restore() {}, beginPath() {}, rect() {}, clip() {} },
    drawImage(source: CanvasImageSource, _x: number, _y: number, width: number, height: number) {
      calls.push([source, this.matrix, width, height]);
    },
  };
  stage.draw(spy as unknown as CanvasRenderingContext2D);
  const flat = calls.map(([source, [a, b, c, d, e, f], width, height]) => ({ source, a, b, c, d, e, f, width, height }));
  return () => {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, canvas.width, canvas.height);
    for (let i = 0; i < flat.length; i++) {
      const one = flat[i]!;
      context.setTransform(one.a!, one.b!, one.c!, one.d!, one.e!, one.f!);
      context.drawImage(one.source, 0, 0, one.width, one.height);
    }
  };
}

/** Lets the browser work off what was drawn, so that it does not fall into the next measure. */
const settle = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 20)));

/** Measures crowds of several sizes in turn, so that whatever else the machine does strikes them alike. */
async function compare(...sizes: number[]): Promise<{ ours: number; bare: number; shown: number }[]> {
  const crowds = sizes.map((size) => {
    const { stage, shown } = crowd(size);
    const frame = () => {
      stage.tick();
      stage.draw(context);
    };
    for (let i = 0; i < 60; i++) frame();
    const drawOnly = bare(stage);
    for (let i = 0; i < 60; i++) drawOnly();
    return { shown, frame, drawOnly, ours: [] as number[], plain: [] as number[] };
  });
  for (let round = 0; round < 30; round++)
    for (const { frame, drawOnly, ours, plain } of crowds) {
      await settle();
      plain.push(timed(drawOnly));
      await settle();
      ours.push(timed(frame));
    }
  const middle = (all: number[]) => all.sort((a, b) => a - b)[all.length >> 1]!;
  return crowds.map(({ shown, ours, plain }) => ({ shown, ours: middle(ours), bare: middle(plain) }));
}

/** A level's scene: some rigs, each with many states of which only one shows. */
function largeScene(): number {
  const states = 20;
  const rigs = Math.round(5000 / (states * 10));
  const layers = Array.from({ length: rigs }, () =>
    symbol(name(), {
      frames: states,
      scripts: { 0: (clip) => clip.stop() },
      layers: Array.from({ length: states }, (_, frame) => puppet().at({ x: 100 }).on(frame, frame)),
    }).at({}),
  );
  const scene = symbol(name(), { layers });
  const start = performance.now();
  const stage = new Stage(new Clip(scene));
  stage.tick();
  stage.draw(context);
  return performance.now() - start;
}

/** How much a minute of play leaves for the collector, and the longest frame in it. */
async function minuteOfPlay(): Promise<{ bytesPerTick: number; longest: number }> {
  const { stage } = crowd(36);
  const frame = () => {
    stage.tick();
    stage.draw(context);
  };
  for (let i = 0; i < 200; i++) frame();
  const memory = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;
  const collect = (globalThis as { gc?: () => void }).gc;
  collect?.();
  const before = memory();
  for (let i = 0; i < 2400; i++) stage.tick();
  const bytesPerTick = (memory() - before) / 2400;
  let longest = 0;
  for (let i = 0; i < 240; i++) {
    longest = Math.max(longest, timed(frame, 10));
    if (i % 10 === 0) await settle();
  }
  return { bytesPerTick, longest };
}

Object.assign(globalThis, {
  async bench() {
    const [single, double] = await compare(36, 72);
    const scene = Math.min(largeScene(), largeScene(), largeScene());
    return { single, double, scene, play: await minuteOfPlay() };
  },
});
