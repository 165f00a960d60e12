/** Mom dusts the television, until Pemma sits on the sofa and has something to show her. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { featherDuster } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { find, now } from '../words.ts';

const ready: Pose = { head: 2, near: { wrist: [40, 40], turn: 37 } };
const up: Pose = { head: 6, lean: 4, near: { wrist: [60, 10], turn: 37 } };
const down: Pose = { head: 9, lean: 4, near: { wrist: [64, 30], turn: 62 } };

export const momDustsTelevision = symbol('Mom_tvcline', {
  frames: 68,
  labels: { startAnim: 8 },
  layers: standing({
    eyes: eyesDown,
    poses: { 0: ready, 8: up, 15: down, 22: up, 30: down, 38: up, 46: down, 53: up, 60: up, 67: {} },
    held: featherDuster.at({ x: 67, y: 16, turn: -130 }).on(0, 59),
  }),
  scripts: {
    53(clip) {
      if (!find('baby7').visible) clip.goToAndPlay('startAnim');
    },
    60: () => now({ duster: 0 }),
    67(clip) {
      clip.stop();
      now({ mom3: 'normal' });
    },
  },
});
