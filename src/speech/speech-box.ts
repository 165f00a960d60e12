/**
 * A speech box holds all sentences of one speaker, one a frame, each on the bubble. Talk clips hold one frame of it
 * (`momSpeech.held(6)`) and let it grow out of the speaker's mouth.
 *
 * Where a talk clip, or the place where its character stands, turns everything round, the words turn round as well. So a
 * sentence that is shown turned round is kept as its own mirror image, and reads right in the end.
 */
import { round } from '../art/fonts.ts';
import { written } from '../art/text.ts';
import { frames, show, symbol, type ClipSymbol, type Part } from '../stage/index.ts';

/** Where the middle of a sentence stands, at the feet of its letters, and how high the small ones are. */
interface Setting {
  readonly x: number;
  readonly y: number;
  readonly xHeight: number;
  /** For lines that begin at x, one under the other: y is where the first one stands. */
  readonly align?: 'left';
}

interface Sentence extends Partial<Setting> {
  readonly text: string;
  readonly mirrored: boolean;
}

export const says = (text: string, setting?: Partial<Setting>): Sentence => ({ text, mirrored: false, ...setting });

/** For talk clips that show it through an odd number of mirrors. */
export const mirrored = (text: string, setting?: Partial<Setting>): Sentence => ({ text, mirrored: true, ...setting });

/** Sentences by their frames. A frame without one stays empty. */
export function speechBox(name: string, bubble: Part, usual: Setting, sentences: Record<number, Sentence>): ClipSymbol {
  const each = <T>(make: (sentence: Sentence) => T) =>
    Object.fromEntries(Object.entries(sentences).map(([frame, sentence]) => [frame, make(sentence)]));
  const box = symbol(name, {
    frames: Math.max(...Object.keys(sentences).map(Number)) + 1,
    layers: [frames(each((sentence) => words({ ...usual, ...sentence }))), frames(each(() => bubble))],
  });
  talks.set(box, true);
  return box;
}

/** What is known of clips so far. */
const talks = new Map<ClipSymbol, boolean>();

/** Whether somebody says something in a clip: whether it ever shows a speech box. */
export function isTalk(clip: ClipSymbol): boolean {
  let known = talks.get(clip);
  if (known === undefined) {
    known = clip.parts.some(({ acts }) => acts.some(({ look }) => look !== null && 'telling' in look && isTalk(look)));
    talks.set(clip, known);
  }
  return known;
}

const words = ({ text, x, y, xHeight, align, mirrored }: Setting & Sentence): Part =>
  show(written(text, { font: round, color: '#330066', xHeight, align })).at({ x, y, ...(mirrored && { mirrored }) });
