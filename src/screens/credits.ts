/** The credit screen: whose drawings and sounds the game was made with. */
import { plain, round } from '../art/fonts.ts';
import { written } from '../art/text.ts';
import { picture } from '../art/words.ts';
import { touchedAsOne } from '../game/scripts.ts';
import { linkButtons } from '../links/button-clips.ts';
import { touchArea } from '../props/utility.ts';
import { show, symbol, type Part } from '../stage/index.ts';
import { button } from './buttons.ts';

const backButton = button('Symbol106', 'buttons/green-arrow-button', { x: 45.5, y: 40.8, scale: [0.388, 0.387], turn: 178 });

/** Over the middle of the page; the link buttons' rules decide whether it is felt. */
const makerArea = symbol('rubhitcopy', { layers: [touchArea(-69, -130, 138, 260)], scripts: { 0: touchedAsOne } });

const line = (text: string, xHeight: number, color: string, x: number, y: number): Part =>
  show(written(text, { font: round, color, xHeight })).at({ x, y });

const smallPrint = `Drawings of food and small things: Noto Emoji, Apache License 2.0
Instruments of the music: Fluid (R3) sound font, MIT License`;

export const creditsScreen = symbol('CreditScreen', {
  layers: [
    linkButtons,
    backButton.named('BtnBack').at({ x: 738.2, y: 422.6, turn: 180 }),
    makerArea.named('olvarURL').at({ x: 401.7, y: 240.5, scale: [2.171, 0.712], reg: [0.1, 0.1] }),
    line('was made with love for little helpers', 10.5, '#8E3A6E', 400, 191),
    line('Pictures', 8.5, '#0B4A52', 226.6, 313),
    line('Music', 8.5, '#0B4A52', 341.9, 313),
    line('Play', 8.5, '#0B4A52', 457.1, 313),
    line('Story', 8.5, '#0B4A52', 572.4, 313),
    line('Thank you for playing!', 13, '#D23A68', 400, 352),
    show(written(smallPrint, { font: plain, color: '#5B5470', xHeight: 6, pitch: 14 })).at({ x: 400, y: 381 }),
    picture('screens/credits-page').at({ x: -8, y: -4.8, scale: 1.02 }),
  ],
});
