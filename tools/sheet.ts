/** Shared by the tools that draw: choosing frames, cropping them, and saving them side by side on a sheet. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createCanvas, type Canvas } from '@napi-rs/canvas';

export interface Cell {
  readonly caption: string;
  /** The same size for all cells. */
  readonly picture: Canvas;
}

/**
 * Pixels left free between neighbouring pictures and along the edges of the sheet.
 */
const gap = 12;
/**
 * Height of the strip below each picture that holds its caption.
 */
const caption = 16;
/** Most viewers show a picture of this width and height without scaling it down. */
const side = 1600;

/** With `scaledToFit`, the pictures are scaled down until the whole sheet fits into that size. */
export function saveSheet(file: string, cells: readonly Cell[], scaledToFit = false): void {
  // There must be at least one cell, as the first picture's size stands for all.
  const { width, height } = cells[0]!.picture;
  const scaleFor = (columns: number) => {
    const rows = Math.ceil(cells.length / columns);
    const [w, h] = [(side - gap) / columns - gap, scaledToFit ? (side - gap) / rows - gap - caption : Infinity];
    // The 1 keeps small pictures from being enlarged. Without `scaledToFit`, the height is
    // Infinity, so only the width limits the scale.
    return Math.min(1, w / width, h / height);
  };
  const possible = cells.map((_, i) => i + 1);
  const best = Math.max(...possible.map(scaleFor));
  // Several column counts can share the best scale, and the last one gives the widest sheet.
  // Pictures 400 wide at full size get 3 columns, since a fourth would leave only 385 pixels for
  // each.
  const columns = possible.findLast((columns) => scaleFor(columns) === best)!;
  const size = scaledToFit ? best : 1;
  const [w, h] = [width * size, height * size];
  const sheet = createCanvas(
    Math.max(160, columns * (w + gap) + gap),
    Math.ceil(cells.length / columns) * (h + gap + caption) + gap,
  );
  const context = sheet.getContext('2d');
  context.fillStyle = '#fff6e8';
  context.fillRect(0, 0, sheet.width, sheet.height);
  context.imageSmoothingQuality = 'high';
  context.font = '11px sans-serif';
  cells.forEach((cell, i) => {
    const x = gap + (i % columns) * (w + gap);
    const y = gap + Math.floor(i / columns) * (h + gap + caption);
    context.drawImage(cell.picture, x, y, w, h);
    context.fillStyle = '#4a3b35';
    context.fillText(cell.caption, x, y + h + 12);
  });
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, sheet.toBuffer('image/png'));
  console.log(`${file} (${sheet.width} by ${sheet.height}, ${cells.length} ${cells.length === 1 ? 'frame' : 'frames'})`);
}

/** Reads "3-9" or, for every third number, "3-9/3". */
export function rangeOf(word: string): number[] | undefined {
  // Any other word gives undefined, so a caller can tell it from a range.
  const range = /^(\d+)-(\d+)(?:\/(\d+))?$/.exec(word);
  if (!range) return;
  const [from, to, step] = [Number(range[1]), Number(range[2]), Number(range[3] ?? 1)];
  // The end counts only if a step lands on it: both "3-9/3" and "3-10/3" give 3, 6, 9. A range
  // that runs backwards gives an empty list.
  return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step);
}

export interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/**
 * The smallest area that encloses all the given ones. An empty list would give infinite numbers.
 */
export function areaAround(areas: readonly Area[]): Area {
  const [x, y] = [Math.min(...areas.map(({ x }) => x)), Math.min(...areas.map(({ y }) => y))];
  const [right, bottom] = [areas.map((area) => area.x + area.width), areas.map((area) => area.y + area.height)];
  return { x, y, width: Math.max(...right) - x, height: Math.max(...bottom) - y };
}

/** Where something has been drawn on an empty canvas. */
export function drawnArea(canvas: Canvas): Area | undefined {
  const { width, height } = canvas;
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height);
  // These start beyond the opposite edges, so the first drawn pixel replaces them all. If none is
  // found, `right` stays -1.
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      // The fourth byte of a pixel is its alpha. Nearly transparent pixels count as empty.
      if (data[(y * width + x) * 4 + 3]! < 3) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      // Rows run downwards, so the last one with a drawn pixel stays.
      bottom = y;
    }
  // Both edges are drawn pixels, hence the 1: columns 3 to 7 are 5 wide.
  return right < 0 ? undefined : { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

/**
 * Copies the area to a new canvas and leaves the given one as it was.
 */
export function cropped(canvas: Canvas, { x, y, width, height }: Area): Canvas {
  const cut = createCanvas(width, height);
  cut.getContext('2d').drawImage(canvas, -x, -y);
  return cut;
}
