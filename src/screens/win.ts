/** The last screen: a feast in the garden, for everybody who has helped. */
import { picture } from '../art/words.ts';
import { rabbitWatching } from '../cast/rabbit/moods.ts';
import { singingBird, songAtFeast } from '../levels/garden/bird.ts';
import { dryingRack } from '../levels/garden/drying-rack.ts';
import { pemmaDrinking } from '../levels/garden/pemma-drinking.ts';
import { gardenTable, momGardenChair, napkinBoxOnTable, sprayBottleOnTable } from '../levels/garden/props.ts';
import { linkButtons } from '../links/button-clips.ts';
import { cookie, floorShadow, smallFlatShadow, wipingCloth } from '../props/cutouts.ts';
import { symbol } from '../stage/index.ts';
import { button } from './buttons.ts';
import { momAtFeast } from './win-mom.ts';

/**
 * Same offset and scale as the play button of the welcome screen, so changing one alone makes the
 * two differ.
 */
const playAgainButton = button('Symbol80', 'buttons/play-again-button', { x: -66.4, y: -65.2, scale: 0.586 });

/**
 * Each row is x, y and turn in degrees; the scale of 0.213 is common to all. Rows run from front
 * to back, so the first cookie lies on top where two overlap. The list goes into the layers as it
 * is, ahead of the plate, which therefore lies under the cookies.
 */
const cookies = [
  [291.9, 390.5, 0],
  [278, 399.4, 7],
  [258.2, 385.3, 23],
  [248.6, 380.1, 0],
  [275.5, 380.1, 0],
  [246.2, 391.9, 0],
].map(([x, y, turn]) => cookie.at({ x, y, scale: 0.213, turn }));

/**
 * The order of the list does the staging, from front to back. What stands on the table comes
 * before it, and the table before Pemma, Mom and the chairs, so it covers them where they overlap.
 * The song and the rabbit are listed ahead of the table and so in front of it, while the bird
 * comes later, behind the chairs. The background stays last, or it would cover whatever follows
 * it.
 */
export const winScreen = symbol('YouWinScreen', {
  layers: [
    linkButtons,
    songAtFeast.at({ x: 456, y: 374, scale: 0.36, skew: [35, -145] }),
    rabbitWatching.at({ x: 276.6, y: 259, scale: 0.449, mirrored: true }),
    floorShadow.at({ x: 271.7, y: 294.7, scale: [0.482, 0.592], mirrored: true }),
    playAgainButton.named('BtnPlayAgain').at({ x: 739.5, y: 400.7 }),

    // On the table
    picture('drinks/tall-juice-glass-full').at({ x: 308.7, y: 355.7, scale: [0.275, 0.27] }),
    dryingRack.at({ x: 640.5, y: 416.8, scale: 0.979 }),
    wipingCloth.at({ x: 199.2, y: 403.4, scale: 0.961 }),
    sprayBottleOnTable.at({ x: 132.4, y: 371.4, scale: 0.961 }),
    napkinBoxOnTable.at({ x: 362.8, y: 365.2, scale: 1.109 }),
    cookies,
    smallFlatShadow.at({ x: 272.8, y: 390.1, scale: [1.461, 2.886] }),
    picture('food/cookie-plate-at-feast').at({ x: 210.4, y: 365.3, scale: 0.428 }),
    gardenTable.at({ x: 260.2, y: 450.1, scale: 1.21, mirrored: true }),

    floorShadow.at({ x: 145.5, y: 376.4, scale: [0.529, 0.889], mirrored: true }),
    pemmaDrinking.at({ x: 159.2, y: 289.4, scale: 0.596, mirrored: true, reg: [-0.7, 0.3] }),
    momAtFeast.at({ x: 362.2, y: 301, scale: 1.153, reg: [0.4, 0.4] }),
    floorShadow.at({ x: 365.9, y: 365, scale: [0.928, 1.977], skew: [-8.8, 0] }),
    floorShadow.at({ x: 376.2, y: 476, scale: [0.912, 1.452] }),
    picture('garden/garden-chair-at-feast').at({ x: 73.2, y: 259, scale: 0.428 }),
    momGardenChair.at({ x: 395, y: 378.2, scale: 1.057, turn: -3.2 }),
    singingBird.at({ x: 489, y: 385, scale: 1.182, mirrored: true }),
    floorShadow.at({ x: 485, y: 413, scale: [0.4, 0.6] }),

    picture('screens/win-title').at({ x: 474.6, y: 77.7, scale: 0.616 }),
    picture('screens/win-background'),
  ],
});
