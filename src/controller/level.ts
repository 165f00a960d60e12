/** A level from its first tick to the last laugh. */
import { countDown, later } from '../game/later.ts';
import { movesOf, type Level } from '../game/level.ts';
import { resetMemory } from '../game/memory.ts';
import { page } from '../game/page.ts';
import { mom, pemma } from '../game/people.ts';
import { answers, registerAnswers } from '../game/reports.ts';
import { each, hidden, setParts } from '../game/scene.ts';
import { stopSounds } from '../game/sounds.ts';
import { initialLevelState, state } from '../game/state.ts';
import { expose } from '../game/tidora.ts';
import { allBtnName, toogleFullScreenBtn } from '../links/buttons.ts';
import { Clip, type ClipSymbol } from '../stage/index.ts';
import { hideBigHand, removeDragObject, swing } from './carry.ts';
import { pointHandFor, showHints } from './hints.ts';
import { onMouseClick, onMouseDown } from './input.ts';
import { onlookers } from './onlookers.ts';
import { babyReaction, CatReaction, MomReaction } from './waiting.ts';

/** Puts a level on stage. `onWon` is called when everybody has laughed. */
export function createStep(scene: ClipSymbol, level: Level, onWon: () => void): void {
  const step = new Clip(scene);
  state.root!.add(step);
  resetMemory();
  // showLevelup leaves levelupDone set, and isRunning would then block presses and ticks, so a
  // replay or the next level has to clear it here.
  Object.assign(state, initialLevelState(), { levelupDone: false, Paused: false, currentStep: step, currentScreen: step });
  allBtnName();
  toogleFullScreenBtn();

  const moves = movesOf(level);
  const shared = { actHintH: () => pointHandFor(pemma, moves), actHintM: () => pointHandFor(mom, moves) };
  const families = level.moves.filter((entry) => 'family' in entry);
  registerAnswers([shared, level.answers, ...[...families, ...moves].map(({ answers }) => answers)]);
  expose(answers);
  update_1(step);
  setParts(each(level.hiddenAtStart.flat(), hidden));
  level.setInitState();
  later(30, () => level.decideFirstAction());
  const lookAbout = onlookers(step, level, moves);

  step.on('press', (press) => {
    if (isRunning()) onMouseDown(moves, press);
  });
  // Clicks are not held back by isRunning, so link buttons answer even in a pause or after the
  // end.
  step.on('click', onMouseClick);
  step.on('tick', () => {
    if (!isRunning()) return;
    update(level, onWon);
    lookAbout();
    swing();
  });
}

/** Bubbles, pointing hands, carried things and hit areas let every touch pass to what lies under them. */
function update_1(step: Clip): void {
  // Only the start of a name counts, and a D must be followed by a small letter. onMouseDown can
  // still find these parts, as isPressMeantFor tests a part with mouseEnabled off by its area.
  for (const name of step.timeline.slots.keys())
    if (/^(hint|hit|hand|bigHand|D[a-z])/.test(name)) step.child(name)!.mouseEnabled = false;
}

/**
 * Without a currentStep, onMouseMove does nothing; a second call changes nothing.
 */
export function removeStep(): void {
  if (state.currentStep) state.root!.remove(state.currentStep);
  state.currentStep = null;
}

/** Not after the end, not in a pause, and not while the phone is held upright. */
const isRunning = (): boolean => !state.endGame && !state.levelupDone && !state.Paused && !state.lockGame;

function update(level: Level, onWon: () => void): void {
  // The count grows only while isHappy is set. Starting from 0, 79 happy ticks go on as usual, and
  // the 80th ends the level before anything else is updated.
  if (state.isHappy && ++state.happyCnt >= 80) return end(onWon);
  countDown();
  babyReaction(level);
  MomReaction(level);
  CatReaction(level);
  showHints(level);
}

function end(onWon: () => void): void {
  stopSounds('laughSND', 'momLaughSND');
  if (state.dragObject) {
    removeDragObject();
    // Picking a thing up usually hides it at its old place, so it has to reappear there once the
    // carried copy is parked.
    state.targetObject!.visible = true;
  }
  state.endGame = true;
  // Has to follow removeDragObject, which sets showHand again: otherwise the next mouse move on a
  // desktop would bring the big hand back.
  hideBigHand();
  page.showMouse();
  onWon();
}
