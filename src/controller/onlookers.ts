/**
 * Pemma and Mom look at what matters, unless their clips give them a certain gaze: at whoever they talk with, at what the finger
 * carries, at an animal that hops in or away, and now and then at what they wish for. What a touch starts, such as a jug that
 * pours, they watch to its end. While they wait, they lean towards what the finger brings, and shift their weight now and then.
 */
import type { Level, Move, Waiting } from '../game/level.ts';
import type { MoodTransitions } from '../game/patience.ts';
import { mom, pemma, type Person } from '../game/people.ts';
import { find } from '../game/scene.ts';
import { state } from '../game/state.ts';
import { isTalk } from '../speech/speech-box.ts';
import { Bearing, boundsOf, type Clip } from '../stage/index.ts';
import type { Point } from '../stage/movable.ts';

/** Ticks until she notices something, and the fewest ticks for which she then looks there. */
const [noticeTicks, minLookTicks] = [6, 32];
/** Ticks for which she looks at what she wishes for, and then at the child who plays. */
const [wishLookTicks, childLookTicks] = [40, 80];
/**
 * How far she leans as she shifts her weight to one foot, and towards what the finger carries: pixels to the side for each pixel
 * of height.
 */
const [footLean, reachLean] = [0.015, 0.035];
/** An animal that is this many pixels from its place is hopping in or away. */
const awayDistance = 100;
const feet = [0, 0, 1, 0, 0, -1];

/** One of her figures, the moods in which it waits, and where the ground is, in the figure's own pixels. */
interface Figure {
  readonly clip: Clip;
  readonly transitions: MoodTransitions;
  readonly ground: number;
}

class Onlooker {
  private readonly bearing = new Bearing();
  /** What she looks at, and where that is. */
  private target: Clip | null = null;
  private spot: Point = { x: 0, y: 0 };
  /** For how many ticks she has looked there, something else has called her, her bubble was open, and she has stood waiting. */
  private looking = 0;
  private called = 0;
  private wishing = 0;
  private waiting = 0;

  constructor(
    private readonly who: Person,
    private readonly figures: readonly Figure[],
    /** For how many ticks she stays on one foot. */
    private readonly patience: number,
  ) {
    for (const { clip } of figures) clip.bearing = this.bearing;
  }

  private get seen(): Figure | undefined {
    return this.figures.find(({ clip }) => clip.isSeen);
  }

  /** Null while she is carried, or has left the room. */
  private get figure(): Clip | null {
    return this.seen?.clip ?? null;
  }

  private get isSpeaking(): boolean {
    const { figure } = this;
    return (
      figure !== null && figure.timeline.tracks.some((track) => track.clip && track.isOn(figure.frame) && isTalk(track.clip))
    );
  }

  private nextTarget(other: Onlooker, moves: readonly Move[], hopping: Clip | null): Clip | null {
    if (this.isSpeaking) return other.figure;
    if (state.dragObject) return this.who.isCarried ? null : state.dragObject;
    if (other.isSpeaking) return other.figure;
    if (hopping) return hopping;
    const move = moves.find(({ key }) => key === this.who.wish);
    if (!move) return null;
    const isWatching = this.wishing ? this.wishing % (wishLookTicks + childLookTicks) <= wishLookTicks : 'touch' in move;
    const thing = find(['as' in move ? move.take : move.touch].flat()[0]!);
    return isWatching && thing !== this.figure ? thing : null;
  }

  look(other: Onlooker, moves: readonly Move[], hopping: Clip | null): void {
    this.wishing = this.who.bubble.label === 'canAct' ? this.wishing + 1 : 0;
    const next = this.nextTarget(other, moves, hopping);
    this.called = next === this.target ? 0 : this.called + 1;
    this.looking++;
    if (this.called > noticeTicks && (this.looking > minLookTicks || (next && next === state.dragObject))) {
      this.target = next;
      this.looking = this.called = 0;
      if (next) this.spot = middleOf(next, next === other.figure ? 0.2 : 0.5);
    }
    const { target } = this;
    if (target && target === state.dragObject) this.spot = { x: target.x, y: target.y };
    if (target && target === hopping) this.spot = whereSeen(target) ?? this.spot;
    this.turn();
    this.stand();
  }

  /** Turns her eyes there a little more each tick, or back to looking ahead. */
  private turn(): void {
    const { target, spot } = this;
    const { gaze } = this.bearing;
    if (gaze.strength === 0) Object.assign(gaze, spot);
    gaze.x += (spot.x - gaze.x) * 0.3;
    gaze.y += (spot.y - gaze.y) * 0.3;
    gaze.strength += ((target ? 1 : 0) - gaze.strength) * 0.3;
    if (gaze.strength < 0.02) gaze.strength = 0;
  }

  private stand(): void {
    const { seen, bearing } = this;
    const isWaiting = seen?.clip.label !== undefined && seen.clip.label in seen.transitions;
    this.waiting = isWaiting ? this.waiting + 1 : 0;
    const foot = feet[Math.floor(this.waiting / this.patience) % feet.length]!;
    const isBrought = isWaiting && this.target !== null && this.target === state.dragObject;
    const there = isBrought ? Math.tanh((bearing.gaze.x - seen.clip.x) / 150) : 0;
    // In small steps, otherwise all of her would be repainted all the time
    const aim = Math.round((footLean * foot + reachLean * there) * 200) / 200;
    const off = aim - bearing.lean;
    bearing.lean = Math.abs(off) > 0.002 ? bearing.lean + off * (isWaiting ? 0.15 : 0.3) : aim;
    if (seen) bearing.ground = seen.ground;
  }
}

/** The middle of a thing, or of a person's face, which is close to her upper edge: `down` is the share of the height. */
function middleOf(clip: Clip, down: number): Point {
  const { x, y, width, height } = clip.nominalBounds ?? { x: 0, y: 0, width: 0, height: 0 };
  return clip.toStage(x + width / 2, y + height * down);
}

/** Where an animal is seen. It hops within its clip, which stays where it is; null once it has hopped out of the room. */
function whereSeen(animal: Clip): Point | null {
  const [left, top, right, bottom] = boundsOf(animal);
  return left < right ? { x: (left + right) / 2, y: (top + bottom) / 2 } : null;
}

function isAway(animal: Clip): boolean {
  const spot = animal.isSeen ? whereSeen(animal) : null;
  return spot !== null && Math.hypot(spot.x - animal.x, spot.y - animal.y) > awayDistance;
}

/** Sets up everybody in a room. The returned function lets them look about for one tick. */
export function onlookers(scene: Clip, { waiting }: Level, moves: readonly Move[]): () => void {
  const figures = ({ names }: Person, waits: Waiting): readonly Figure[] => {
    const stands = new RegExp(`^${names.figure}\\d+$`);
    const paths = new Set([...scene.timeline.slots.keys(), ...Object.keys(waits)]);
    return [...paths]
      .filter((path) => path in waits || stands.test(path))
      .map((path) => {
        const clip = find(path);
        const { y = 0, height = 0 } = clip.nominalBounds ?? {};
        // On her horse and on the swing she leans only as they do
        return { clip, transitions: (stands.test(path) && waits[path]) || {}, ground: y + height };
      });
  };
  const pemmaOnlooker = new Onlooker(pemma, figures(pemma, waiting.pemma), 120);
  const momOnlooker = new Onlooker(mom, figures(mom, waiting.mom), 160);
  const animals = [...scene.timeline.slots.keys()].filter((path) => /^(cat|rabbit)\d*$/.test(path)).map(find);
  // With a bearing, ears and tails swing as the animal moves
  for (const animal of animals) animal.bearing = new Bearing();
  let hopping: Clip | null = null;
  let ticks = 0;
  return () => {
    // Every few ticks is enough: finding out where an animal is means measuring all of it
    if (ticks++ % 5 === 0) hopping = animals.find(isAway) ?? null;
    pemmaOnlooker.look(momOnlooker, moves, hopping);
    momOnlooker.look(pemmaOnlooker, moves, hopping);
  };
}
