/**
 * Checks how well a room responds to small fingers. The room plays by itself. For each touch that it needs, this prints how much
 * of the visible thing responds, what is in the way, and how many touches work if they miss the pointing fingertip a little:
 *
 *     npm run touch -- kitchen            only touches that a child may have trouble with
 *     npm run touch -- kitchen m_soap     all touches for one wish
 *     --all    all touches    --seed 7    other random numbers
 */
import { parseArgs } from 'node:util';
import { createCanvas } from '@napi-rs/canvas';
import { find } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import type { Context } from '../src/stage/canvas.ts';
import { draw } from '../src/stage/draw.ts';
import { topmost } from '../src/stage/hit.ts';
import type { Clip } from '../src/stage/index.ts';
import { fingertip, type Spot } from './play/child.ts';
import { outcome, play, wouldWork, type Aim } from './play/player.ts';
import { openStage, readRoom } from './play/rooms.ts';

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { all: { type: 'boolean' }, seed: { type: 'string', default: '1' } },
});
const { room, rest } = readRoom(positionals);

const canvas = createCanvas(800, 480);
const context = canvas.getContext('2d');
function pixels(): Uint8ClampedArray {
  context.clearRect(0, 0, 800, 480);
  draw(state.root!, context as unknown as Context, 1);
  return context.getImageData(0, 0, 800, 480).data;
}

/** The spots, four pixels apart, where these clips are visible: the picture changes there when they are hidden. */
function visibleSpots(clips: readonly Clip[]): Spot[] {
  const shown = clips.filter(({ visible }) => visible);
  const whole = pixels();
  for (const clip of shown) clip.visible = false;
  const rest = pixels();
  for (const clip of shown) clip.visible = true;
  const spots: Spot[] = [];
  for (let y = 2; y < 480; y += 4)
    for (let x = 2; x < 800; x += 4) {
      const at = 4 * (800 * y + x);
      const change = [0, 1, 2].reduce((sum, i) => sum + Math.abs(whole[at + i]! - rest[at + i]!), 0);
      if (change >= 40) spots.push([x, y]);
    }
  return spots;
}

/** The scene's name for the thing that takes a touch there. */
function nameAt([x, y]: Spot): string {
  const scene = state.currentStep!;
  let clip = topmost(state.root!, x, y)?.clip ?? scene;
  while (clip.parent && clip.parent !== scene) clip = clip.parent;
  return [...scene.timeline.slots.keys()].find((name) => scene.child(name) === clip) ?? 'the room itself';
}

const percent = (value: number): string => `${Math.round(100 * value)}%`;

const workingShare = (spots: readonly Spot[], aim: Aim): number =>
  spots.filter(([x, y]) => wouldWork(aim, x, y)).length / spots.length;

/** Spots two pixels apart, within this radius around the fingertip. */
function spotsAround([tipX, tipY]: Spot, radius: number): Spot[] {
  const steps = Array.from({ length: radius + 1 }, (_, i) => 2 * i - radius);
  return steps.flatMap((dx) => steps.flatMap((dy): Spot[] => (Math.hypot(dx, dy) <= radius ? [[tipX + dx, tipY + dy]] : [])));
}

await openStage(room);
let [last, touches, listed] = [0, 0, 0];
for (const { tick, touch } of play(room.level, { seed: Number(options.seed) })) {
  last = tick;
  if (!touch) continue;
  touches++;
  if (rest.length && !rest.includes(touch.move.key)) continue;
  const findings: [text: string, isBad: boolean][] = [];

  const seen = touch.kind === 'put' ? [] : visibleSpots(touch.paths.map(find));
  if (seen.length) {
    const [xs, ys] = [seen.map(([x]) => x), seen.map(([, y]) => y)];
    const size = [xs, ys].map((sides) => Math.max(...sides) - Math.min(...sides) + 4);
    const others = seen.filter((spot) => !wouldWork(touch, ...spot)).map(nameAt);
    const inTheWay = [...new Set(others)].flatMap((name) => {
      const part = others.filter((other) => other === name).length / seen.length;
      // Less is only an edge, which does no harm
      return part < 0.04 ? [] : `${name} ${percent(part)}`;
    });
    const answered = 1 - others.length / seen.length;
    findings.push([`${size.join(' by ')} pixels visible`, Math.min(...size) < 20]);
    findings.push([[`${percent(answered)} responds`, ...inTheWay].join(', blocked by '), answered < 0.9]);
  }
  const hand = find('hand');
  if (hand.frame > 0) {
    const tip = fingertip(hand);
    const [within8, within16] = [workingShare(spotsAround(tip, 8), touch), workingShare(spotsAround(tip, 16), touch)];
    if (!wouldWork(touch, ...tip)) findings.push(['the fingertip MISSES', true]);
    findings.push([`${percent(within8)} work within 8 pixels, ${percent(within16)} within 16`, within8 < 0.9 || within16 < 0.65]);
  } else if (touch.kind !== 'put' && !seen.length) findings.push(['nothing of it is visible, and no hand points at it', true]);
  if (!rest.length && !options.all && !findings.some(([, isBad]) => isBad)) continue;
  listed++;
  const what = `${touch.kind} ${touch.paths.join(' or ')}`;
  console.log(`${tick}`.padStart(6), touch.move.key.padEnd(11), what.padEnd(26), findings.map(([text]) => text).join('; '));
}
console.log(`${listed} of ${touches} touches listed; ${outcome(room.level, last)}`);
