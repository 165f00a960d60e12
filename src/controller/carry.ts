/** What follows the pointer: the thing that is being carried or, on a desktop, a big hand if there is none. */
import type { Carrying } from '../game/level.ts';
import { page } from '../game/page.ts';
import { pemma, people } from '../game/people.ts';
import { find, hidden, setParts } from '../game/scene.ts';
import { recordDrop } from '../game/set-down.ts';
import { playSound, stopSounds } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import type { Touch } from '../stage/clip.ts';
import type { Point } from '../stage/movable.ts';

/** Off stage, where things wait that are not being carried. */
const parked = -300;

/**
 * How the carried thing swings from the finger: its `x` a tick ago, how far it is turned and how fast it turns, and its rotation
 * at rest.
 */
let hanging = { x: 0, turn: 0, speed: 0, atRest: 0 };

export function attachDragObject(move: Carrying, touched: string, { x, y }: Point): void {
  const proxy = find(move.as);
  state.dragObject = proxy;
  state.targetObject = find(touched);
  proxy.mouseEnabled = false;
  proxy.x = x;
  proxy.y = y;
  hanging = { x, turn: 0, speed: 0, atRest: proxy.rotation };
  hideBigHand();
  page.hideMouse();
  playSound('clickSound');

  setParts(move.leaving ?? { [touched]: hidden });
  actProp(move);
}

/** If Pemma or Mom herself is carried, her bubble closes. The hand points at where to put things down, or disappears. */
function actProp(move: Carrying): void {
  for (const who of people) {
    if (who.isCarried) who.bubble.goToAndStop(0);
  }
  // While Mom is carried, Pemma goes on fretting
  if (pemma.isCarried) stopSounds('sobbingSND', 'watchSND', 'tensedSND');
  setParts({ hand: move.handThen ?? 0 });
}

export function removeDragObject(): void {
  if (!state.dragObject) return;
  state.dragObject.rotation = hanging.atRest;
  recordDrop(state.dragObject);
  state.dragObject.x = parked;
  state.dragObject = null;
  page.showMouse();
  state.showHand = true;
}

/** Every tick: it lags behind the finger, swings past it and comes to rest. */
export function swing(): void {
  const { dragObject } = state;
  if (!dragObject) return;
  const pulled = Math.max(-12, Math.min(12, dragObject.x - hanging.x));
  hanging.x = dragObject.x;
  hanging.speed = 0.84 * hanging.speed + 0.14 * (pulled - hanging.turn);
  hanging.turn += hanging.speed;
  // Mirror images turn the other way round
  const [a, b, c, d] = dragObject.ownMatrix as unknown as [number, number, number, number];
  const turn = hanging.turn * Math.sign(a * d - b * c);
  // In tenths of a degree: otherwise it would be repainted for minutes while it swings less than anybody can see
  dragObject.rotation = hanging.atRest + Math.round(10 * turn) / 10;
}

export function onMouseMove({ x, y, byFinger }: Touch): void {
  if (!state.currentStep) return;
  if (state.dragObject) Object.assign(state.dragObject, { x, y });
  else if (!byFinger) attachHand({ x, y });
}

/** On a desktop the big hand replaces the mouse pointer. */
function attachHand({ x, y }: Point): void {
  if (!state.showHand || state.isMobile) return;
  Object.assign(find('bigHand'), { x, y, visible: true });
  page.hideMouse();
}

/** It stays hidden until something is put down or a pause is over. */
export function hideBigHand(): void {
  state.showHand = false;
  setParts({ bigHand: hidden });
}
