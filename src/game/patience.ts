/**
 * How people grow restless while they wait. `MoodTransitions` say which mood follows which. A figure whose label isn't in them is
 * busy and left alone. The compiler checks that the figure has the labels that they need.
 */
export type MoodTransitions<Label extends string = string> = {
  readonly [Mood in Label]?: readonly [whileWishing: Label, content?: Label];
};
type Moods<Mood extends string, Pose extends string> = MoodTransitions<`${Mood}${Pose}`>;

/** Pemma looks up. If she wants something she then grows tense and sobs, otherwise she goes back to what she was doing. */
export const restless = <Pose extends string = ''>(pose = '' as Pose) =>
  ({
    [`normal${pose}`]: [`watch${pose}`, `watch${pose}`],
    [`watch${pose}`]: [`tense${pose}`, `normal${pose}`],
    ...upset(pose),
  }) as Moods<'normal' | 'watch' | 'tense' | 'sob', Pose>;

/** With something in her hands she does not look up. */
export const restlessWith = <Thing extends string>(thing: Thing) =>
  ({ [`normal_${thing}`]: [`tense_${thing}`], ...upset(`_${thing}`) }) as Moods<'normal' | 'tense' | 'sob', `_${Thing}`>;

const upset = (pose: string): MoodTransitions => ({
  [`tense${pose}`]: [`sob${pose}`, `sob${pose}`],
  [`sob${pose}`]: [`tense${pose}`, `tense${pose}`],
});

/** She frets only while she wants something: on her horse, on the swing, with a book or a photo in her hands. */
export function fretful<Pose extends string = ''>(pose = '' as Pose) {
  const transitions: MoodTransitions = {
    [`normal${pose}`]: [`tense${pose}`],
    [`tense${pose}`]: [`sob${pose}`],
    [`sob${pose}`]: [`tense${pose}`],
  };
  return transitions as Moods<'normal' | 'tense' | 'sob', Pose>;
}
