/** The credit screen: whose drawings and sounds the game was made with. */
import { plainFont, roundFont } from '../art/fonts.ts';
import type { PictureName } from '../art/catalogue.ts';
import { textDrawing } from '../art/text.ts';
import { picture } from '../art/words.ts';
import { touchedAsOne } from '../game/scripts.ts';
import { linkButtons } from '../links/button-clips.ts';
import { touchArea } from '../props/unseen.ts';
import { show, symbol, type Part, type Place } from '../stage/index.ts';
import { button } from './buttons.ts';

/**
 * The picture is turned by 178 degrees about its corner, which therefore lies to the lower right
 * of the origin. The credit screen turns the button by another 180, which makes 358: the arrow
 * stands there almost as it was drawn.
 */
const backButton = button('Symbol106', 'buttons/green-arrow-button', { x: 45.5, y: 40.8, scale: [0.388, 0.387], turn: 178 });

/** Over the middle of the page; the rules of the link buttons decide whether it takes touches. */
const makerArea = symbol('rubhitcopy', { layers: [touchArea(-69, -130, 138, 260)], scripts: { 0: touchedAsOne } });

/** Who worked on what: a thing from Pemma's rooms, and a word. */
const work = (thing: PictureName, place: Place, word: string, x: number): Part[] => [
  picture(thing).at(place),
  line(word, 8.5, '#0B4A52', x, 313),
];

/**
 * `work` uses this function although it is defined above it. That holds because `work` is first
 * called in `creditsScreen`, further down; a call before this line would throw.
 */
const line = (text: string, xHeight: number, color: string, x: number, y: number): Part =>
  show(textDrawing(text, { font: roundFont, color, xHeight })).at({ x, y });

/**
 * The line break is part of the text and starts the second line, so that line must not be
 * indented.
 */
const smallPrint = `Drawings of food and small things: Noto Emoji, Apache License 2.0
Instruments of the music: Fluid (R3) sound font, MIT License`;

/**
 * The page picture comes last because it lies behind everything; a layer listed after it would be
 * covered. It starts at -8, -4.8 to reach past the stage's edges. The link buttons come first,
 * above `makerArea`. Scaled, that area is about 300 by 185 and covers x 252 to 551 and y 148 to
 * 333, so it lies over several of the pictures and words listed after it.
 */
export const creditsScreen = symbol('CreditScreen', {
  layers: [
    linkButtons,
    backButton.named('BtnBack').at({ x: 738.2, y: 422.6, turn: 180 }),
    makerArea.named('olvarURL').at({ x: 401.7, y: 240.5, scale: [2.171, 0.712], reg: [0.1, 0.1] }),
    line('was made with love for little helpers', 10.5, '#8E3A6E', 400, 191),
    ...work('carried/paper-sheets-carried', { x: 184, y: 219, scale: 0.285 }, 'Pictures', 226.6),
    ...work('bedroom/music-box', { x: 304, y: 216, scale: 0.27 }, 'Music', 341.9),
    ...work('toys/toy-ball', { x: 423, y: 216, scale: 0.28 }, 'Play', 457.1),
    ...work('carried/story-book-carried', { x: 530, y: 218, scale: 0.185 }, 'Story', 572.4),
    line('Thank you for playing!', 13, '#D23A68', 400, 352),
    show(textDrawing(smallPrint, { font: plainFont, color: '#5B5470', xHeight: 6, lineHeight: 14 })).at({ x: 400, y: 381 }),
    picture('effects/star-large').at({ x: 334, y: 116, scale: 0.075 }),
    picture('screens/title-first-word').at({ x: 207, y: 112, scale: 0.4 }),
    picture('screens/title-second-word').at({ x: 391, y: 114, scale: 0.385 }),
    picture('screens/credits-page').at({ x: -8, y: -4.8, scale: 1.02 }),
  ],
});
