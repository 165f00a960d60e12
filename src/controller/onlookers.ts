/**
 * Pemma and Mom look at what matters, wherever their clips tell them no look of their own: at whom they talk with, at what the
 * finger carries, and now and then at what they wish for. What a touch sets going, as the jug that pours, they watch to its end.
 */
import type { Level, Move } from '../game/level.ts';
import { mom, pemma, type Person } from '../game/people.ts';
import { find } from '../game/scene.ts';
import { state } from '../game/state.ts';
import { isTalk } from '../speech/speech-box.ts';
import { Bearing, type Clip } from '../stage/index.ts';
import type { Point } from '../stage/movable.ts';

/** Ticks that she takes to notice what calls her, and for which she looks there at least. */
const [notices, stays] = [6, 32];
/** For so many she looks at what she wishes for, and then at the child who plays. */
const [looks, turnsBack] = [40, 80];

class Onlooker {
  private readonly bearing = new Bearing();
  /** What she looks at, and where that is. */
  private sight: Clip | null = null;
  private spot: Point = { x: 0, y: 0 };
  /** For how many ticks she has looked there, something else has called her, and she has been wishing. */
  private looking = 0;
  private called = 0;
  private wishing = 0;

  constructor(
    private readonly who: Person,
    private readonly figures: readonly Clip[],
  ) {
    for (const figure of figures) figure.bearing = this.bearing;
  }

  /** None while she is carried, or has gone out. */
  private get figure(): Clip | null {
    return this.figures.find(({ isSeen }) => isSeen) ?? null;
  }

  private get isSpeaking(): boolean {
    const { figure } = this;
    return (
      figure !== null && figure.timeline.tracks.some((track) => track.clip && track.isOn(figure.frame) && isTalk(track.clip))
    );
  }

  private calls(other: Onlooker, moves: readonly Move[]): Clip | null {
    if (this.isSpeaking) return other.figure;
    if (state.dragObject) return this.who.isCarried ? null : state.dragObject;
    if (other.isSpeaking) return other.figure;
    const move = moves.find(({ key }) => key === this.who.wish);
    if (!move) return null;
    const isWatching = this.wishing ? this.wishing % (looks + turnsBack) <= looks : 'touch' in move;
    const thing = find(['as' in move ? move.take : move.touch].flat()[0]!);
    return isWatching && thing !== this.figure ? thing : null;
  }

  look(other: Onlooker, moves: readonly Move[]): void {
    this.wishing = this.who.bubble.label === 'canAct' ? this.wishing + 1 : 0;
    const call = this.calls(other, moves);
    this.called = call === this.sight ? 0 : this.called + 1;
    this.looking++;
    if (this.called > notices && (this.looking > stays || (call && call === state.dragObject))) {
      this.sight = call;
      this.looking = this.called = 0;
      if (call) this.spot = middleOf(call, call === other.figure ? 0.2 : 0.5);
    }
    const { sight } = this;
    if (sight && sight === state.dragObject) this.spot = { x: sight.x, y: sight.y };
    this.turn();
  }

  /** A tick's way there, or back to looking ahead. */
  private turn(): void {
    const { sight, spot } = this;
    const { gaze } = this.bearing;
    if (gaze.strength === 0) Object.assign(gaze, spot);
    gaze.x += (spot.x - gaze.x) * 0.3;
    gaze.y += (spot.y - gaze.y) * 0.3;
    gaze.strength += ((sight ? 1 : 0) - gaze.strength) * 0.3;
    if (gaze.strength < 0.02) gaze.strength = 0;
  }
}

/** Of somebody it is the face, close to her upper edge. */
function middleOf(clip: Clip, down: number): Point {
  const { x, y, width, height } = clip.nominalBounds ?? { x: 0, y: 0, width: 0, height: 0 };
  return clip.toStage(x + width / 2, y + height * down);
}

/** Whoever is in a room. The answer lets them look about for a tick. */
export function onlookers(scene: Clip, { waiting }: Level, moves: readonly Move[]): () => void {
  const figures = ({ names }: Person, waits: object) =>
    [...new Set([...scene.timeline.slots.keys(), ...Object.keys(waits)])]
      .filter((path) => path in waits || new RegExp(`^${names.figure}\\d+$`).test(path))
      .map(find);
  const child = new Onlooker(pemma, figures(pemma, waiting.pemma));
  const mother = new Onlooker(mom, figures(mom, waiting.mom));
  return () => {
    child.look(mother, moves);
    mother.look(child, moves);
  };
}
