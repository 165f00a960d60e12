/** Pemma's other clips in the bedroom, which are never shown in play. */
import { cutout } from '../../../art/words.ts';
import { breathing } from '../../../cast/pemma/breath.ts';
import { eating } from '../../../cast/pemma/eating.ts';
import { gaze, lookingRight, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { kneeling, standing, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { onHerRight, saying } from '../../../cast/pemma/saying.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { playingSound } from '../../../game/scripts.ts';
import { pemmaDress } from '../../../props/clothes-and-toys.ts';
import { bed, whiteDress } from '../../../props/cutouts.ts';
import { teddy, toyFish, toyRabbit } from '../../../props/soft-toys.ts';
import { pemmaSpeech, pemmaThanks } from '../../../speech/pemma.ts';
import { placeWithin, symbol } from '../../../stage/index.ts';
import { colourBasket, colourPile, towelInBasket, whiteBasket, whiteCloth, yellowDress } from '../clothes.ts';
import { cakeInPemmaHand, candyInPemmaHand, pinkStripedCloth, toyDog } from '../cutouts.ts';
import { paperSheet } from '../desk.ts';
import { hardToy, labelledLooks, pencilInHand } from '../pemma/in-hand.ts';
import { bending, deeper, droppingClip } from '../pemma/laundry.ts';
import { inClip, onPile, pencilAwayPoses, pencilToBox, shadowWithHer, withPencil } from '../pemma/table.ts';
import { toyInHands, withToy } from '../pemma/toys.ts';
import { behindNearHand, bitingTreat, dust, holdingPile, holdingTreat, pileInHands, treatPlace } from '../pemma/wardrobe.ts';
import {
  bedCoverPlace,
  bedPlace,
  colourBasketPlace,
  pemmaByClothBasketsPlace,
  pencilsPlace,
  whiteBasketPlace,
} from '../places.ts';
import { bedCover } from '../props.ts';
import { afterPasses, done, reporting, type Report } from '../reports.ts';
import { setParts } from '../words.ts';

// Laughing and cheering

export const pemmaLaughingWithHeartsAtTable = breathing('Babystnd34happyhart', standing, {
  ...standing.breaths.laugh,
  over: heartsAroundHead(),
});

/**
 * Heights count downwards, so wrists near 0 are raised. The far arm is on the negative side.
 */
const up: Pose = { near: { wrist: [58, 2], hand: 'softlyClosed' }, far: { wrist: [-104, 0], hand: 'softlyClosed' } };
const down: Pose = {
  head: -5,
  tall: 0.96,
  near: { wrist: [58, 10], hand: 'softlyClosed' },
  far: { wrist: [-108, 20], hand: 'softlyClosed' },
};
/**
 * Frames 0 and 14 share a pose, so one pass runs into the next without a jump. The script on the
 * last frame lets the clip repeat and reports after `passes` rounds.
 */
const cheeringClip = (name: string, passes: number, then: Report) =>
  symbol(name, {
    frames: 15,
    layers: standingSlowly({ mouth: 'laughing', poses: { 0: up, 7: down, 14: up } }),
    scripts: { 14: afterPasses(passes, then) },
  });
export const pemmaCheers = cheeringClip('Babystnd34hurry', 2, 'hurrayDone');
/**
 * Six passes of 15 frames make 90 frames of dancing before `danceDone`; the cheer above takes 30.
 */
export const pemmaDances = cheeringClip('Babystnd34dance', 6, 'danceDone');

// What she holds

const rooster = cutout('cocktoycopy', 'toys/toy-rooster', { x: -38, y: -36, scale: 0.25 });
/**
 * The numbers are positions in the list, not the order of the labels: `soft51` is 1 and shows the
 * dog, `soft21` is 2 and shows the fish. Reordering the list means renumbering the labels.
 */
const softToyHeld = labelledLooks('coubodtoy', { soft11: 0, soft51: 1, soft21: 2, soft31: 3, soft41: 4 }, [
  teddy.at({ scale: 0.62 }),
  toyDog.at({ scale: 1.1 }),
  toyFish.at({}),
  rooster.at({ mirrored: true }),
  toyRabbit.at({ mirrored: true }),
]);
/**
 * Together with `colouredClothes` this covers the six names in the answers' `cleanArray`, each
 * exactly once. A cloth added there needs a label in one of the two.
 */
const whiteClothes = labelledLooks('windoclouthcopy2', { cloth21: 0, cloth11: 1, cloth31: 2 }, [
  pinkStripedCloth.at({}),
  whiteCloth.at({}),
  whiteDress.at({}),
]);
const colouredClothes = labelledLooks('windoclouthcopy3', { cloth41: 0, cloth51: 1, cloth61: 2 }, [
  yellowDress.at({}),
  pemmaDress.at({}),
  towelInBasket.at({}),
]);

// Clean clothes

/** Down to the far side. */
const lookingLow = gaze(['Eyebkink001momcopy', 'Eyeblink002momcopy'], { iris: [11, 9.6] }, { iris: [-3.4, 10.4] });

/**
 * Turns a place in the room into one inside her clip, as seen from where she stands by the
 * baskets. Going through one standpoint keeps baskets, bed and cover in line with the room, and
 * the parameter type follows the helper's own.
 */
const inClipByBaskets = (place: Parameters<typeof relativeToPemma>[1]) => relativeToPemma(pemmaByClothBasketsPlace, place);
/**
 * The names run crosswise to the pictures: `whiteBasket` is `basketC` and `colourBasket` is
 * `basketW`. The drops and their reports below follow the same crossing, so changing a name here
 * alone would make a cloth appear in the wrong basket.
 */
const cleanBaskets = () => [
  whiteBasket.named('basketC').at(inClipByBaskets(whiteBasketPlace)),
  colourBasket.named('basketW').at(inClipByBaskets(colourBasketPlace)),
  bed.at(inClipByBaskets(bedPlace)),
  bedCover.at(inClipByBaskets(bedCoverPlace)),
];
/**
 * The cloth stays in her hand until frame 3, then flies until 9 to a point 34 above the origin of
 * the colour basket, shrinking to 0.6. `showCleanClothW` makes it visible in `basketW`, both in
 * this clip and in the room. `clothDroppedH` then shows the room's bed and baskets again and picks
 * the next cloth.
 */
export const pemmaDropsWhiteCloth = droppingClip('Babystnd34whiteclothdrop', {
  cloth: whiteClothes
    .named('cloth')
    .at({ x: -88, y: 92 })
    .stayUntil(3)
    .to(9, placeWithin(inClipByBaskets(colourBasketPlace), { y: -34, scale: 0.6 })),
  baskets: cleanBaskets(),
  arm: 'far',
  poses: [bending, deeper],
  showReport: 'showCleanClothW',
  then: reporting('clothDroppedH'),
});
/**
 * She leans towards the near side here, with the near wrist almost at the floor; the second pose
 * below lowers her only from 0.95 to 0.93.
 */
const toTheRight: Pose = { head: 6, lean: 4, tall: 0.95, near: { wrist: [20, 128], hand: 'holdingStick' } };
/**
 * The mirror case: near arm, lowered gaze, and a flight to the white basket's place, where
 * `basketC` stands. `showCleanClothC` has to name that same basket.
 */
export const pemmaDropsColouredCloth = droppingClip('Babystnd34colorclothdrop', {
  cloth: colouredClothes
    .named('cloth')
    .at({ x: 0, y: 100 })
    .stayUntil(3)
    .to(9, placeWithin(inClipByBaskets(whiteBasketPlace), { y: -34, scale: 0.6 })),
  baskets: cleanBaskets(),
  arm: 'near',
  gaze: lookingLow,
  poses: [toTheRight, { ...toTheRight, tall: 0.93 }],
  showReport: 'showCleanClothC',
  then: reporting('clothDroppedH'),
});

/**
 * The cloth hangs at (-88, 92), exactly where `pemmaDropsWhiteCloth` starts it, so it does not
 * jump when one clip replaces the other. It goes behind her because the far hand carries it.
 */
export const pemmaWithWhiteCloth = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalwhitecloth' },
  { far: { wrist: [-78, 70], hand: 'softlyClosed' }, behind: () => whiteClothes.at({ x: -88, y: 92 }) },
);
/**
 * Here the near hand carries, so the cloth is `held` in front. Its (0, 100) is again the starting
 * point of the matching drop.
 */
export const pemmaWithColouredCloth = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalcolorcloth' },
  { near: { wrist: [8, 84], hand: 'holdingStick' }, held: () => colouredClothes.at({ x: 0, y: 100 }) },
);

// At the table

const onTable = inClip(pencilsPlace);
const toTable: Pose = { head: 5, tall: 1.03, far: { wrist: [-94, 40], hand: 'softlyClosed' } };
/**
 * The pencil lies on the table through frame 6 and `pencilToBox` takes over at 7, so these two
 * numbers move together. Three sheets leave the pile at 9: they start a quarter of their offsets
 * apart (-5, 1.5, 7.5), reach heights 90, 110 and 130 at frame 17, and land at 224 by 25, spread
 * by the full -20, 6 and 30. The outer two turn to -160 and 160, the middle one not at all. From
 * 28 on, the poses for putting the pencil away take over.
 */
export const pemmaTakesPencilFromTable = symbol('Babystnd34putpencils', {
  frames: 69,
  layers: [
    standing({
      eyes: lookingUpLeft,
      poses: { 0: {}, 6: toTable, 9: toTable, 15: withPencil, ...pencilAwayPoses(28) },
      behind: pencilToBox(7, 28),
    }),
    pencilInHand.at({ ...onTable, scale: 1 }).onFrames(0, 6),
    [-20, 6, 30].map((x, i) =>
      paperSheet
        .at({ ...onPile, x: onPile.x! + x / 4 })
        .stayUntil(9)
        .to(17, { y: 90 + 20 * i, turn: 40 * (i - 1) })
        .to(25, { x: onPile.x! + x, y: 224, turn: 160 * (i - 1) }),
    ),
    shadowWithHer(28),
  ],
  scripts: { 46: () => setParts({ pencil2: 1 }), 68: done('pencilDone') },
});

/**
 * Lips and voice have spans of their own, 11 to 37 and 16 to 44. Both must fit within frames 0 to
 * 51 if the length changes.
 */
export const pemmaAsksMomWhatIsLeft = saying('Babystnd34whatmom', standing, {
  frames: 52,
  sentence: 5,
  scale: 0.88,
  lips: [11, 37],
  voice: [16, 44],
  glance: lookingUpLeft,
  gesture: { head: 4, far: { wrist: [-86, 62], hand: 'softlyClosed' } },
  then: done('watMom'),
});

// Offering her help

export const pemmaWantsToHelp = saying('Babystnd34lipsing1', standingSlowly, {
  frames: 97,
  sentence: 6,
  lips: [11, 81],
  voice: [18, 82],
  gesture: { head: 4, near: { wrist: [-6, 76], hand: 'holdingStick' } },
  then: done('wannaHelp'),
});

// With a toy

export const pemmaWithHardToy = waiting(
  kneeling,
  { normal: 'baby34sitting_bsketnormaltoy', tense: 'baby34sittingbskettensetoy', sob: 'baby34sittingbsketsobbingtoy' },
  { ...withToy, held: () => hardToy.at(toyInHands) },
);
/**
 * Carried like the white cloth, in the far hand and behind her, but 30 higher. There is only a
 * normal mood, where the hard toy also has a tense and a sobbing one.
 */
export const pemmaWithSoftToy = waiting(
  standingSlowly,
  { normal: 'Babystnd34normaltoy' },
  { far: { wrist: [-80, 66], hand: 'softlyClosed' }, behind: () => softToyHeld.at({ x: -88, y: 62 }) },
);

// At the wardrobe

export const pemmaEatsCake = eating('Babystnd34eatcake', standingSlowly, {
  frames: 67,
  treat: cakeInPemmaHand.at(treatPlace),
  holds: holdingTreat,
  bites: bitingTreat,
  scripts: { 66: afterPasses(3, 'cakeDone') },
});

/**
 * The words come from `pemmaThanks`, in which this is sentence 0. The sound is started separately
 * at frame 14, shortly after the lips begin at 10, so a change of timing has to cover both.
 */
export const pemmaThanksForCandy = saying('Babystnd34normalR_look_mom2_thanxcopy2', standingSlowly, {
  frames: 50,
  sentence: 0,
  speech: pemmaThanks,
  from: onHerRight,
  lips: [10, 41],
  glance: lookingRight,
  pose: holdingTreat,
  gesture: { head: -4, far: { wrist: [-78, 66], hand: 'softlyClosed' } },
  // Front to back: the hand and forearm cover the candy, and the candy covers her head, upper arm
  // and body. With the near arm kept in one piece, the candy could not sit inside her grip.
  order: ({ head, near, body, far }) => [
    [near.hand, near.forearm],
    near.carries(candyInPemmaHand.at(treatPlace)),
    [head, near.upperArm, body],
    far.all,
  ],
  scripts: { 14: playingSound('thankUH') },
  then: done('pemma4SaidThanx'),
});

/**
 * The bubble is held at frame 7 of `pemmaSpeech`. On the third arrival at frame 14 `thinkDone`
 * goes out, which sets `baby4` to normal and hints at a soft toy.
 */
export const pemmaThinksAtWardrobe = breathing('Babystnd34thinking', standingSlowly, {
  ...standingSlowly.breaths.think,
  over: pemmaSpeech.atFrame(7).at({ x: 212.8, y: -197.3, scale: 0.972, mirrored: true }),
  scripts: { 14: afterPasses(3, 'thinkDone') },
});

export const pemmaWithDuster = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalstatic' },
  {
    far: { wrist: [-80, 74], hand: 'grippingDuster' },
    // The near arm goes whole between head and body, and the dust comes last, behind all of her.
    order: ({ head, near, body, far }) => [head, near.all, body, far.all, dust()],
  },
);
/**
 * The pile is made inside the function, so each drawing of her gets its own. `behindNearHand`
 * returns an ordering, which is applied to the figure at once.
 */
export const pemmaWithFoldedClothes = waiting(
  standingSlowly,
  { normal: 'Babystnd34normaldress' },
  { ...holdingPile, order: (pemma) => behindNearHand(colourPile.at(pileInHands))(pemma) },
);
