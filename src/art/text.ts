/** Words set in a typeface, wherever the game shows some: speech bubbles, cards, headings. */
import { measuringContext, type Context } from '../stage/canvas.ts';
import type { Drawing } from '../stage/index.ts';
import { union, type Box } from '../stage/box.ts';
import type { Font } from './fonts.ts';

interface TextStyle {
  readonly font: Font;
  readonly color: string;
  /** The height of lower-case letters: it says more about how large a text looks than the font size does. */
  readonly xHeight: number;
  /** The distance from one line to the next. */
  readonly lineHeight?: number;
  readonly align?: 'center' | 'left';
  /** Sets a left-aligned text to this width: the spaces of all lines but the last grow until it is reached. */
  readonly justified?: number;
}

/**
 * A text that breaks its lines only at `\n`. If it is left-aligned, its origin is the start of the first baseline; if it is
 * centred, the middle between the first baseline and the last.
 */
export function textDrawing(
  text: string,
  { font, color, xHeight, lineHeight = 2.8 * xHeight, justified, align = justified ? 'left' : 'center' }: TextStyle,
): Drawing {
  const typeface = `${font.weight} ${xHeight / font.xHeight}px "${font.family}", sans-serif`;
  let pieces: Piece[] | undefined;
  let box: Box | undefined;
  const set = (context: Context): Piece[] => {
    context.font = typeface;
    context.textAlign = align;
    return (pieces ??= text.split('\n').flatMap((line, i, lines): Piece[] => {
      const y = lineHeight * (align === 'center' ? i - (lines.length - 1) / 2 : i);
      return justified && i < lines.length - 1 ? justify(line, justified, y, context) : [{ words: line, x: 0, y }];
    }));
  };
  return {
    drawing: true,
    get box() {
      return (box ??= union(set(measuringContext()).map((piece) => boxOfPiece(piece, measuringContext()))));
    },
    draw(context) {
      context.fillStyle = color;
      for (const { words, x, y } of set(context)) context.fillText(words, x, y);
    },
    // Text always lies on a bubble or a panel, which takes the touch instead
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

/** Two spaces in a row count as two, as there is an empty word between them. */
function justify(line: string, width: number, y: number, context: Context): Piece[] {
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
