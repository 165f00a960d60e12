/**
 * A speech box holds sentences of one speaker, one per frame, each on its bubble. Talk clips show one frame of it
 * (`momSpeech.atFrame(6)`) and let it grow out of the speaker's mouth.
 *
 * Some talk clips, or the places where their characters stand, are mirrored, and so are the words in them. Such a sentence is
 * stored as its own mirror image, so that it can be read in the end.
 */
import { roundFont } from '../art/fonts.ts';
import { textDrawing } from '../art/text.ts';
import { frames, show, symbol, type ClipSymbol, type Part } from '../stage/index.ts';

/** The middle of a sentence, halfway between its first and last baseline, and the height of its small letters. */
interface Setting {
  readonly x: number;
  readonly y: number;
  readonly xHeight: number;
  /** For lines that all begin at x: y is then the baseline of the first. */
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

/** Whether a clip is talk: `speechBox` adds its boxes here, and `isTalk` what it finds out about other clips. */
const talks = new Map<ClipSymbol, boolean>();

/** Whether somebody says something in a clip: whether it ever shows a speech box. */
export function isTalk(clip: ClipSymbol): boolean {
  let known = talks.get(clip);
  if (known === undefined) {
    known = clip.parts.some(({ phases }) => phases.some(({ look }) => look !== null && 'definition' in look && isTalk(look)));
    talks.set(clip, known);
  }
  return known;
}

const words = ({ text, x, y, xHeight, align, mirrored }: Setting & Sentence): Part =>
  show(textDrawing(text, { font: roundFont, color: '#330066', xHeight, align })).at({ x, y, ...(mirrored && { mirrored }) });
