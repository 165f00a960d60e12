/** The words of the rules, held to what the kitchen has: what it lacks cannot be called by name. */
import { bring as anyBring } from '../../game/bring.ts';
import type { Move } from '../../game/level.ts';
import * as stage from '../../game/scene.ts';
import type { kitchen } from './scene.ts';

type Name = NonNullable<(typeof kitchen)['names']>;

export type KitchenMove = Move<Name>;
export const bring = anyBring<Name>;
export const now = stage.now<Name>;
export const thing = stage.thing<Name>;
