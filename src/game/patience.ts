/**
 * How those who wait grow restless. A ladder tells which mood follows which; somebody who stands on a label that it does not
 * name is busy and is left alone.
 */
type Rung = readonly [whileWishing: string, content?: string];
export type Ladder = Readonly<Record<string, Rung>>;

/** Pemma looks up. If she wants something she then grows tense and sobs, else she goes on with what she did. */
export const restless = (pose = ''): Ladder => ({
  [`normal${pose}`]: [`watch${pose}`, `watch${pose}`],
  [`watch${pose}`]: [`tense${pose}`, `normal${pose}`],
  ...upset(pose),
});

/** With something in her hands she does not look up. */
export const restlessWith = (thing: string): Ladder => ({ [`normal_${thing}`]: [`tense_${thing}`], ...upset(`_${thing}`) });

const upset = (pose: string): Ladder => ({
  [`tense${pose}`]: [`sob${pose}`, `sob${pose}`],
  [`sob${pose}`]: [`tense${pose}`, `tense${pose}`],
});

/** Only while she wants something does she fret at all: on her horse, on the swing, with a book or a photo in her hands. */
export const fretful = (pose = ''): Ladder => ({
  [`normal${pose}`]: [`tense${pose}`],
  [`tense${pose}`]: [`sob${pose}`],
  [`sob${pose}`]: [`tense${pose}`],
});
