/**
 * Pemma at her toy stove, on the table before her. While she cooks or talks there, her clips draw table, stove and pot
 * themselves, each exactly where the scene has its own, which the rules hide.
 */
import type { Layers } from '../../../cast/layers.ts';
import { type Pemma, type Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { placeWithin, type Part, type Place } from '../../../stage/index.ts';
import { pemmaAtStovePlace, tablePlace, toyGasBottlePlace, toyPotPlace, toyStovePlace } from '../places.ts';
import { backOfToyPot, spoonInToyPot, toyGasBottle, toyPot, toyStove } from '../props.ts';
import { kitchenTable } from '../cutouts.ts';

const inClip = (place: Place): Place => relativeToPemma(pemmaAtStovePlace, place);

export const potPlace = inClip(toyPotPlace);
export const potBackPlace = inClip(placeWithin(toyPotPlace, backOfToyPot));
export const spoonPlace = inClip(placeWithin(toyPotPlace, spoonInToyPot));

export const gasBottle = () => toyGasBottle.at(inClip(toyGasBottlePlace));
export const potWithSpoon = () => toyPot.atFrame(1).at(potPlace);
export const stove = () => toyStove.at(inClip(toyStovePlace));
export const table = () => kitchenTable.at(inClip(tablePlace));

/** Her near hand is at the spoon. */
export const handAtSpoon = { wrist: [13.9, 83.6], hand: 'holdingSmallThing' } as const;
export const atSpoon: Pose = { near: handAtSpoon };
/** She bends over the pot. */
export const stirring: Pose = { ...atSpoon, head: -6.4 };

/** She stands behind her table, her near hand over what is on it. */
export const behindTable =
  (...onTable: Part[]) =>
  (pemma: Pemma): Layers<never> => [pemma.head, pemma.near.all, onTable, table(), pemma.body, pemma.far.all];
