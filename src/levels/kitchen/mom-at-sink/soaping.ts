/** Mom pours soap on the sponge that lies by the sink. The bottle is clear, and the soap in it runs to the pump. */
import { picture } from '../../../art/words.ts';
import { fading } from '../../../cast/carried.ts';
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { filled, sequence, show, symbol, within } from '../../../stage/index.ts';
import { soapDrop, soapSurface } from '../cutouts.ts';
import { holding, piece } from './waiting.ts';
import { done } from '../reports.ts';
import { setParts } from '../words.ts';

const clearBottle = symbol('liqf', {
  layers: [
    picture('cleaning/soap-bottle-pump').at({ x: -9.5, y: -30, scale: [0.126, 0.122] }),
    picture('cleaning/soap-bottle-clear-body').at({ x: -12.7, y: -13, scale: [0.236, 0.25] }),
  ],
});

const inside =
  'M11.9 5.9C11 -2.6 8.4 -9.6 8.4 -9.6C8.1 -11.1 4.5 -12.3 0 -12.3C-4.4 -12.3 -8 -11.1 -8.3 -9.6C-8.3 -9.6 -11 -2.6 -11.9 5.9' +
  'C-12.8 14.3 -13.3 19.5 -11.2 21.6C-9.8 23 -3.9 23.8 0 23.8C3.9 23.8 9.8 23 11.2 21.6C13.3 19.5 12.9 14.3 11.9 5.9Z';

/** The bottle tips over by this many degrees, and its soap is turned back by as many. */
const tipped = 105;
const middle = { x: 0, y: 5.5 };

/** As the bottle tips, frame by frame, its soap stays level. */
const pouringBottle = symbol('Grilcopy', {
  frames: 10,
  layers: [
    clearBottle.at({}),
    within(inside, [
      soapSurface.at({ ...middle, scale: [1.3, 0.7] }).to(9, { turn: -tipped }),
      show(filled('M-40 0H40V40H-40Z', '#22C9B8')).at(middle).to(9, { turn: -tipped }),
    ]),
  ],
});

const taking: SinkPose = { ...holding, near: { wrist: [62, 20], hand: 'holding', turn: 22 } };
const upright: SinkPose = { ...holding, near: { ...taking.near!, wrist: [70, 2] } };
const pouring: SinkPose = {
  head: 9,
  lean: 1,
  tall: 0.985,
  near: { wrist: [121, 5], hand: 'holding', turn: 127 },
  far: { ...holding.far!, wrist: [88, 28] },
};
/** She bends to watch the soap run down. */
const watching: SinkPose = { ...pouring, head: 13, lean: 2, tall: 0.97 };

const bottle = sequence({
  0: pouringBottle.atFrame(0),
  5: pouringBottle.inStepOnce(0),
  14: pouringBottle.inStepOnce(9),
  48: pouringBottle.atFrame(0),
})
  .at({ x: 72, y: 6, scale: 1.077 })
  .onFrames(0, 48);

/** From the pump down to the sponge. */
const stream = soapDrop
  .at({ x: 161, y: 32, scale: [1, 0.4] })
  .stayUntil(15)
  .to(24, { scale: [1.7, 3.14] })
  .to(34, { scale: [1.7, 3.46] })
  .to(41, { x: 165, y: 65, scale: [0.44, 0.5] })
  .onFrames(15, 41);

const puddle = show(filled('M-10 0A10 4 0 1 0 10 0A10 4 0 1 0 -10 0Z', '#4FE8D8'))
  .at({ x: 167, y: 70, scale: 0.3 })
  .stayUntil(34)
  .to(41, { scale: 0.85 })
  .onFrames(34, 41);

export const momPouringSoap = symbol('Momsideliquid', {
  frames: 50,
  layers: atSink(
    { poses: { 0: taking, 4: upright, 14: pouring, 17: pouring, 34: watching, 41: watching, 48: holding } },
    (mom) => [
      [mom.near.hand, mom.near.forearm],
      [stream, puddle, mom.near.carries(fading(bottle, 41, 48))],
      [mom.near.upperArm, mom.eyes, mom.head, mom.body],
      mom.far.carries(piece()),
      mom.far.all,
    ],
  ),
  scripts: {
    42: () => setParts({ scrub: 1 }),
    49: done('soapDone'),
  },
});
