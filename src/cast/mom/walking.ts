/**
 * Mom walking. She starts from a stance, takes some steps, and comes to rest in the same stance or in another one:
 *
 *     walking({ stance: momStill, frames: 12, steps: 3, distance: 214 }).at({ ... }).to(12, { ... })
 *
 * A foot stays in place on the floor while she passes over it, and slips only if she hurries. With each step she sinks and rises.
 * She leans forward on her way, and back as she arrives, her skirt trails, and a free arm swings against the leg on its side.
 * What she carries, and how, is defined as for `standing`.
 */
import { picture } from '../../art/words.ts';
import { group, Part, progressAt, sequence, uneven, within, type ClipSymbol, type Place } from '../../stage/index.ts';
import type { Layers } from '../layers.ts';
import type { Point } from '../spots.ts';
import { eyesDown } from './eyes.ts';
import { standing, type Mom, type Pose, type Standing } from './figure.ts';
import { momBody } from './parts.ts';

export interface Walk {
  readonly stance: ClipSymbol;
  readonly endStance?: ClipSymbol;
  readonly frames: number;
  readonly steps: number;
  /** The distance, in the pixels of her clips, and the number that bends her pace, as in `Part.to`. */
  readonly distance: number;
  readonly pace?: number;
}

export interface Walker extends Partial<Omit<Standing<never>, 'eyes' | 'poses'>> {
  readonly eyes?: ClipSymbol;
  readonly pose?: Pose;
}

/** Her dress alone, in place of the body that also shows her legs. */
export const withoutLegs = (body: ClipSymbol): ClipSymbol =>
  group({ layers: within('M-10 -10H110V200H67V179.6Q48 182.6 28 181V200H-10Z', [body.atFrame(0)]) });

const hip = [15, 137.6] as const;
/** From her hip to the floor. */
const leg = 104;
/** How far before and behind her a foot comes down at most. */
const maxStride = 44;
/** Where her hands hang. */
const nearWrist = [-21.5, 87.9] as const;
const farWrist = [52.2, 78] as const;

/** From this frame on her eyes stay open for a while. */
const afterBlink = 11;

const degrees = 180 / Math.PI;

interface Moment {
  /** Where each foot is, from the point on the floor below her hip: forward and up. */
  readonly feet: readonly [near: Point, far: Point];
  readonly sinks: number;
  readonly leans: number;
}

/**
 * She starts and ends in the middle of a step, when both feet are below her. The faster she is, the more she leans forward; after
 * two thirds of the time she leans back to stop.
 */
function walkingAt({ frames, steps, distance, pace = 0 }: Walk, frame: number): Moment {
  const distanceAt = (at: number) => distance * progressAt(uneven(pace), Math.min(1, Math.max(0, at / frames)));
  const stride = Math.min(maxStride, ((distanceAt(frame + 0.5) - distanceAt(frame - 0.5)) * frames) / steps / 2);
  const time = frame / frames;
  const stepped = steps * time + 0.5;
  const foot = (ahead: number): Point => {
    const turn = (stepped + ahead) % 2;
    const swing = (turn - 1) * Math.PI;
    return turn < 1 ? [stride * (1 - 2 * turn), 0] : [-stride * Math.cos(swing), 0.3 * stride * Math.sin(swing)];
  };
  return {
    feet: [foot(0), foot(1)],
    sinks: (stride ** 2 / leg / 2) * Math.cos(stepped * Math.PI) ** 2,
    leans: ((0.42 * distance) / frames) * Math.sin(time * Math.PI) * Math.cos((time * Math.PI * 3) / 4),
  };
}

/** Moves a part from frame to frame. */
function moving(part: Part, moments: readonly Moment[], place: (now: Moment) => Place): Part {
  moments.forEach((now, frame) => part.to(frame, place(now)));
  return part;
}

/** What is above her legs: her head stays upright, her skirt hangs from the belt. */
function upperBody(
  moments: readonly Moment[],
  { pose = {}, body = momBody, eyes = eyesDown, ...she }: Walker,
  order?: (mom: Mom) => Layers<never>,
): Part {
  const frames = moments.length;
  const dress = withoutLegs(body);
  const skirt = group({ layers: within('M-10 75H110V200H-10Z', [dress.atFrame(0)]) }).at({ y: 77, reg: [0, 77] });
  const swaying = group({
    frames,
    layers: [
      within('M-10 -10H110V79H-10Z', [dress.atFrame(0)]),
      moving(skirt, moments, ({ leans }) => ({ skew: [1.6 * leans, 0] })),
    ],
  });
  const swung = ([x, y]: Point, [forward]: Point) => ({ wrist: [x - forward / 2, y - Math.abs(forward) / 10] }) as const;
  const poses = moments.map(({ feet, leans }): Pose => ({
    near: swung(nearWrist, feet[0]),
    far: swung(farWrist, feet[1]),
    ...pose,
    head: (pose.head ?? 0) - leans,
  }));
  const layers = standing({ ...she, eyes: eyes.inStep(afterBlink), body: swaying, poses }, order);
  const whole = group({ frames, layers }).inStepOnce().at({ x: hip[0], reg: hip });
  return moving(whole, moments, ({ sinks, leans }) => ({ y: hip[1] + sinks, turn: leans }));
}

/** If she works while she walks, `she` is a part without legs. */
export function walking(walk: Walk, she: Walker | Part = {}, order?: (mom: Mom) => Layers<never>): Part {
  const frames = walk.frames + 1;
  const works = she instanceof Part;
  const moments = Array.from({ length: frames }, (_, frame) => ({ ...walkingAt(walk, frame), ...(works && { sinks: 0 }) }));
  const legs = [
    { look: picture('mom/legs/mom-standing-leg-left'), x: 10.1, reg: 70, size: 0.256 },
    { look: picture('mom/legs/mom-standing-leg-right'), x: 20.1, reg: 75, size: 0.2265 },
  ].map(({ look, x, reg, size }, i) =>
    moving(look.at({ x, reg: [reg, 0] }), moments, ({ feet, sinks }) => {
      const [forward, up] = feet[i]!;
      const down = leg - up - sinks;
      const long = Math.hypot(forward, down) / leg;
      return { y: hip[1] + sinks, scale: [size, size * long], turn: Math.atan2(-forward, down) * degrees };
    }),
  );
  const walks = group({ frames, layers: [works ? she : upperBody(moments, she, order), legs] });
  const ends = sequence({
    0: walk.stance.atFrame(0),
    1: walks.inStepOnce(1),
    [walk.frames]: (walk.endStance ?? walk.stance).atFrame(0),
  });
  return group({ frames, layers: [ends] }).inStepOnce();
}
