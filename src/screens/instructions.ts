/** The instruction screen: how to play, written on a panel between Pemma and Mom. */
import { plainFont, roundFont } from '../art/fonts.ts';
import { textDrawing } from '../art/text.ts';
import { picture } from '../art/words.ts';
import { eyesAhead } from '../cast/mom/eyes.ts';
import { lookingAhead } from '../cast/pemma/eyes.ts';
import { linkButtons } from '../links/button-clips.ts';
import { floorShadow } from '../props/cutouts.ts';
import { show, symbol } from '../stage/index.ts';
import { button } from './buttons.ts';

const backButton = button('Symbol66', 'buttons/pink-back-button', { x: -37.2, y: -35.8, scale: 0.333 });

/**
 * Layers run from front to back, so the eyes must stay before the body picture or it would cover
 * them; the shadow comes last, behind her. The two skews of the eyes are 180 degrees apart (-6.9 +
 * 180 = 173.1), which both turns and mirrors them.
 */
const mom = symbol('Symbol138', {
  layers: [
    eyesAhead.at({ x: -0.1, y: -142.8, scale: 0.667, skew: [-6.9, 173.1] }),
    picture('mom/bodies/mom-whole-laughing').at({ x: -88.2, y: -205, scale: 0.5 }),
    floorShadow.at({ x: 15.6, y: 175.5, scale: [0.685, 0.988], mirrored: true }),
  ],
});

/**
 * Each eye is a separate part with its own place over the body picture, so moving or scaling that
 * picture means moving both eyes with it.
 */
const pemma = symbol('Symbol137', {
  layers: [
    lookingAhead.first.at({ x: 27.3, y: -44, scale: [0.486, 0.518], skew: [9.1, -173.8], reg: [-0.1, 0] }),
    lookingAhead.second.at({ x: -12.9, y: -45.1, scale: [0.559, 0.545], turn: -1.9, reg: [0.1, 0] }),
    picture('pemma/bodies/pemma-whole-laughing').at({ x: -71.1, y: -116.4, scale: 0.33 }),
  ],
});

const heading = textDrawing('Instructions', { font: roundFont, color: '#CC00CC', xHeight: 19 });

/**
 * The line breaks belong to the string, so indenting a line or wrapping it elsewhere changes the
 * text that is drawn.
 */
const howToPlay = `Pemma loves helping her Mom at home. A thought bubble
shows what they need next, and a little hand points
to it. Tap one thing to pick it up, then tap the spot where
it belongs. You can carry Pemma and Mom about too.
Wash the dishes, sort the clothes and put all toys
away. When nobody helps, Pemma grows sad, so help
her soon. Feed the cat, play with the rabbit, and say
hello to the little fish and to the blue singing bird.
Tidy all four rooms and you win the game!
Have lots of fun!`;

/**
 * Mom stands in front of the text panel and Pemma behind it, because the panel comes between them
 * in the list. The background has to stay last, or it would cover whatever follows it.
 */
export const instructionsScreen = symbol('InstructionScreen', {
  layers: [
    linkButtons,
    backButton.named('BtnBack').at({ x: 659.3, y: 106.5, reg: [0.8, 0.7] }),
    show(textDrawing(howToPlay, { font: plainFont, color: '#003333', xHeight: 8.5, lineHeight: 19.6, align: 'left' })).at({
      x: 179,
      y: 193.7,
      scale: [1.07, 1],
    }),
    show(heading).at({ x: 416.4, y: 161, scale: [1.3, 1] }),
    mom.at({ x: 725.6, y: 278.1, scale: 0.94 }),
    picture('screens/text-panel').at({ x: 133.3, y: 77.4, scale: [0.765, 0.835] }),
    pemma.at({ x: 94.8, y: 345.7 }),
    picture('screens/instructions-background'),
  ],
});
