/**
 * Plays a room automatically, in a page or without one. This player knows the rules: she always makes the next right move, and
 * touches where the hand points. With the same seed, every tick is the same.
 */
import { levels, startGame } from '../../src/controller/flow.ts';
import { isWishShown } from '../../src/controller/hints.ts';
import { getHitPoint, isPressMeantFor } from '../../src/controller/input.ts';
import { decideMusic } from '../../src/controller/music.ts';
import { movesOf, type Move } from '../../src/game/level.ts';
import { people } from '../../src/game/people.ts';
import { find } from '../../src/game/scene.ts';
import { state } from '../../src/game/state.ts';
import { isLinkButton } from '../../src/links/buttons.ts';
import { Stage } from '../../src/stage/index.ts';
import { pressAt } from '../../src/stage/stage.ts';
import { seededRandom } from './dice.ts';
import { fingertip, spotsOutwards, toStage, type Spot } from './child.ts';

interface PlayerOptions {
  readonly seed?: number;
  /** Ticks between knowing what is wanted and touching it. After 150 those who wait grow restless. */
  readonly wait?: number;
  /** Ticks that she takes to carry something to its place. */
  readonly carry?: number;
}

/** What she touches next. */
export interface Aim {
  readonly move: Move;
  /** She picks something up, puts it down, or only touches it. */
  readonly kind: 'take' | 'put' | 'touch';
  /** Parts of the scene, any of which will do. */
  readonly paths: readonly string[];
}

export interface Moment {
  readonly tick: number;
  /** The touch that comes before the next tick. */
  readonly touch?: Aim & { readonly spot: Spot };
}

/** Ticks without progress after which she gives up. */
const maxIdleTicks = 2000;

/** Plays a level until it is won, or until she gives up. */
export function* play(level: number, { seed = 1, wait = 20, carry = 12 }: PlayerOptions = {}): Generator<Moment, void> {
  const { random } = Math;
  Math.random = seededRandom(seed * 7919);
  try {
    const stage = new Stage(state.root!);
    state.currentLevel = level;
    startGame();
    decideMusic();
    const moves = movesOf(levels[level - 1]![1]);
    let finger: Spot = [400, 400];
    let aim: Aim | undefined;
    for (let [tick, idleTicks] = [0, 0]; !state.levelupDone && idleTicks < maxIdleTicks + wait; tick++, idleTicks++) {
      stage.tick();
      const next = nextAim(moves);
      if (next?.move !== aim?.move || next?.kind !== aim?.kind) idleTicks = 0;
      aim = next;
      const due = idleTicks - (state.dragObject ? carry : wait);
      // The search for a spot is slow, so if there is none, she tries again only every ten ticks
      const spot = aim && (due < 0 ? state.dragObject !== null : due % 10 === 0) ? spotFor(aim) : undefined;
      const isTouching = spot !== undefined && due >= 0;
      yield isTouching ? { tick, touch: { ...aim!, spot } } : { tick };
      if (!spot) continue;
      const share = 1 / Math.max(1, -due);
      finger = [finger[0] + (spot[0] - finger[0]) * share, finger[1] + (spot[1] - finger[1]) * share];
      stage.move(...finger);
      if (!isTouching) continue;
      stage.press(...finger);
      stage.release(...finger);
    }
  } finally {
    Math.random = random;
  }
}

/** What Mom and Pemma want now. A fulfilled wish stays until the next one. */
export const wishes = (): string[] => people.map(({ wish }) => wish);

function nextAim(moves: readonly Move[]): Aim | undefined {
  for (const move of moves) {
    if (!wishes().includes(move.key)) continue;
    if (state.dragObject) {
      if ('as' in move && find(move.as) === state.dragObject) return { move, kind: 'put', paths: [move.to] };
    } else if (isWishShown(move))
      return 'as' in move ? { move, kind: 'take', paths: [move.take].flat() } : { move, kind: 'touch', paths: [move.touch] };
  }
  return;
}

/** The spot that works and is nearest to where the hand points or, without a hand, to the thing's origin. */
function spotFor(aim: Aim): Spot | undefined {
  const hand = find('hand');
  const [x, y] = hand.frame > 0 ? fingertip(hand) : toStage(find(aim.paths[0]!));
  const offset = spotsOutwards.find(([dx, dy]) => wouldWork(aim, x + dx, y + dy));
  return offset && [x + offset[0], y + offset[1]];
}

/** Whether a touch at this spot would work. */
export function wouldWork({ paths, kind }: Aim, x: number, y: number): boolean {
  const there = paths.filter((path) => getHitPoint(path, { x, y }));
  if (!there.length || kind === 'put') return there.length > 0;
  const press = pressAt(state.root!, x, y);
  return press !== null && !isLinkButton(press.name) && there.some((path) => isPressMeantFor(path, press));
}

/** Says how a finished run has ended and, if she got stuck, why. */
export const outcome = (level: number, tick: number): string =>
  state.levelupDone ? `won at tick ${tick}` : `STUCK at tick ${tick}: ${whyStuck(level)}`;

function whyStuck(level: number): string {
  const wanted = movesOf(levels[level - 1]![1]).filter(({ key }) => wishes().includes(key));
  const aim = nextAim(wanted);
  if (aim) return `${aim.paths.join(', ')} cannot be touched for ${aim.move.key}`;
  if (!wanted.length) return `no move fulfils ${wishes().join(' or ')}`;
  const unseen = people.find(({ wish, isWishing }) => isWishing && wish === wanted[0]!.key);
  if (unseen) return `${unseen.wish} is wished for, but neither a bubble nor the hand shows it`;
  const awaited = wanted.flatMap(({ answers = {} }) => Object.keys(answers));
  return `no new wish after ${wanted[0]!.key}${awaited.length ? `; it waits for a report of ${awaited.join(', ')}` : ''}`;
}
