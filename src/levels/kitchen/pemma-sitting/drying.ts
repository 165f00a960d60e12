/**
 * Pemma dries what Mom has washed. She rubs until Mom has rinsed the next piece (see `moves-dishes.ts`), holds hers up until she
 * is touched, and puts it into the dry rack.
 */
import { lookingAhead, lookingDown, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import type { Pose } from '../../../cast/pemma/figure.ts';
import type { ByFrame, Point } from '../../../cast/spots.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { strokes } from '../../../cast/strokes.ts';
import { all, stop, untouchable, type Script } from '../../../game/scripts.ts';
import { placeWithin, symbol, type ClipSymbol, type Part, type Place } from '../../../stage/index.ts';
import { dryRackPlace, pemmaOnTablePlace } from '../places.ts';
import { dryPlaces } from '../racks.ts';
import { clothOnLap, inHand, onLap, raisedHand, withRaisedThing, type Piece } from './holding.ts';
import { onTable } from './moods.ts';
import { dishes } from '../memory.ts';
import { report } from '../reports.ts';
import { each, find, setParts, shown } from '../words.ts';

type Scripts = Readonly<Record<number, Script>>;

/** She always finishes her stroke. While she dries her first piece, she sends Mom on to the tap, once. */
const afterStroke: Script = (clip) => {
  if (dishes.baby2U1Cnt) {
    clip.stop();
    report('dryUtensilDrop');
  } else if (dishes.baby2UCnt === 1 && !dishes.giveOrd) {
    dishes.giveOrd = true;
    report('momWashUDone');
  }
};

/** Across the piece with her weight behind the cloth, and back more lightly. The piece gives way and turns to it. */
const dryingStrokes: ByFrame<Pose> = strokes(20, [
  { head: -2, near: { wrist: [-14, 97] }, far: raisedHand },
  { head: -6, lean: -2.6, tall: 0.982, near: { wrist: [-44, 86] }, far: { ...raisedHand, wrist: [-73, 68], bend: 5 } },
  { head: -8, lean: -3.8, tall: 0.99, near: { wrist: [-58, 72] }, far: { ...raisedHand, wrist: [-76, 64], bend: 9 } },
  { head: -4, lean: -1.4, tall: 1.008, near: { wrist: [-38, 70] }, far: { ...raisedHand, wrist: [-74, 59], bend: -4 } },
]);

/** The cloth comes up from her lap and is smaller on the piece, in her fist. */
const rubbingCloth = (cloth: Part): Part => {
  const [spread, inFist] = [
    { scale: [1.2, 0.92], turn: -3 },
    { scale: [0.9, 0.75], turn: -8 },
  ] as const;
  return cloth
    .at({ x: -26, y: 95, ...spread })
    .to(5, { x: -63, y: 78, ...inFist })
    .to(15, { x: -57, y: 62, ...inFist })
    .to(20, { x: -26, y: 95, ...spread });
};

export const dryingClip = (name: string, piece: Piece, scripts: Scripts = { 20: afterStroke }): ClipSymbol =>
  symbol(name, {
    frames: 21,
    layers: onTable(
      { eyes: lookingDown, mouth: 'laughing', poses: dryingStrokes },
      withRaisedThing({ thing: () => inHand(piece), cloth: () => rubbingCloth(clothOnLap()) }),
    ),
    scripts,
  });

export const pemmaDriesDish = dryingClip('Babystnd34sittingdishclin', 'dish');
export const pemmaDriesCup = dryingClip('Babystnd34sittingcupclean', 'cup');
export const pemmaDriesSpoon = dryingClip('Babystnd34sittingspoonclin', 'spoon');

interface PathToRack {
  /** The piece's place in the rack, and a place on its way there. */
  readonly into: Place;
  readonly via: Place;
  readonly hand: readonly [via: Point, at: Point];
  readonly lean: number;
}

export const placingClip = (name: string, piece: Piece, { into, via, hand, lean }: PathToRack, scripts: Scripts): ClipSymbol => {
  const holding: Pose = { near: onLap, far: raisedHand };
  const turned: Pose = { ...holding, head: 2.8 };
  // She draws back a little before she reaches up
  const gathering: Pose = { near: onLap, far: { ...raisedHand, wrist: [-74, 71] }, head: 1, lean: -lean / 5, tall: 0.975 };
  const reaching: Pose = { near: onLap, far: { ...raisedHand, wrist: hand[0] }, head: 3.6, lean: lean / 2 };
  const atRack: Pose = { near: onLap, far: { ...raisedHand, wrist: hand[1] }, head: 4.7, lean, tall: 1.02 };
  const inRack = relativeToPemma(pemmaOnTablePlace, placeWithin(dryRackPlace, into));
  return symbol(name, {
    frames: 29,
    layers: onTable(
      {
        eyes: {
          0: lookingDown.inStepOnce(1),
          7: lookingUpLeft.atFrame(0),
          21: lookingUpLeft.inStepOnce(2),
          28: lookingAhead.inStepOnce(1),
        },
        mouth: 'laughing',
        poses: { 0: holding, 7: turned, 11: gathering, 14: reaching, 18: atRack, 21: atRack, 28: { near: onLap } },
      },
      withRaisedThing({ thing: () => inHand(piece).stayUntil(11).to(14, via).to(18, inRack), cloth: clothOnLap, until: 18 }),
    ),
    scripts,
  });
};

/** The rack shows the piece as it leaves her hand. After the third one she hangs her cloth up. */
const placingScripts = (place: () => 'd1' | 'd2' | 'c1' | 'spoon', afterLast = () => {}): Scripts => ({
  19: () => setParts(each([`dry_rack.${place()}`], shown)),
  28: all(stop, () => {
    if (dishes.baby2UCnt < 3) return report('dishDryDone');
    afterLast();
    setParts({ baby2: 'licking_anim' });
  }),
});

export const pemmaPlacesDish = placingClip(
  'Babystnd34sittingdishdrop',
  'dish',
  { into: dryPlaces.d2, via: { x: -140, y: 20 }, hand: [[-120, 30], [-190, -10]], lean: -11 },
  placingScripts(() => (find('dry_rack.d2').visible ? 'd1' : 'd2')),
); // prettier-ignore

export const cupPathToRack: PathToRack = { into: dryPlaces.c1, via: { x: -128, y: 25 }, hand: [[-115, 30], [-150, 0]], lean: -7 }; // prettier-ignore

export const pemmaPlacesCup = placingClip(
  'Babystnd34sittingcupdrop',
  'cup',
  cupPathToRack,
  placingScripts(
    () => 'c1',
    () => untouchable(find('cloth')),
  ),
);

/** Bowl down into its cup. She leans back, so that one can see it. */
export const pemmaPlacesSpoon = placingClip(
  'Babystnd34sittingspoondrop',
  'spoon',
  { into: dryPlaces.spoon, via: { x: -112, y: -8, skew: [60, 240] }, hand: [[-108, 0], [-94, -67]], lean: 5 },
  placingScripts(() => 'spoon'),
); // prettier-ignore
