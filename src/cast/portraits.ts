/** Mom and Pemma in the round window of a thought: who is to be carried to another place. */
import type { PictureName } from '../art/catalogue.ts';
import { picture } from '../art/words.ts';
import { symbol, within, type ClipSymbol, type Place } from '../stage/index.ts';

/** The window of a thought, about its middle. */
const thoughtWindow = 'M-52 -8C-54 -30 -32 -43 0 -43C32 -43 54 -30 52 -8C53 18 34 36 0 36C-34 36 -53 18 -52 -8Z';

/** A picture seen through that window, told by the point of it that is in the middle above. */
const portrait = (name: string, look: PictureName, place: Place): ClipSymbol =>
  symbol(name, { layers: [within(thoughtWindow, [picture(look).at({ y: -40, ...place })])] });

const mom: Place = { reg: [120, 0] };
export const momPortrait = portrait('mskcopy6', 'hints/mom-portrait-hint', { ...mom, scale: 0.208 });
export const momPortraitMirrored = portrait('mskcopy4', 'hints/mom-portrait-hint', { ...mom, scale: 0.204, mirrored: true });

const pemma: Place = { reg: [132, 0] };
export const pemmaPortrait = portrait('msk_baby_widout_aprn', 'hints/pemma-smiling-hint', { ...pemma, scale: 0.252 });
export const pemmaPortraitMirrored = portrait('mskcopy8', 'hints/pemma-smiling-hint', { ...pemma, scale: 0.264, mirrored: true });
