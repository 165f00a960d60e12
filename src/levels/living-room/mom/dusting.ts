/** Mom dusts the television, until Pemma sits on the sofa and has something to show her. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { fadeIn } from '../../../game/put-back.ts';
import { featherDuster } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { find, setParts } from '../words.ts';

const up: Pose = { head: 2, lean: 2.5, tall: 1.012, near: { wrist: [56, 2], turn: 30 } };
/** She follows the feathers down from her knees. */
const down: Pose = { head: 10, lean: 6.5, tall: 0.965, near: { wrist: [70, 36], turn: 68 } };

/** The duster is back on its peg, on the other side of her head. If Mom has been picked up meanwhile, it hangs there already. */
function hangDusterUp(): void {
  if (!find('mom3').visible) return;
  setParts({ duster: 0 });
  fadeIn(find('duster'));
}

export const momDustsTelevision = symbol('Mom_tvcline', {
  frames: 68,
  labels: { startAnim: 8 },
  layers: standing({
    eyes: eyesDown,
    poses: { 0: {}, 8: up, 15: down, 22: up, 30: down, 38: up, 46: down, 53: up, 60: up, 67: {} },
    held: featherDuster
      .at({ x: 67, y: 16, turn: -130 })
      .to(8, { x: 87, y: -14 })
      .stayUntil(53)
      .to(60, { alpha: 0 })
      .onFrames(0, 59),
  }),
  scripts: {
    53(clip) {
      if (!find('baby7').visible) clip.goToAndPlay('startAnim');
    },
    60: hangDusterUp,
    67(clip) {
      clip.stop();
      setParts({ mom3: 'normal' });
    },
  },
});
