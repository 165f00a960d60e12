/** The panel that drops over a finished level. The rules bring it in, name its buttons and open its lock. */
import { picture } from '../art/words.ts';
import { lookingDown } from '../cast/pemma/eyes.ts';
import { sitting } from '../cast/pemma/figure.ts';
import { stopAsOne } from '../game/scripts.ts';
import { wipingCloth } from '../props/cutouts.ts';
import { box, filled, group, show, symbol, within } from '../stage/index.ts';
import { button } from './buttons.ts';
import { levelUpHeading } from './level-up-heading.ts';

const homeButton = button('Symbol107', 'buttons/home-button', { x: -52.8, y: -50.9, scale: 0.465 });
const replayButton = button('Symbol108', 'buttons/replay-button', { x: -52.8, y: -50.9, scale: 0.465 });
const nextButton = button('Symbol88', 'buttons/green-arrow-button', { x: 52.9, y: 2.7, scale: 0.465, mirrored: true });

/** It covers a corner of the button for the next level. */
const lock = symbol('MC_Lock_Next', {
  frames: 2,
  labels: { lock: 0, unlock: 1 },
  layers: [picture('buttons/padlock-badge').at({ x: -21, y: -25.9, scale: 0.756 }).onFrames(0, 0)],
  scripts: { 0: stopAsOne, 1: stopAsOne },
});

/** Whatever she did in the level, here she dries a plate. */
const pemma = group({
  layers: sitting(
    {
      dress: 'apron',
      eyes: lookingDown,
      mouth: 'laughing',
      poses: { 0: { near: { wrist: [-16, 84] }, far: { wrist: [-76.9, 62.9], hand: 'softlyClosed' } } },
    },
    (parts) => [
      parts.head,
      parts.near.hand,
      wipingCloth.at({ x: -38, y: 82, scale: 0.85, turn: -24 }),
      parts.near.forearm,
      parts.near.upperArm,
      picture('kitchen/plate-wet').at({ x: -112, y: 20, scale: 0.82 }),
      parts.body,
      parts.far.all,
    ],
  ),
});

const panel = symbol('mc', {
  layers: [
    lock.named('lockMC').at({ x: 544, y: 297.4, scale: 0.752, reg: [0.6, 0.4] }),
    nextButton.named('BtnNext').at({ x: 513.1, y: 332.8, reg: [0.1, 53.8] }),
    replayButton.named('BtnReplay').at({ x: 398.6, y: 385.5 }),
    homeButton.named('BtnHome').at({ x: 285.6, y: 327.8 }),
    levelUpHeading,
    // Her bows reach over the round frame
    within('M-140 -130V0H-104A104 109 0 0 0 104 0H140V-130Z', [pemma.at({ x: 410.6, y: 254.6, scale: 0.739 })], {
      x: 403.8,
      y: 230.5,
    }),
    picture('screens/level-up-panel').at({ x: 226.2, y: 69, scale: 1.018 }),
  ],
});

/** Darkens the finished level, with a margin all round. */
const dimmer = symbol('Symbol32copy', {
  layers: [show(filled(box(-425.25, -252.05, 850.5, 504.1), '#000000')).at({ x: 393.3, y: 235.2 })],
});

export const levelUpPanel = symbol('LevelUp', {
  layers: [
    panel.named('mc').at({ y: -500 }),
    dimmer.named('alphaPatch').at({ x: 0.1, y: 0.2, scale: [1.02, 1.044], reg: [0.1, 0.2], alpha: 0 }),
  ],
});
