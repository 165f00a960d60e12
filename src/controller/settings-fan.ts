/** The settings button: three more buttons wait behind it and rise out of it when it is pressed. */
import { state } from '../game/state.ts';
import { ease, tween, type Clip } from '../stage/index.ts';

/** How far each rises. They overlap a little, like the sticks of a fan. */
const heights = { BtnCredit: 79.02, BtnInstruction: 162.43, BtnSound: 241.45 };

export const fanButtons = Object.keys(heights) as (keyof typeof heights)[];

let moves: { stop(): void }[] = [];

export function spreadFan(screen: Clip, isOpen: boolean): void {
  state.setting_open = isOpen;
  // Whoever opens it while it still closes must not see it vanish
  for (const move of moves) move.stop();
  const { y } = screen.child('BtnSetting')!;
  moves = fanButtons.map((name) => {
    const button = screen.child(name)!;
    button.visible = true;
    if (isOpen) return tween(button).to({ y: y - heights[name] }, 300, ease.sineOut);
    return tween(button)
      .to({ y }, 300, ease.backIn)
      .call(() => (button.visible = false));
  });
}
