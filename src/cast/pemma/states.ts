/**
 * Pemma's rigs, and the sounds of her moods. The rules send a rig to a mood first and then start the mood's sound. Entering the
 * frame silences all other moods, whichever rig started them. Whatever else she does silences them all.
 */
import { all, stopAsOne, stoppingSounds, type Script } from '../../game/scripts.ts';
import type { ClipSymbol } from '../../stage/index.ts';
import { rig, statesOf, type Rig } from '../rig.ts';
import { pemmaClipPlace } from '../standpoint.ts';

const moodSounds = ['watch', 'tensed', 'sobbing', 'cry', 'clap', 'laugh'] as const;
type MoodSound = (typeof moodSounds)[number];

/** Silences the sounds of all moods but this one. */
export const onlySoundOf = (mood: MoodSound): Script =>
  stoppingSounds(...moodSounds.filter((other) => other !== mood).map((other) => `${other}SND` as const));

/** Silences the sounds of all moods. */
export const noMoodSounds: Script = stoppingSounds(...moodSounds.map((mood) => `${mood}SND` as const));

/** She waits for whatever comes, and is touched as a whole. */
const atRest: Script = all(stopAsOne, noMoodSounds);

/** By the first word of a label, whatever she wears or holds: "tense", "tense_apron", "tense_photo". */
const byMood: Readonly<Record<string, Script>> = {
  watch: onlySoundOf('watch'),
  tense: onlySoundOf('tensed'),
  sob: onlySoundOf('sobbing'),
  cry: onlySoundOf('cry'),
  clap: onlySoundOf('clap'),
  laugh: onlySoundOf('laugh'),
};

/** At the end of a level she laughs as "end_laugh". */
const byLabel = (label: string): Script =>
  label === 'normal' ? atRest : (byMood[label.replace('end_', '').split('_')[0]!] ?? noMoodSounds);

/**
 * A rig in which the label of a state decides which mood may be heard. A state can have a script of its own instead:
 *
 *     pemmaRig('Mc_Babystnd34_tnk', {
 *       states: [
 *         ...moodsOf(standingSlowlyMoods),
 *         ['fish_food', pemmaFeedsFish],
 *         ['look_photo', pemmaLooksAtPhoto, noMoodSounds],
 *         ...withThing('photo', pemmaWithPhoto),
 *         [null, null],
 *       ],
 *       under: [floorShadow.at(pemmaShadowPlace)],
 *     });
 */
export const pemmaRig = <N extends string = never, M extends string = never, const L extends string = never>(
  name: string,
  { at = pemmaClipPlace, states, ...more }: Rig<N, M, L>,
): ClipSymbol<N | M, L> =>
  rig<N, M, L>(name, {
    at,
    ...more,
    states: states.map(([label, shows, enter = label === null ? undefined : byLabel(label)]) => [label, shows, enter]),
  });

const usual = ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob', 'clap'] as const;

/** The moods with which most of her rigs begin, in the usual order or another one. There is no clip of her crying. */
export const moodsOf = <const L extends string = (typeof usual)[number]>(
  clips: Readonly<Partial<Record<NoInfer<L>, ClipSymbol<string>>>>,
  labels: readonly L[] = usual as unknown as readonly L[],
) => statesOf<L>(clips, labels);

/** Her moods with something in her hands: "normal_photo", "tense_photo", "sob_photo". */
export const withThing = <const T extends string>(
  thing: T,
  clips: Readonly<Record<'normal' | 'tense' | 'sob', ClipSymbol<string>>>,
) => (['normal', 'tense', 'sob'] as const).map((mood) => [`${mood}_${thing}`, clips[mood]] as const);
