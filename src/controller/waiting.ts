/** While nothing happens, those who wait grow restless. */
import type { Level, PlaceFlag, Places } from '../game/level.ts';
import { mom, pemma } from '../game/people.ts';
import { thing } from '../game/scene.ts';
import { handles, hush, playSound } from '../game/sounds.ts';
import { state, type Side } from '../game/state.ts';

export function babyReaction({ places }: Level): void {
  if (!pemma.isCarried) wait('H', 150, places.H);
}

export function MomReaction({ places }: Level): void {
  if (!mom.isCarried) wait('M', 150, places.M);
}

export function CatReaction({ places }: Level): void {
  if (places.C) wait('C', 120, places.C);
}

type Waiter = Side | 'C';

/** After so many ticks, one mood gives way to the next. */
function wait(who: Waiter, patience: number, places: Places): void {
  if (state[`responseTime${who}`] >= patience) {
    state[`responseTime${who}`] = 0;
    changeMood(who, places);
  }
  state[`responseTime${who}`]++;
}

function changeMood(who: Waiter, places: Places): void {
  const place = (Object.keys(places) as PlaceFlag[]).find((flag) => state[flag]);
  if (!place) return;
  const [figure, ladder] = places[place]!;
  const clip = thing(figure);
  const [whileWishing, content] = ladder[clip.label ?? ''] ?? [];
  const next = state[`isWaiting${who}`] ? content : whileWishing;
  if (!next) return;
  clip.goToAndStop(next);
  // Entering a mood has stopped the sounds of all others
  if (who === 'H') sounds[next.split('_')[0] as keyof typeof sounds]();
}

const sounds = {
  normal: () => hush('watchSND'),
  watch: () => (handles.watchSND = playSound('watchSound')),
  tense: () => (handles.tensedSND = playSound('tensedSound')),
  sob: () => (handles.sobbingSND = playSound('sobbingSound', -1)),
};
