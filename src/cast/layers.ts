/** What a figure is given besides its own parts, and the layers that it is put together from. */
import type { Part } from '../stage/index.ts';

export type PartOrParts<N extends string> = Part<N> | readonly Part<N>[];
export type Layers<N extends string> = readonly (PartOrParts<N> | readonly PartOrParts<N>[])[];
