/** What Pemma holds in the bedroom: toys and clothes, which the moves choose by name, and what else she puts away. */
import { picture } from '../../../art/words.ts';
import { stop, touchedAsOne } from '../../../game/scripts.ts';
import { laundryPlaces } from '../../../props/clothes-and-toys.ts';
import {
  crumpledTowel,
  pinkDress,
  pinkDressFolded,
  racingCarHeld,
  toyBall,
  toyCarHeld,
  toyEngine,
  toyTortoiseHeld,
  towelFolded,
  yellowShirt,
} from '../../../props/cutouts.ts';
import { teddy } from '../../../props/soft-toys.ts';
import { frames, group, placeWithin, relativeTo, symbol, type ClipSymbol, type Part, type Place } from '../../../stage/index.ts';
import { toyDog, yellowDressFolded } from '../cutouts.ts';
import { softToysInWardrobe } from '../places.ts';
import { toyFishPlace, toyRabbitInWardrobe, toyRoosterPlace, toysInBasket } from '../toys.ts';

export const labelledLooks = <const L extends string>(
  name: string,
  labels: Readonly<Record<L, number>>,
  looks: readonly Part[],
) => symbol<never, L>(name, { frames: looks.length, labels, layers: frames({ ...looks }), scripts: { 0: stop } });

/** In her hand a thing is nearly as large as on the finger. It grows smaller on its way to where it belongs, further back. */
export const scaleInHand = 1.4;

/** Where she lets go of toys and clothes: in the wardrobe, and in their baskets. */
export const letGoPlaces = {
  softToy: { ...softToysInWardrobe.soft11, scale: 0.44 },
  toy: { x: -2, y: -34 },
  cloth: { x: 2, y: -56 },
} as const;

/**
 * She holds each thing by its middle. When she lets go, it drops to its own `place` among the others by frame `at`, exactly where
 * the scene then shows it. `offset` is where the picture lies within the thing that the scene shows. What lies on its side there is
 * turned by `turn` until it drops, so that it hangs from her hand.
 */
function droppingInto(look: Part, at: number, hand: Place, place: Place, offset: Place = {}, turn = 0): Part {
  const target = relativeTo(hand, place);
  const falling = look
    .at(placeWithin({ turn }, placeWithin({ ...target, x: 0, y: 0 }, offset)))
    .stayUntil(at - 3)
    .to(at, placeWithin(target, offset));
  return group({ frames: at + 1, layers: [falling], scripts: { [at]: stop } }).at({});
}

// Toys

const intoWardrobe = (look: Part, toy: keyof typeof softToysInWardrobe, offset?: Place): Part =>
  droppingInto(look, 8, letGoPlaces.softToy, softToysInWardrobe[toy], offset);
export const softToy = labelledLooks('coubodtoycopy', { soft11: 0, soft51: 1, soft21: 2, soft31: 3, soft41: 4 }, [
  intoWardrobe(teddy.at({}), 'soft11'),
  intoWardrobe(toyDog.at({}), 'soft51'),
  intoWardrobe(picture('toys/toy-fish-large'), 'soft21', toyFishPlace),
  intoWardrobe(picture('toys/toy-rooster'), 'soft31', toyRoosterPlace),
  intoWardrobe(toyRabbitInWardrobe.at({}), 'soft41'),
]);

const intoToyBasket = (look: ClipSymbol, place: Place): Part => droppingInto(look.at({}), 10, letGoPlaces.toy, place);
export const hardToy = labelledLooks('baskettoy', { hard31: 0, hard51: 1, hard11: 2, hard41: 3, hard21: 4 }, [
  intoToyBasket(toyBall, toysInBasket.hard31),
  intoToyBasket(toyCarHeld, toysInBasket.hard51),
  intoToyBasket(racingCarHeld, { ...toysInBasket.hard11, scale: 1.12 }),
  intoToyBasket(toyEngine, toysInBasket.hard41),
  intoToyBasket(toyTortoiseHeld, toysInBasket.hard21),
]);

// Clothes

const intoLaundry = (look: Part, place: Place, offset?: Place, turn?: number): Part =>
  droppingInto(look, 9, letGoPlaces.cloth, place, offset, turn);
const socks = (place: Place) => intoLaundry(picture('clothes/pink-socks'), place, { x: -29.4, y: -39.7, scale: 0.32 });
/** Frames: 0 the curtain, 1 a shirt that nobody gives her. */
export const dirtyCloth = labelledLooks('windoclouth', { dirty11: 2, dirty21: 3, dirty31: 4, dirty41: 5, dirty51: 6 }, [
  intoLaundry(picture('bedroom/curtain-crumpled'), laundryPlaces.curtain, { x: -62.7, y: -47.5, scale: 0.38 }),
  yellowShirt.at({}),
  intoLaundry(crumpledTowel.at({}), laundryPlaces.dirty11),
  intoLaundry(picture('clothes/green-dress-lying'), laundryPlaces.dirty21, { x: -59, y: -30, scale: 0.181 }, -90),
  intoLaundry(pinkDress.at({}), laundryPlaces.dirty31),
  socks(laundryPlaces.dirty41),
  socks(laundryPlaces.dirty51),
]);

/** The folded colours, on their way into the wardrobe. */
export const foldedColours = symbol('colordresscopy2fgfg', {
  layers: [
    pinkDressFolded.named('cloth52').at({ x: 2, y: -9 }),
    towelFolded.named('cloth62').at({ x: -1, y: 8, scale: [1.05, 1] }),
    yellowDressFolded.named('cloth42').at({ x: 2, y: 20, scale: [1.05, 1] }),
  ],
  scripts: { 0: touchedAsOne },
});

// Pencil and paper

export const pencilInHand = symbol('pencill', {
  layers: [
    picture('bedroom/pink-pencil-tip').at({ x: 17.1, y: 34.1, scale: 0.48, turn: -111.9 }),
    picture('bedroom/pink-pencil-shaft').at({ x: -10.6, y: 46.3, scale: 0.48, turn: -111.9 }),
  ],
});
export const sheetInHand = symbol('papercopy', {
  layers: [
    picture('bedroom/paper-sheet').at({ x: -23.4, y: -10.6, scale: 0.199 }),
    picture('shadows/paper-sheet-shadow').at({ x: -23.1, y: -9.8, scale: 0.5 }),
  ],
});
export const sheetsInHand = symbol('Symbol2', {
  layers: [0, 1.4, 2.8].map((y, i) => sheetInHand.at({ x: 0.5 * i, y, skew: [4 - i, 0] })),
});
