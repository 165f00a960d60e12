/** What a touch means: the right thing at the right time gets on, everything else is as if nothing had happened. */
import type { Carrying, Level, Move } from '../game/level.ts';
import { mom, pemma, people } from '../game/people.ts';
import { now, thing } from '../game/scene.ts';
import { playSound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { allBtnLinks, isLinkButton } from '../links/buttons.ts';
import { covers, type Clip, type Touch } from '../stage/index.ts';
import { attachDragObject, removeDragObject } from './carry.ts';
import { isShown } from './hints.ts';

export function onMouseDown(level: Level, press: Touch): void {
  if (isLinkButton(press.name)) return;
  if (state.dragObject) {
    [checkBabyAct, onBabyClick, checkMomAct, onMomClick, onPlaceClick].some((drop) => drop(level, press));
    return;
  }
  for (const move of wanted(level).filter(isShown)) {
    const touched = ['as' in move ? move.take : move.touch].flat().find((path) => isTouched(path, press));
    if (touched) return 'as' in move ? attachDragObject(move, touched, level, press) : fulfil(move);
  }
}

const wanted = ({ moves }: Level): Move[] => moves.filter(({ key }) => people.some(({ wish }) => wish === key));

/** Puts down what is carried, if somebody wants it there. */
const putDown =
  (isMeant: (move: Carrying) => boolean) =>
  (level: Level, press: Touch): boolean => {
    const move = wanted(level).find(
      (move) => 'as' in move && thing(move.as) === state.dragObject && isMeant(move) && getHitPoint(move.to, press),
    );
    if (!move) return false;
    removeDragObject();
    fulfil(move);
    return true;
  };

/** Pemma herself is brought to a place, or is given something; Mom likewise; or something is put in its place. */
const checkBabyAct = putDown(({ as }) => as === pemma.names.carried);
const onBabyClick = putDown(({ to }) => to.startsWith(pemma.names.figure));
const checkMomAct = putDown(({ as }) => as === mom.names.carried);
const onMomClick = putDown(({ to }) => to.startsWith(mom.names.figure));
const onPlaceClick = putDown(({ to }) => to.startsWith('hit'));

/** A finger means what it sees on top. Areas show nothing: they lie over the many small things that they stand for. */
function isTouched(path: string, press: Touch): boolean {
  const clip = thing(path);
  for (let touched: Clip | null = press.target; touched; touched = touched.parent) if (touched === clip) return true;
  return !clip.mouseEnabled && getHitPoint(path, press);
}

/** Whether something can be put down here. What lies over the place does not matter. */
function getHitPoint(path: string, { x, y }: Touch): boolean {
  const clip = thing(path);
  const point = clip.toOwn(x, y);
  return clip.visible && covers(clip, point.x, point.y);
}

/** On a level, only the link buttons care for clicks. */
export function onMouseClick({ name = '' }: Touch): void {
  if (name === 'fullScreenBtn') playSound('clickSound');
  allBtnLinks(name);
}

function fulfil(move: Move): void {
  now({ hand: 0 });
  for (const who of people) {
    if (who.wish !== move.key || !who.isWishing) continue;
    who.bubble.goToAndStop(0);
    who.rests();
  }
  move.then();
}
