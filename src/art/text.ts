/** Words set in a typeface, wherever the game shows some: speech bubbles, cards, headings. */
import { pencil, type Context } from '../stage/canvas.ts';
import type { Drawing } from '../stage/index.ts';
import { joined, type Box } from '../stage/box.ts';
import type { Font } from './fonts.ts';

interface Setting {
  readonly font: Font;
  readonly color: string;
  /** How high the small letters are. It says better than a type size how large a text looks. */
  readonly xHeight: number;
  /** From line to line. */
  readonly pitch?: number;
  readonly align?: 'center' | 'left';
  /** Sets a left-aligned text to this width: the spaces of all lines but the last grow until it is reached. */
  readonly justified?: number;
}

/**
 * A text, with its lines as they are written. The point at which it is placed lies at the feet of its letters: a centred text
 * has it in its middle, halfway between the first line and the last, a left-aligned one where it begins.
 */
export function written(
  text: string,
  { font, color, xHeight, pitch = 2.8 * xHeight, justified, align = justified ? 'left' : 'center' }: Setting,
): Drawing {
  const typeface = `${font.weight} ${xHeight / font.xHeight}px "${font.family}", sans-serif`;
  let pieces: Piece[] | undefined;
  let box: Box | undefined;
  const set = (context: Context): Piece[] => {
    context.font = typeface;
    context.textAlign = align;
    return (pieces ??= text.split('\n').flatMap((line, i, lines): Piece[] => {
      const y = pitch * (align === 'center' ? i - (lines.length - 1) / 2 : i);
      return justified && i < lines.length - 1 ? spread(line, justified, y, context) : [{ words: line, x: 0, y }];
    }));
  };
  return {
    drawing: true,
    get box() {
      return (box ??= joined(set(pencil()).map((piece) => boxOfPiece(piece, pencil()))));
    },
    draw(context) {
      context.fillStyle = color;
      for (const { words, x, y } of set(context)) context.fillText(words, x, y);
    },
    // Words always stand on something, a bubble or a panel, and that is what a finger meets
    covers: () => false,
  };
}

interface Piece {
  words: string;
  x: number;
  y: number;
}

function boxOfPiece({ words, x, y }: Piece, context: Context): Box {
  const size = context.measureText(words);
  return [
    x - size.actualBoundingBoxLeft,
    y - size.actualBoundingBoxAscent,
    x + size.actualBoundingBoxRight,
    y + size.actualBoundingBoxDescent,
  ];
}

/** Two spaces in a row stay two: there is a word of no letters between them. */
function spread(line: string, width: number, y: number, context: Context): Piece[] {
  const words = line.split(' ');
  const widths = words.map((word) => context.measureText(word).width);
  const space = (width - widths.reduce((sum, next) => sum + next, 0)) / (words.length - 1);
  let x = 0;
  return words.map((word, i) => {
    const piece = { words: word, x, y };
    x += widths[i]! + space;
    return piece;
  });
}
