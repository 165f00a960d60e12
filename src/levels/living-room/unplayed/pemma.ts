/** Pemma's other clips in the living room, which are never shown in play. */
import { breathing } from '../../../cast/pemma/breath.ts';
import { bittenCookie } from '../../../cast/pemma/cookie.ts';
import { eating } from '../../../cast/pemma/eating.ts';
import { lookingAside, lookingRight, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { kneeling, onChair, onSofa, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { onHerRight, saying } from '../../../cast/pemma/saying.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { playingSound } from '../../../game/scripts.ts';
import { toyRabbit } from '../../../props/soft-toys.ts';
import { pemmaSpeechLater } from '../../../speech/pemma.ts';
import { purpleShoes, ragDollInPemmaHands, toyFishInPemmaHands } from '../cutouts.ts';
import { holdingInLap, inLap, toyHeld, toyInHands } from '../pemma/basket.ts';
import { booksInHand, carrying, puttingAwayClip } from '../pemma/cupboard.ts';
import { handWithJar, jarPlace } from '../pemma/fish-bowl.ts';
import { betweenHands, handsOnLap, handsOnPhoto, photoOnLap } from '../pemma/photo.ts';
import { lookingAtMom } from '../pemma/sofa.ts';
import { ok, withPhoto } from '../pemma/talking.ts';
import { pemmaAtShoeRackPlace, purpleShoesOnRackPlace } from '../places.ts';
import { fishFoodInPemmaHand } from '../props.ts';
import { done, reporting } from '../reports.ts';
import { setParts, shown } from '../words.ts';

// On her chair

export const pemmaLaughingWithHeartsOnChair = breathing('Babystnd34chairhappyhart', onChair, {
  ...onChair.breaths.laugh,
  over: heartsAroundHead(),
});

/**
 * The resting hold between bites. `biting` raises the same wrist from y 92 to 38 and lowers the
 * head by 3, so hand and mouth meet; the hand keeps one shape in both poses.
 */
const withCookie: Pose = { near: { wrist: [4, 92], hand: 'holdingSmallThing' } };
const biting: Pose = { head: -5, headBy: [0, 3], near: { wrist: [-18, 38], hand: 'holdingSmallThing' } };

/** One bite, and she chews for a long time. */
export const pemmaEatsCookieOnChair = eating('Babystnd34chaireat', onChair, {
  frames: 63,
  treat: bittenCookie.atFrame(1).at({ x: -20, y: 86, scale: 0.62 }),
  holds: withCookie,
  bites: biting,
});

// By the toy basket

export const pemmaLooksUpAtMom = waiting(
  kneeling,
  { normal: 'baby34sitting_bsketnorma_lookmom' },
  { overrides: { normal: { eyes: lookingUpLeft } } },
).normal;

/**
 * The report comes on frame 53, the sum of the 26 frames to the peak and the 27 back to rest, so
 * it falls at the end of one breath. If either length changes, the script's frame must change with
 * it.
 */
export const pemmaWatchesTable = waiting(
  kneeling,
  { normal: 'baby34sitting_bsketnormalcopy' },
  { overrides: { normal: { toPeak: 26, toRest: 27, scripts: { 53: done('dirtyTable') } } } },
).normal;

/**
 * The keys are the toys' part names in the room, and the same endings occur in the wishes:
 * `h_soft11` is the doll, `h_soft21` the fish and `h_soft31` the rabbit. Keep the pairs alike in
 * both places.
 */
const toyInLap = toyHeld('baskettoycopy2XFVFG', {
  soft11: ragDollInPemmaHands.at({}),
  soft21: toyFishInPemmaHands.at({}),
  soft31: toyRabbit.at({}),
});
/**
 * Used by the tense and sobbing clips. The toy is passed as a function, so the picture is made
 * when a clip asks for it and not once for both.
 */
const withToy = holdingInLap(() => toyInHands.at(inLap));
/**
 * Two calls are needed because the normal clip holds `toyInLap`, while the other two hold
 * `toyInHands`. Their keys differ, so merging the results overwrites nothing.
 */
export const pemmaWithToyInLap = {
  ...waiting(
    kneeling,
    { normal: 'baby34sitting_bsketnormaldtoy' },
    holdingInLap(() => toyInLap.at(inLap)),
  ),
  ...waiting(kneeling, { tense: 'baby34sittingbskettensedtoy', sob: 'baby34sittingbsketsobbingdtoy' }, withToy),
};

// At the cupboard and the shoe rack

export const pemmaWithBooks2 = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalmagazine' },
  { ...carrying, behind: booksInHand, up: { normal: 1.2 } },
).normal;
/**
 * `thing` starts at a place measured within her own clip, but the rack's place is given in the
 * room. `relativeToPemma` converts it, using where she stands at the rack. Move either place in
 * places.ts and the end of this movement follows.
 */
export const pemmaPutsPurpleShoesAway = puttingAwayClip('Babystnd34putPshose', {
  thing: purpleShoes.at({ x: -97, y: 89, scale: 2.2 }),
  to: relativeToPemma(pemmaAtShoeRackPlace, purpleShoesOnRackPlace),
  hand: [-110, 116],
  tall: 0.93,
  // The shoes in her hand belong to this clip, while `shoe21` is the pair in the room. It is
  // wrapped in a function so that the pair is shown when the clip calls for it, not when the
  // module loads.
  show: () => setParts({ shoe21: shown }),
  then: 'shoeDone',
});

// At the fish bowl

export const pemmaWithJar = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalfood' },
  { near: handWithJar, held: () => fishFoodInPemmaHand.atFrame(0).at(jarPlace) },
).normal;

// On the sofa

export const pemmaLooksAtMomWithPhoto = waiting(
  onSofa,
  { normal: 'Babysittingnormallookmomphoto' },
  { ...handsOnLap, order: betweenHands(photoOnLap), ...lookingAtMom },
).normal;

// What she says

export const pemmaSaysOkAtShoeRack = saying('Babystnd34_pos5_ok', standingSlowly, {
  frames: 52,
  sentence: 1,
  scale: 1.02,
  from: onHerRight,
  lips: [11, 38],
  glance: lookingRight,
  gesture: { head: -4, far: { wrist: [-84, 66], hand: 'softlyClosed' } },
  scripts: { 15: playingSound('okH'), 27: () => setParts({ fish: 'jump' }) },
  then: reporting('pemma5SaidOk'),
});

// To Mom on the sofa

export const pemmaHasEnergyAgain = saying('Babystnd34chairIgot', onChair, {
  frames: 120,
  sentence: 0,
  speech: pemmaSpeechLater,
  grows: [0, 8],
  shrinks: [110, 119],
  lips: [12, 100],
  voice: [16, 101],
  glance: lookingAside,
  gesture: { head: 4.5, far: { wrist: [-88, 68], hand: 'softlyClosed' } },
  then: done('gotEnergy'),
});
/**
 * The third step of the talk by the chair: `gotEnergy` gives Mom her line, `putDirtyM` brings this
 * answer, and `yesMom` then sets `baby1` to `get_up`. Lips and voice end by frame 36, which leaves
 * a short pause before the report at the end of the 50 frames.
 */
export const pemmaSaysYesOnChair = saying('Babystnd34chairyes', onChair, {
  frames: 50,
  sentence: 1,
  speech: pemmaSpeechLater,
  grows: [0, 8],
  lips: [12, 35],
  voice: [16, 36],
  glance: lookingAside,
  gesture: { head: 4.5 },
  then: done('yesMom'),
});
/**
 * After the call, the answer to `comeHere` puts her back to `normal_photo` and makes her wish for
 * `m_sofa`, which her bubble shows as Mom's portrait. `withPhoto` is spread first so that the
 * fields below it win over its own.
 */
export const pemmaCallsMom = saying('Babysittingcomehere', onSofa, {
  ...withPhoto,
  frames: 97,
  sentence: 3,
  lips: [12, 82],
  voice: [16, 83],
  then: done('comeHere'),
});
/**
 * The `itsMe` report passes the talk to Mom, who answers with `keep_in_album` while Pemma looks at
 * her.
 */
export const pemmaFindsHerselfInPhoto = saying('Babysittingmegranny', onSofa, {
  ...withPhoto,
  frames: 86,
  sentence: 5,
  lips: [12, 72],
  voice: [17, 73],
  gesture: { head: -4, ...handsOnPhoto(96) },
  then: done('itsMe'),
});
/**
 * The order of the spreads matters: `ok` overrides `withPhoto`, and the frames, lips and gesture
 * given here override both. Only the near hand is lifted; the far one keeps its place from
 * `handsOnLap`. The report makes Mom take the photo while Pemma gives it, so both parts change in
 * one `setParts`.
 */
export const pemmaSaysOkWithPhoto = saying('Babysittingok', onSofa, {
  ...withPhoto,
  ...ok,
  frames: 47,
  lips: [12, 33],
  gesture: { head: 4, near: { wrist: [6, 72], hand: 'holdingStick' }, far: handsOnLap.far },
  then: done('pemma7SaidOk'),
});
