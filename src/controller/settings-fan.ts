/** The settings button: three more buttons wait behind it and rise out of it when it is pressed. */
import { state } from '../game/state.ts';
import { ease, tween, type Clip } from '../stage/index.ts';

/** How far each rises, in heights of the settings button. They overlap a little, like the sticks of a fan. */
const rises = { BtnCredit: 0.9, BtnInstruction: 1.85, BtnSound: 2.75 };

export const fanButtons = Object.keys(rises) as (keyof typeof rises)[];

let moves: { stop(): void }[] = [];

export function spreadFan(screen: Clip, isOpen: boolean): void {
  state.setting_open = isOpen;
  // If it is opened while it is still closing, the buttons must not disappear at the end
  for (const move of moves) move.stop();
  const { y, nominalBounds } = screen.child('BtnSetting')!;
  moves = fanButtons.map((name) => {
    const button = screen.child(name)!;
    button.visible = true;
    if (isOpen) return tween(button).to({ y: y - rises[name] * nominalBounds!.height }, 300, ease.sineOut);
    return tween(button)
      .to({ y }, 300, ease.backIn)
      .call(() => (button.visible = false));
  });
}
