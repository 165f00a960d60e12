/**
 * How those who wait grow restless. A ladder tells which mood follows which; somebody who stands on a label that it does not
 * name is busy and is left alone. The compiler knows which labels she needs for it.
 */
export type Ladder<Label extends string = string> = {
  readonly [Mood in Label]?: readonly [whileWishing: Label, content?: Label];
};
type Moods<Mood extends string, Pose extends string> = Ladder<`${Mood}${Pose}`>;

/** Pemma looks up. If she wants something she then grows tense and sobs, else she goes on with what she did. */
export const restless = <Pose extends string = ''>(pose = '' as Pose) =>
  ({
    [`normal${pose}`]: [`watch${pose}`, `watch${pose}`],
    [`watch${pose}`]: [`tense${pose}`, `normal${pose}`],
    ...upset(pose),
  }) as Moods<'normal' | 'watch' | 'tense' | 'sob', Pose>;

/** With something in her hands she does not look up. */
export const restlessWith = <Thing extends string>(thing: Thing) =>
  ({ [`normal_${thing}`]: [`tense_${thing}`], ...upset(`_${thing}`) }) as Moods<'normal' | 'tense' | 'sob', `_${Thing}`>;

const upset = (pose: string): Ladder => ({
  [`tense${pose}`]: [`sob${pose}`, `sob${pose}`],
  [`sob${pose}`]: [`tense${pose}`, `tense${pose}`],
});

/** Only while she wants something does she fret at all: on her horse, on the swing, with a book or a photo in her hands. */
export function fretful<Pose extends string = ''>(pose = '' as Pose) {
  const ladder: Ladder = {
    [`normal${pose}`]: [`tense${pose}`],
    [`tense${pose}`]: [`sob${pose}`],
    [`sob${pose}`]: [`tense${pose}`],
  };
  return ladder as Moods<'normal' | 'tense' | 'sob', Pose>;
}
