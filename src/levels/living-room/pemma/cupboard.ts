/** Pemma puts the books into the cupboard and the shoes onto their rack: each leaves her hand where it will then stand. */
import { glancing, lookingLeft } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import type { Point } from '../../../cast/spots.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { relativeTo, symbol, within, type ClipSymbol, type Part, type Place } from '../../../stage/index.ts';
import { blackShoes } from '../cutouts.ts';
import {
  blackShoesOnRackPlace,
  pemmaAtCupboardPlace,
  pemmaAtShoeRackPlace,
  starBookInCupboardPlace,
  storyBookInCupboardPlace,
} from '../places.ts';
import { starBook, storyBook } from '../props.ts';
import { done, type Report } from '../reports.ts';
import { setParts, shown } from '../words.ts';

/** One on the other as in the cupboard. */
const books = symbol('book2', {
  layers: [starBook.at({}), storyBook.at(relativeTo(starBookInCupboardPlace, storyBookInCupboardPlace))],
});
export const carrying: Pick<Pose, 'far'> = { far: { wrist: [-76, 66], hand: 'softlyClosed' } };
export const booksInHand = () => books.at({ x: -108, y: 44, scale: 1.3, skew: [14, 0] });

export const pemmaWithBooks = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalRcopy4', tense: 'Babystnd34tenseRcopy', sob: 'Babystnd34sobingRcopy' },
  { ...carrying, behind: booksInHand },
);

interface Putting {
  /** How she holds it at first. Left out if she has only just been given it. */
  readonly from?: Pose;
  readonly thing: Part;
  readonly to: Place;
  readonly hand: Point;
  /** How she stretches or bends to that shelf. */
  readonly tall?: number;
  /** Makes the room show it, once it is there. */
  readonly show: () => void;
  readonly then: Report;
}

/** She looks at the shelf and draws back a little, then leans in with her arm, and her other hand keeps the balance. */
export const puttingAwayClip = (name: string, { from = {}, thing, to, hand, tall = 1, show, then }: Putting): ClipSymbol => {
  const gathering: Pose = {
    head: -3,
    lean: 3,
    tall: 0.97,
    far: { wrist: [-72, 72], hand: 'softlyClosed' },
    near: { wrist: [52, 110] },
  };
  const reaching: Pose = { head: -5, lean: -7, tall, far: { wrist: hand, hand: 'softlyClosed' }, near: { wrist: [62, 98] } };
  return symbol(name, {
    frames: 20,
    layers: standingSlowly({
      eyes: glancing(lookingLeft, 1, 13),
      poses: { 0: from, 3: gathering, 8: reaching, 12: reaching, 19: {} },
      behind: thing.to(8, to).onFrames(0, 8),
    }),
    scripts: { 9: show, 19: done(then) },
  });
};

/** The door on the left stays closed. */
const behindLeftDoor = (thing: Part): Part =>
  within({ 0: null, 4: 'M0 0H200V400H0Z' }, [thing], relativeToPemma(pemmaAtCupboardPlace, { x: 33.4, y: 130 }))[0]!;

export const pemmaPutsBooksAway = puttingAwayClip('Babystnd34putmagazine', {
  from: carrying,
  thing: behindLeftDoor(booksInHand()),
  to: relativeToPemma(pemmaAtCupboardPlace, starBookInCupboardPlace),
  hand: [-142, 8],
  tall: 1.02,
  show: () => setParts({ book11: shown, book21: shown }),
  then: 'bookDone',
});
export const pemmaPutsBlackShoesAway = puttingAwayClip('Babystnd34putBshose', {
  thing: blackShoes.at({ x: -97, y: 89, scale: 2.2 }),
  to: relativeToPemma(pemmaAtShoeRackPlace, blackShoesOnRackPlace),
  hand: [-112, 52],
  show: () => setParts({ shoe11: shown }),
  then: 'shoeDone',
});
