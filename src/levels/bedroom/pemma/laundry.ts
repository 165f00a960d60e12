/** Pemma puts clothes into baskets. While she does, she brings the baskets along and the scene hides its own. */
import { gaze, lookingAhead, lookingDown, type Gaze } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { seenByPemma } from '../../../cast/standpoint.ts';
import { all, stop, type Script } from '../../../game/scripts.ts';
import { laundryBasket } from '../../../props/clothes-and-toys.ts';
import { bed } from '../../../props/cutouts.ts';
import { placeWithin, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { colourBasket, whiteBasket } from '../clothes.ts';
import {
  bedCoverPlace,
  bedPlace,
  colourBasketPlace,
  laundryBasketPlace,
  pemmaByClothBasketsPlace,
  pemmaByLaundryPlace,
  whiteBasketPlace,
} from '../places.ts';
import { bedCover } from '../props.ts';
import { report, reporting, type Report } from '../reports.ts';
import { colouredClothes, dirtyCloth, justTaken, letGo, whiteClothes } from './in-hand.ts';
import { pemma } from '../words.ts';

/** Down to the far side. */
const lookingLow = gaze(['Eyebkink001momcopy', 'Eyeblink002momcopy'], { iris: [11, 9.6] }, { iris: [-3.4, 10.4] });

interface Drop<N extends string> {
  readonly cloth: Part<N>;
  readonly baskets: readonly Part<N>[];
  readonly arm: 'near' | 'far';
  readonly looks?: Gaze;
  /** Over the basket, and down into it. */
  readonly poses: readonly [over: Pose, into: Pose];
  readonly shows: Report;
  readonly then: Script;
}

const dropping = <N extends string>(
  name: string,
  { cloth, baskets, arm, looks = lookingDown, poses: [over, into], shows, then }: Drop<N>,
): ClipSymbol<N> => {
  const holding: Pose = {
    [arm]: { wrist: arm === 'far' ? [-78, 70] : [8, 84], hand: arm === 'far' ? 'softlyClosed' : 'holdingStick' },
  };
  return symbol<N>(name, {
    frames: 22,
    layers: standingSlowly(
      {
        eyes: { 0: looks.held(0), 14: looks.inStepOnce(2), 21: lookingAhead },
        poses: { 0: holding, 6: over, 9: into, 14: into, 21: {} },
      },
      ({ head, near, far, body }) => [
        head,
        near.all,
        (arm === 'far' ? far : near).carries(cloth.on(0, 9)),
        baskets,
        body,
        far.all,
      ],
    ),
    scripts: { 10: reporting(shows), 21: all(stop, then) },
  });
};

const bending: Pose = { head: -10, lean: -7, tall: 0.95, far: { wrist: [-104, 128], hand: 'softlyClosed' } };
const deeper: Pose = { ...bending, head: -12, tall: 0.93, far: { wrist: [-108, 140], hand: 'softlyClosed' } };
const laundry = seenByPemma(pemmaByLaundryPlace, laundryBasketPlace);

export const pemmaDropsDirtyCloth = dropping('Babystnd34dropdurtyclouth', {
  cloth: dirtyCloth.named('cloth').at({ x: -80, y: 92, scale: justTaken }).to(9, placeWithin(laundry, letGo.cloth)),
  baskets: [laundryBasket.named('basketD').at(laundry)],
  arm: 'far',
  poses: [bending, deeper],
  shows: 'showDirty',
  // The curtain comes last, and the rules then go another way
  then: () => report(pemma.wish === 'h_curtain' ? 'curtainDropped' : 'dirtyDropped'),
});

// No play comes to these

const seen = (place: Parameters<typeof seenByPemma>[1]) => seenByPemma(pemmaByClothBasketsPlace, place);
const cleanBaskets = () => [
  whiteBasket.named('basketC').at(seen(whiteBasketPlace)),
  colourBasket.named('basketW').at(seen(colourBasketPlace)),
  bed.at(seen(bedPlace)),
  bedCover.at(seen(bedCoverPlace)),
];
export const pemmaDropsWhiteCloth = dropping('Babystnd34whiteclothdrop', {
  cloth: whiteClothes
    .named('cloth')
    .at({ x: -88, y: 92 })
    .to(9, placeWithin(seen(colourBasketPlace), { y: -34, scale: 0.6 })),
  baskets: cleanBaskets(),
  arm: 'far',
  poses: [bending, deeper],
  shows: 'showCleanClothW',
  then: reporting('clothDroppedH'),
});
const toTheRight: Pose = { head: 6, lean: 4, tall: 0.95, near: { wrist: [20, 128], hand: 'holdingStick' } };
export const pemmaDropsColouredCloth = dropping('Babystnd34colorclothdrop', {
  cloth: colouredClothes
    .named('cloth')
    .at({ x: 0, y: 100 })
    .to(9, placeWithin(seen(whiteBasketPlace), { y: -34, scale: 0.6 })),
  baskets: cleanBaskets(),
  arm: 'near',
  looks: lookingLow,
  poses: [toTheRight, { ...toTheRight, tall: 0.93 }],
  shows: 'showCleanClothC',
  then: reporting('clothDroppedH'),
});

export const pemmaWithWhiteCloth = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalwhitecloth' },
  { far: { wrist: [-78, 70], hand: 'softlyClosed' }, behind: () => whiteClothes.at({ x: -88, y: 92 }) },
);
export const pemmaWithColouredCloth = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalcolorcloth' },
  { near: { wrist: [8, 84], hand: 'holdingStick' }, held: () => colouredClothes.at({ x: 0, y: 100 }) },
);
