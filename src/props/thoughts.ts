/**
 * What Pemma and Mom wish for, as pictures in a cloud. A room defines its wishes, a frame each (`wishPictures`), and puts them
 * into a bubble for each of the two (`thoughtBubble`). The rules flip the whole bubble to suit its owner's place. Its picture
 * stays upright, but is mirrored with the bubble. So some pictures are drawn mirrored and look right only in the room: check each
 * in its place.
 */
import { catalogue, type PictureName } from '../art/catalogue.ts';
import { picture } from '../art/words.ts';
import { done, stop } from '../game/scripts.ts';
import { filled, frames, group, lined, show, symbol, within, type ClipSymbol, type Part, type Place } from '../stage/index.ts';
import { field } from '../stage/pose.ts';

/** The middle of the cloud. Positions in the cloud are relative to it. */
const middle = { x: 458.4, y: -163.2 };

export const inCloud = (x: number, y: number, place: Place = {}): Place => ({ ...place, x: middle.x + x, y: middle.y + y });

/** A picture by its middle and its width. */
export function thought(name: PictureName, x: number, y: number, width: number, place: Place = {}): Part {
  const [, pixelWidth, pixelHeight] = catalogue[name];
  return picture(name).at(inCloud(x, y, { scale: width / pixelWidth, reg: [pixelWidth / 2, pixelHeight / 2], ...place }));
}

const haze = filled('M-62 0A62 44 0 1 0 62 0A62 44 0 1 0 -62 0Z', {
  radial: [0, 0, 0, 0, 0, 62],
  stops: [
    [0, 'rgba(150, 124, 222, 0.55)'],
    [0.55, 'rgba(150, 124, 222, 0.42)'],
    [1, 'rgba(150, 124, 222, 0)'],
  ],
});

/** White things would be lost in the white cloud: a violet haze lies behind them. */
export const onHaze = (thing: Part): readonly Part[] => [thing, show(haze).at(inCloud(0, 0))];

/** A face, with the point of it that belongs in the middle of the cloud. */
export const portrait = (face: ClipSymbol, scale: number, x: number, y: number): Part =>
  face.at(inCloud(0, 0, { scale, reg: [x, y] }));

export const mirrored = (parts: readonly Part[]): readonly Part[] =>
  parts.map((part) => {
    const pose = part.keyframes[0]!.pose;
    return part.at({ x: 2 * middle.x - pose[field.x]!, skew: [-pose[field.skewX]!, 180 - pose[field.skewY]!] });
  });

/** A place seen through a round window, about the window's middle. */
const round = 'M-36.4 0A36.4 33 0 1 0 36.4 0A36.4 33 0 1 0 -36.4 0Z';
export const view = (name: PictureName): readonly Part[] =>
  within(round, [picture(name).at({ x: -37.5, y: -34.1, scale: 0.341 })]);

/** A few round letters, each in a box ten pixels wide, with their baseline at 0. */
const letters: Readonly<Record<string, string>> = {
  M: 'M0 0V-14L5 -5L10 -14V0',
  a: 'M9 -9V0M9 -4.5A4.4 4.4 0 1 0 9 -4.4',
  b: 'M1 -15V0M1 -4.5A4.4 4.4 0 1 1 1 -4.4',
  c: 'M8.5 -7.5A4.4 4.4 0 1 0 8.5 -1.5',
  d: 'M9 -15V0M9 -4.5A4.4 4.4 0 1 0 9 -4.4',
  e: 'M.6 -4.5H9.2A4.4 4.4 0 1 0 8 -1.2',
  h: 'M1 -15V0M1 -5.5A4 4 0 0 1 9 -5.5V0',
  i: 'M5 -9V0M5 -13V-13.1',
  k: 'M1 -15V0M8.5 -9L1 -3.8M4 -6L9 0',
  m: 'M0 -9V0M0 -6A2.5 2.5 0 0 1 5 -6V0M5 -6A2.5 2.5 0 0 1 10 -6V0',
  n: 'M1 -9V0M1 -5.5A4 4 0 0 1 9 -5.5V0',
  o: 'M.6 -4.5A4.4 4.4 0 1 0 9.4 -4.5A4.4 4.4 0 1 0 .6 -4.5',
  r: 'M2 -9V0M2 -5A4 4 0 0 1 8 -8.5',
  t: 'M5 -14V-2.5Q5 0 8 0M1.5 -9H8.5',
};

/** A word in place of a picture, on its own line. Only for wishes that no bubble shows in play. */
export const word = (text: string, y: number): readonly Part[] =>
  [...text].map((letter, i) =>
    show(lined(letters[letter]!, '#000000', 2)).at(inCloud((i - text.length / 2) * 9.4, y, { scale: 0.75 })),
  );

export const cloud = (scale: number, x: number, y: number, colour: 'blue' | 'pink' = 'blue'): Part =>
  picture(`hints/thought-bubble-${colour}`).at({ x, y, scale });

/** The keys of the wishes that share a picture, each with its frame, and the picture. */
type Wish<Key extends string> = readonly [keys: { readonly [K in Key]?: number }, picture: Part | readonly Part[]];

/** All that somebody may wish for in a room. */
export const wishPictures = <const Key extends string>(
  name: string,
  count: number,
  clouds: readonly Part[],
  wishes: readonly Wish<Key>[],
): ClipSymbol<never, Key> =>
  symbol(name, {
    frames: count,
    labels: Object.assign({}, ...wishes.map(([keys]) => keys)) as Record<Key, number>,
    layers: [
      pictures(count, wishes)
        .inStep()
        .named('picture')
        .at({ ...middle, reg: [middle.x, middle.y] }),
      clouds,
    ],
  }) as ClipSymbol<never, Key>;

/** Separate from the cloud: the pictures stay upright however the rules flip the bubble (`thinksOf`). */
function pictures(count: number, wishes: readonly Wish<string>[]): ClipSymbol {
  const shown: Record<number, Wish<string>[1]> = {};
  for (const [keys, picture] of wishes)
    for (const [key, frame] of Object.entries(keys)) {
      if (shown[frame!]) throw new Error(`Another wish has the frame of ${key}`);
      shown[frame!] = picture;
    }
  return group({ frames: count, layers: [frames(shown)] });
}

/** The bubble's place as an invisible speck, and at its full size. */
interface Growth {
  readonly from?: Place;
  readonly to?: Place;
}

/**
 * A thought bubble. The rules choose its picture first. It grows out of a speck until frame `last`, which is labelled "canAct":
 * only from then on does the wish count.
 */
export const thoughtBubble = <Key extends string>(
  name: string,
  whose: 'actHintH' | 'actHintM',
  wishes: ClipSymbol<never, Key>,
  last: number,
  {
    from = { x: -68.6, y: 67.5, scale: 0.192, reg: [460.2, -164] },
    to = { x: 2.5, y: 17.3, scale: 1, reg: [460.2, -163.8] },
  }: Growth = {},
) =>
  symbol(name, {
    frames: last + 1,
    labels: { canAct: last },
    layers: [
      wishes
        .named('hint')
        .at({ ...from, alpha: 0 })
        .to(last, { ...to, alpha: 1 }),
    ],
    scripts: { 0: stop, [last]: done(whose) },
  });
