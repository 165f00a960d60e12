/** Mom and Pemma in the round window of a thought, for wishes to carry one of them to another place. */
import type { PictureName } from '../art/catalogue.ts';
import { alias, picture } from '../art/words.ts';
import { symbol, within, type ClipSymbol, type Place } from '../stage/index.ts';

/** The window of a thought, about its middle. */
const thoughtWindow = 'M-52 -8C-54 -30 -32 -43 0 -43C32 -43 54 -30 52 -8C53 18 34 36 0 36C-34 36 -53 18 -52 -8Z';

/** A picture seen through that window. */
export const seenInThought = (name: string, look: PictureName, place: Place): ClipSymbol<never, never> =>
  symbol(name, { layers: [within(thoughtWindow, [picture(look).at(place)])] });

/**
 * The point [120, 0] of the picture lands at y -40, 3 pixels below the window's highest point at
 * -43. Scaling and mirroring happen about that point, so they leave it in place. It has no scale,
 * so each portrait must add one.
 */
const mom: Place = { y: -40, reg: [120, 0] };
/**
 * The window reaches 52 pixels sideways at y -8, so at 0.208 it shows 52 / 0.208 = 250 picture
 * pixels to either side.
 */
export const momPortrait = seenInThought('mskcopy6', 'hints/mom-portrait-hint', { ...mom, scale: 0.208 });
/**
 * Built from `momPortrait`, so a change of place or scale there shows under this name too.
 */
export const momPortrait2 = alias('mommask', momPortrait);
export const momPortraitMirrored = seenInThought('mskcopy4', 'hints/mom-portrait-hint', { ...mom, scale: 0.204, mirrored: true });

const pemma: Place = { y: -40, reg: [132, 0] };
export const pemmaPortrait = seenInThought('msk_baby_widout_aprn', 'hints/pemma-smiling-hint', { ...pemma, scale: 0.252 });
/**
 * Slightly larger than the unmirrored one: 100 picture pixels become 26.4 instead of 25.2.
 */
export const pemmaPortraitMirrored = seenInThought('mskcopy8', 'hints/pemma-smiling-hint', {
  ...pemma,
  scale: 0.264,
  mirrored: true,
});
export const pemmaPortraitMirrored2 = alias('mskcopy11', pemmaPortraitMirrored);
/**
 * Unlike `mom` and `pemma` this includes the scale, so the plain and the mirrored clip stay
 * equally large.
 */
const laughing: Place = { y: -38.8, scale: 0.208, reg: [153, 0] };
export const pemmaLaughing = seenInThought('mskcopy10', 'hints/pemma-laughing-hint', laughing);
export const pemmaLaughing2 = alias('msk_baby_widout_aprncopy', pemmaLaughing);
export const pemmaLaughing3 = alias('msk_baby_widout_aprncopy3', pemmaLaughing);
export const pemmaLaughingMirrored = seenInThought('msk_baby_widout_aprncopy2', 'hints/pemma-laughing-hint', {
  ...laughing,
  mirrored: true,
});
