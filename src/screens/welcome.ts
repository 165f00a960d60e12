/**
 * The welcome screen: a title, a few buttons, and behind them a morning in the bedroom. Pemma and Mom sort clothes, the rabbit
 * is glad, music drifts out of a box.
 */
import { picture } from '../art/words.ts';
import { rabbitLaughing2 } from '../cast/rabbit/moods.ts';
import { stopAsOne } from '../game/scripts.ts';
import { foldedDress } from '../levels/bedroom/clothes.ts';
import { candyBox, paperSheet, pencilBox, tableLamp, windowTable } from '../levels/bedroom/desk.ts';
import { curtain } from '../levels/bedroom/props.ts';
import { toyBasket, toyDogOnFloor } from '../levels/bedroom/toys.ts';
import { linkButtons } from '../links/button-clips.ts';
import { hangingDuster, laundryBasketInWelcomeRoom, toyEngineOnFloor } from '../props/clothes-and-toys.ts';
import {
  floorShadow,
  horseBody,
  horseHandle,
  horseHead,
  horseRockers,
  largeShadow,
  pinkDressFolded,
  towelFolded,
  toyTortoise,
} from '../props/cutouts.ts';
import { symbol } from '../stage/index.ts';
import { button } from './buttons.ts';
import { soundOffFace, soundOnFace, welcomeDoor, welcomeWindow } from './cutouts.ts';
import { momWelcoming } from './welcome-mom.ts';
import { pemmaWelcoming } from './welcome-pemma.ts';
import { musicBox, musicNotes, turningStar } from './welcome-props.ts';

const playButton = button('Symbol105', 'buttons/play-button', { x: -66.4, y: -65.2, scale: 0.586 });
/**
 * This button and the instructions, credits and sound buttons are placed within about two units of
 * one another, near (742, 424). Layers run from front to back, so as long as nothing moves them
 * apart, this one covers the others.
 */
const settingsButton = button('Symbol104', 'buttons/settings-button', { x: -45.5, y: -43.9, scale: 0.401 });
const instructionsButton = button('Symbol103', 'buttons/instructions-button', { x: -45.5, y: -43.9, scale: [0.382, 0.385] });
const creditsButton = button('Symbol102', 'buttons/credits-button', { x: -45.5, y: -43.8, scale: [0.401, 0.4] });

/** It has both faces; the rules hide the one that doesn't apply. */
const soundSwitch = symbol('Symbol101', {
  frames: 2,
  layers: [
    soundOnFace.named('s1').at({ x: 0.5, y: -1.5 }).onFrames(0, 0),
    soundOffFace
      .named('s2')
      .at({ x: 0.6, y: -1.6, reg: [0.1, -0.1] })
      .onFrames(0, 0),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * Each shadow is listed straight after its thing and a little lower, so that it shows from
 * beneath: the towel at y 438 has its shadow at 446, the folded dress at 452 has one at 461.
 */
const softShadow = (x: number, y: number) =>
  picture('shadows/photo-album-soft-shadow').at({ x, y, scale: [0.62, 0.34], reg: [73, 82] });

/**
 * Three calls, 0.9 apart in y, make a small pile: the sheet at 216 lies on top in full brightness,
 * the lower two are darkened by 18 and 24, and the lowest also casts the shadow. Each call gives a
 * new part, so the tint of one doesn't reach the others.
 */
const sheet = (y: number) => paperSheet.at({ x: 537.3, y, scale: [1.094, 1.172], skew: [5, 5] });
/**
 * The tint area for both darkened sheets. `as const` keeps it a tuple of four numbers; without it
 * the type would be `number[]`, and the count would no longer be known to the type checker.
 */
const sheetArea = [-25, -13, 52, 27] as const;

/**
 * The list runs from the buttons at the front to the background, which must stay last. Pemma's
 * clip brings the bed with it, so the folded clothes and the pillow have to be listed before her
 * to lie on it, while Mom, the rabbit and the toys near them come after her and end up behind it.
 * The same order puts the notes before the music box, the things on the table before the table,
 * and the curtains before the window.
 */
export const welcomeScreen = symbol('Welcome', {
  layers: [
    playButton.named('BtnPlay').at({ x: 606, y: 306.7, reg: [3.6, 8.8] }),
    settingsButton.named('BtnSetting').at({ x: 742.5, y: 422.9 }),
    instructionsButton.named('BtnInstruction').at({ x: 741.3, y: 423.7 }),
    creditsButton.named('BtnCredit').at({ x: 741.5, y: 423.9 }),
    soundSwitch.named('BtnSound').at({ x: 742.2, y: 425, reg: [0.1, 0.1] }),
    linkButtons,

    turningStar.at({ x: 473.3, y: 94.6, scale: 1.32, reg: [0.1, 0.1] }),
    picture('screens/title-second-word').at({ x: 279.8, y: 132.5, scale: 0.661 }),
    picture('screens/title-first-word').at({ x: 227.6, y: 58.5, scale: [0.676, 0.705] }),

    // On the bed, and Pemma behind it
    pinkDressFolded.at({ x: 150, y: 424, scale: 1.14 }),
    towelFolded.at({ x: 148, y: 438, scale: 1.25 }),
    softShadow(150, 446),
    foldedDress.at({ x: 160, y: 452, scale: 1.19 }),
    softShadow(168, 461),
    picture('bedroom/heart-pillow-square').at({ x: -99.1, y: 346.2, scale: 0.49 }),
    pemmaWelcoming.at({ x: 237.3, y: 429.2, scale: 0.622, reg: [-287.5, 150.2] }),

    // On the right
    toyDogOnFloor.at({ x: 590.7, y: 399.7, scale: 0.952 }),
    laundryBasketInWelcomeRoom.at({ x: 612.7, y: 367.7, scale: 0.407, reg: [0.4, 0.4] }),
    toyBasket.at({ x: 728, y: 469.5, scale: [1.181, 1.102], reg: [0.1, 0.1] }),
    horseHead.at({ x: 718.7, y: 279.2, scale: 0.575 }),
    horseBody.at({ x: 746.5, y: 323.6, scale: 0.575 }),
    horseHandle.at({ x: 694.4, y: 260.1, scale: 0.537 }),
    horseRockers.at({ x: 751.9, y: 346.9, scale: 1.242 }),
    largeShadow.at({ x: 760.1, y: 364, scale: [0.846, 0.953], alpha: 0.621 }),

    momWelcoming.at({ x: 160.5, y: 240.4, scale: 1.355 }),
    rabbitLaughing2.at({ x: 313.9, y: 343.7, scale: 0.461, mirrored: true }),
    floorShadow.at({ x: 308.9, y: 380.4, scale: [0.494, 0.607] }),
    toyEngineOnFloor.at({ x: 220.3, y: 392, scale: 1.105 }),
    toyTortoise.at({ x: 354.8, y: 292, scale: 1.163 }),

    // On the table and the wall
    hangingDuster.at({ x: 207.7, y: 62, scale: 0.95 }),
    candyBox.at({ x: 592.6, y: 204.2, scale: 1.163 }),
    pencilBox.at({ x: 568.7, y: 207.6, scale: 1.163 }),
    tableLamp.at({ x: 570.5, y: 177.3, scale: 0.928, mirrored: true }),
    sheet(216),
    sheet(216.9).tinted({ area: sheetArea, adjust: { brightness: -18 } }),
    sheet(217.8)
      .tinted({ area: sheetArea, adjust: { brightness: -24 } })
      .shadow('#000000', 1),
    musicNotes.at({ x: 477, y: 202.2, scale: 0.778, turn: -32.2, reg: [0, 0.1] }),
    musicBox.at({ x: 454.8, y: 197.4, scale: 1.105, mirrored: true }),
    windowTable.at({ x: 459.7, y: 285.8, scale: 1.163, reg: [-42.1, 0] }),
    curtain.at({ x: 637.7, y: 135.3, scale: [1.193, 1.225], skew: [-1.6, 0] }),
    curtain.at({ x: 424.3, y: 137.5, scale: [1.206, 1.262], mirrored: true }),
    welcomeWindow.at({ x: 530.1, y: 105, scale: 1.236 }),
    picture('bedroom/wardrobe-in-welcome-room').at({ x: -11.5, y: 1.7, scale: [1.07, 1.103] }),
    welcomeDoor.at({ x: 297.5, y: 165.6, scale: 1.224 }),
    picture('bedroom/bedroom-rug').at({ x: 192.3, y: 333.6, scale: [0.577, 0.382] }),
    picture('screens/welcome-background'),
  ],
});
