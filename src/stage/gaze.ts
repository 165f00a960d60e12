/** Somebody's gaze. It leads those of her eyes that are told no look of their own: see `Part.turning`. */
export class Gaze {
  /** Where she looks, on the stage. */
  x = 0;
  y = 0;
  /** From 0, straight ahead as she is drawn, to 1. */
  strength = 0;
}

/** How far an iris can go aside, up and down, in the pixels of its eye. */
export type Leeway = readonly [aside: number, up: number, down: number];
