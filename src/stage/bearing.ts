import type { Arrival } from './arrival.ts';
import type { Hanging, Swing } from './hanging.ts';
import { Limbs } from './limbs.ts';

/** How somebody bears herself, whatever clip shows her just now. */
export class Bearing {
  readonly gaze = new Gaze();
  /** How many pixels she leans to the right for each one above the ground. */
  lean = 0;
  /** Where the ground is, in her own pixels. */
  ground = 0;
  /** Her hair, her skirt and the like, as they swing. */
  readonly swings = new Map<Hanging, Swing>();
  readonly limbs = new Limbs();
  /** What she has been brought last. */
  arrival: Arrival | null = null;
}

/** It leads those of her eyes that are told no look of their own: see `Part.turning`. */
export class Gaze {
  /** Where she looks, on the stage. */
  x = 0;
  y = 0;
  /** From 0, straight ahead as she is drawn, to 1. */
  strength = 0;
}

/** How far an iris can go aside, up and down, in the pixels of its eye. */
export type Leeway = readonly [aside: number, up: number, down: number];
