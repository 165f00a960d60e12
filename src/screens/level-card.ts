/** The card before a level, with one frame per level: its name and story on a panel, and the darkened room behind it. */
import { picture } from '../art/words.ts';
import { bedroomRoom } from '../levels/bedroom/scene.ts';
import { leavesUnderTree } from '../levels/garden/leaves.ts';
import { swing } from '../levels/garden/pemma/swing.ts';
import { leavesOverheadPlace, leavesPlace, swingPlace } from '../levels/garden/places.ts';
import { ballGame } from '../levels/garden/scene.ts';
import { kitchenRoom } from '../levels/kitchen/scene.ts';
import { spongeInHand } from '../levels/kitchen/sink-things.ts';
import { furniture as livingRoomFurniture } from '../levels/living-room/scene.ts';
import { linkButtons } from '../links/button-clips.ts';
import { leavesOverhead, toyTortoise } from '../props/cutouts.ts';
import { box, filled, frames, show, symbol } from '../stage/index.ts';
import { button } from './buttons.ts';
import { cardHeadings, cardStories } from './card-texts.ts';
import { pinkCushion } from './cutouts.ts';

const startButton = button('Symbol106copygdb', 'buttons/start-level-button', { x: -45.5, y: -43.8, scale: [0.408, 0.41] });

/**
 * Jar and shadow share one clip, so the kitchen frame can place and scale both with a single `at`.
 */
const noodleJar = symbol('vxcfvbzcvcb', {
  layers: [
    picture('kitchen/noodle-jar').at({ x: -12.8, y: -26.3, scale: [0.187, 0.19] }),
    picture('shadows/noodle-jar-shadow').at({ x: -19.5, y: 14.1, scale: [0.31, 0.305] }),
  ],
});

const twoCushions = symbol('pillow01', {
  layers: [
    picture('living-room/sofa-cushion-yellow').at({ x: -43.1, y: -35.6, scale: 0.199 }),
    picture('living-room/sofa-cushion-green').at({ x: -36.5, y: -19.2, scale: 0.196 }),
  ],
});

/**
 * `ballGame` takes the bat as an argument, so the garden frame below gets this one, tilted by 6.2
 * degrees.
 */
const bat = symbol('bat', {
  layers: [picture('toys/baseball-bat').at({ x: -41.7, y: -27.3, scale: [0.171, 0.17], turn: 6.2 })],
});

/**
 * The keys are the card's frames: 0 kitchen, 1 bedroom, 2 living room, 3 garden. What a room
 * function returns is spread after the extras, so the noodle jar stands before the kitchen, and
 * the cushions before the sofa and the furniture. The same pink cushion clip is placed twice in
 * frame 2, at x 471.3 and 372.7.
 */
const rooms = frames<string>({
  0: [noodleJar.at({ x: 556.4, y: 105, scale: 1.058, reg: [0.1, 0.1] }), ...kitchenRoom(spongeInHand)],
  1: bedroomRoom('door1_1', 'door2_1', toyTortoise),
  2: [
    twoCushions.at({ x: 419.6, y: 210.7, scale: 0.818 }),
    pinkCushion.at({ x: 471.3, y: 213.4, scale: 0.818, reg: [0.1, 0.1] }),
    pinkCushion.at({ x: 372.7, y: 210.1, scale: 0.818 }),
    picture('living-room/blue-sofa-on-card').at({ x: 300.5, y: 187.8, scale: [0.372, 0.375] }),
    ...livingRoomFurniture(),
    picture('living-room/living-room-card-background'),
  ],
  3: [
    leavesOverhead.at(leavesOverheadPlace),
    leavesUnderTree.named('leaves1').at(leavesPlace),
    swing.named('swing').at(swingPlace),
    ...ballGame(bat),
    picture('garden/garden-background').at({ scale: [1.027, 1] }),
  ],
});

/**
 * The four frames match keys 0 to 3 of `rooms`; a further level needs a new key and a higher
 * count. The black box, 34.9% opaque, is listed after the panel and before the rooms, so it
 * darkens the room but not the texts or the button. It reaches from x -17.8 to 808.3 (-17.8 +
 * 826.1).
 */
export const levelCard = symbol('LevelInstruction', {
  frames: 4,
  layers: [
    linkButtons,
    startButton.named('BtnStart').at({ x: 742.8, y: 425.1, reg: [-0.1, -0.1] }),
    cardHeadings,
    cardStories,
    picture('screens/text-panel').at({ x: 109.3, y: 69.4, scale: 0.835 }),
    show(filled(box(-17.8, -9.9, 826.1, 506.1), 'rgba(0, 0, 0, 0.349)')),
    rooms,
  ],
});
