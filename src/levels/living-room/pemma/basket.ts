/** Pemma on the floor by the toy basket: she puts toys into it and flowers into their pot, and takes the books. */
import { picture } from '../../../art/words.ts';
import { glancing, lookingLeft } from '../../../cast/pemma/eyes.ts';
import { kneeling, type Pemma, type Pose } from '../../../cast/pemma/figure.ts';
import { beginningToHold, framesToTake } from '../../../cast/pemma/beginning.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { kneelingClipPlace, relativeToPemma } from '../../../cast/standpoint.ts';
import { stop } from '../../../game/scripts.ts';
import { racingCarHeld, toyBall, toyCarHeld, toyTortoiseHeld } from '../../../props/cutouts.ts';
import { toyFish, toyRabbit } from '../../../props/soft-toys.ts';
import {
  frames,
  group,
  placeWithin,
  relativeTo,
  symbol,
  within,
  type Clip,
  type ClipSymbol,
  type Part,
  type Place,
} from '../../../stage/index.ts';
import { tidying, type Toy } from '../memory.ts';
import { flowerPotPlace, pemmaByBasketPlace, toyBasketPlace } from '../places.ts';
import { flower, flowersInPot, ragDollInBasket, softToysInBasket, toyBasket } from '../props.ts';
import { done, report } from '../reports.ts';
import { each, find, setParts, shown } from '../words.ts';

const inClip = (place: Place): Place => relativeToPemma(pemmaByBasketPlace, place, kneelingClipPlace);

// The toys

const basket = inClip(toyBasketPlace);
export const inLap: Place = { x: -10, y: 74 };
const overBasket: Place = { x: -54, y: 90 };

/** Upright in her hands. Then it falls to where it will lie in the basket. */
const falling = (toy: Toy, look: ClipSymbol<string>): Part => {
  const lying = placeWithin(basket, softToysInBasket[toy]);
  return group({
    frames: 23,
    layers: [look.at({ scale: softToysInBasket[toy].scale }).stayUntil(7).to(11, relativeTo(overBasket, lying), -1)],
  }).at({});
};

/** Only the three soft toys have labels. */
export const toyHeld = (name: string, soft: Readonly<Record<Toy, Part>>) =>
  symbol(name, {
    frames: 7,
    labels: { soft31: 3, soft21: 5, soft11: 6 },
    layers: frames({
      0: toyBall.at({ scale: 1.3 }),
      1: toyCarHeld.at({}),
      2: racingCarHeld.at({}),
      3: soft.soft31,
      4: toyTortoiseHeld.at({}),
      5: soft.soft21,
      6: soft.soft11,
    }),
    scripts: { 0: stop },
  });
export const toyInHands = toyHeld('baskettoycopy', {
  soft11: falling('soft11', ragDollInBasket),
  soft21: falling('soft21', toyFish),
  soft31: falling('soft31', toyRabbit),
});

/** Her hands on both sides of a thing at this place. */
const handsAround = ({ x = 0, y = 0 }: Place): Pick<Pose, 'near' | 'far'> => ({
  near: { wrist: [x + 26, y + 18] },
  far: { wrist: [x - 28, y + 14], hand: 'softlyClosed' },
});
/** She leans back before she leans over the basket. */
const lifting: Pose = { head: 2, lean: 2, tall: 1.03, ...handsAround({ x: -14, y: 76 }) };
const bending: Pose = { head: -8, nod: 4, lean: -9, tall: 0.96 };
const lettingGo: Pose = { ...bending, near: { wrist: [-18, 92] }, far: { wrist: [-66, 82], hand: 'softlyClosed' } };

/** The area above the basket's front rim. A toy is only visible there as it falls in behind the front. */
const aboveRim = 'M-66 -300V-16C-45 2.7 45 2.7 66 -16V-300Z';

/** Her clip has a basket of its own, with the same toys in it as the room's, which is hidden meanwhile. */
const syncBasketWithRoom = (clip: Clip): void => {
  for (const toy of ['soft11', 'soft21', 'soft31'] as const)
    clip.child('basketS')!.child(toy)!.visible = find(`basketS.${toy}`).visible;
};

export const pemmaPutsToyIntoBasket = symbol('baby34sitting_bsketdropdtoy', {
  frames: 23,
  layers: kneeling(
    { poses: { 0: {}, 3: lifting, 7: { ...bending, ...handsAround(overBasket) }, 11: lettingGo, 15: lettingGo, 22: {} } },
    ({ head, near, far, body }) => [
      [...head, near.hand, near.forearm],
      within(
        { 0: null, 7: aboveRim },
        [near.carries(toyInHands.named('toy').at(inLap).to(3, inLap).to(7, overBasket).to(11, overBasket).onFrames(0, 11))],
        basket,
      ),
      far.hand,
      toyBasket.named('basketS').at(basket),
      [near.upperArm, body, far.forearm, far.upperArm],
    ],
  ),
  scripts: {
    0(clip) {
      clip.child('toy').goToAndStop(tidying.wishedToy);
      syncBasketWithRoom(clip);
    },
    12(clip) {
      report('showSoftToy');
      syncBasketWithRoom(clip);
    },
    22: done('softToyDropped'),
  },
});

// The flowers

const fallenFlowers = ['Dflower1', 'Dflower2', 'Dflower4'] as const;
const nextFlower = () => fallenFlowers.find((flower) => !find(`pot.${flower}`).visible);

/** She draws it to her and rises from her heels, to put it in from above. */
const gathering: Pose = { head: -2, lean: 2.5, tall: 0.98, far: { wrist: [-35, 74], hand: 'softlyClosed' } };
const atPot: Pose = {
  head: -6,
  nod: 2,
  lean: -2.5,
  tall: 1.05,
  near: { wrist: [48, 78] },
  far: { wrist: [-62, 38], hand: 'softlyClosed' },
};

/** Whichever she is given, it becomes the next one in the pot. */
export const pemmaPutsFlowerIntoPot = symbol('baby34sitting_flowerdrop', {
  frames: 21,
  layers: kneeling(
    {
      mouth: { 0: 'smiling', 7: 'laughingSmall', 20: 'smiling' },
      eyes: glancing(lookingLeft, 1, 14),
      poses: { 0: {}, 3: gathering, 7: atPot, 13: atPot, 20: {} },
    },
    ({ head, near, far, body }) => [
      [...head, ...near.all, far.hand],
      fallenFlowers.map((name) =>
        far.carries(
          flower
            .named(name)
            .at({ x: -36, y: 66, scale: 1.1 })
            .to(7, inClip(placeWithin(flowerPotPlace, flowersInPot[name])))
            .onFrames(0, 7),
        ),
      ),
      [body, far.forearm, far.upperArm],
    ],
  ),
  scripts: {
    0(clip) {
      const next = nextFlower() ?? 'Dflower1';
      for (const name of fallenFlowers) clip.child(name).visible = name === next;
    },
    8() {
      const next = nextFlower();
      if (next) setParts(each([`pot.${next}`], shown));
    },
    20: done('flowerDone'),
  },
});

// She waits

export const pemmaLooksAtTable = waiting(
  kneeling,
  { normal: 'baby34sitting_bsketnorma_lookmomcopy' },
  { overrides: { normal: { eyes: lookingLeft } } },
).normal;

export const holdingInLap = (thing: () => Part) => ({
  ...handsAround(inLap),
  order: ({ head, near, far, body }: Pemma) => [
    [...head, near.hand, near.forearm],
    near.carries(thing()),
    [near.upperArm, far.hand, body, far.forearm, far.upperArm],
  ],
});

const books = symbol('book2copygdbnf', {
  layers: [
    picture('living-room/star-book').at({ x: -36, y: -26, scale: 0.2 }),
    picture('living-room/story-book').at({ x: -33, y: -12, scale: 0.2 }),
  ],
});
export const pemmaWithBooksInLap = waiting(
  kneeling,
  { normal: 'baby34sittingbooknormal', tense: 'baby34tensewacthbook', sob: 'baby34sobbingbook' },
  holdingInLap(() => books.at(inLap)),
);
export const pemmaTakesBooks = beginningToHold(
  kneeling,
  holdingInLap(() => books.at(inLap).to(framesToTake, inLap)),
  pemmaWithBooksInLap.normal,
);
