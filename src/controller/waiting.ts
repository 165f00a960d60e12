/** While nothing happens, those who wait grow restless. */
import type { Level, Waiting } from '../game/level.ts';
import { mom, pemma } from '../game/people.ts';
import { find } from '../game/scene.ts';
import { startEffect, stopSounds } from '../game/sounds.ts';
import { state, type Side } from '../game/state.ts';

export function babyReaction({ waiting }: Level): void {
  if (!pemma.isCarried) wait('H', 150, waiting.pemma);
}

export function MomReaction({ waiting }: Level): void {
  if (!mom.isCarried) wait('M', 150, waiting.mom);
}

export function CatReaction({ waiting }: Level): void {
  if (waiting.cat) wait('C', 120, waiting.cat);
}

/** After `patience` ticks, one mood gives way to the next. */
function wait(who: Side | 'C', patience: number, figures: Waiting): void {
  if (state[`responseTime${who}`] >= patience) {
    state[`responseTime${who}`] = 0;
    changeMood(who, figures);
  }
  state[`responseTime${who}`]++;
}

function changeMood(who: Side | 'C', figures: Waiting): void {
  for (const [name, transitions] of Object.entries(figures)) {
    const figure = find(name);
    const [whileWishing, content] = (figure.isSeen && transitions![figure.label ?? '']) || [];
    const next = state[`isWaiting${who}`] ? content : whileWishing;
    if (!next) continue;
    figure.goToAndStop(next);
    // Entering a mood has stopped the sounds of all others
    if (who === 'H') sounds[next.split('_')[0]!]?.();
    return;
  }
}

/** By the first word of the mood's label. */
const sounds: Readonly<Partial<Record<string, () => void>>> = {
  normal: () => stopSounds('watchSND'),
  watch: () => startEffect('watch'),
  tense: () => startEffect('tensed'),
  sob: () => startEffect('sobbing', -1),
};
