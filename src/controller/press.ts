/** How every button of the screens answers a finger. */
import { playSound } from '../game/sounds.ts';
import { ease, tween, type Clip } from '../stage/index.ts';

/** The button clicks, gives way and springs back; only then is `then` called. */
export function press(button: Clip, then?: () => void): void {
  playSound('clickSound');
  pressSilently(button, then);
}

export function pressSilently(button: Clip, then: () => void = () => {}): void {
  tween(button).to({ scaleX: 0.9, scaleY: 0.9 }, 100).to({ scaleX: 1, scaleY: 1 }, 100, ease.backOut).call(then);
}
