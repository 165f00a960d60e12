/** What a touch does: the right thing at the right time moves the level on, everything else is ignored. */
import type { Carrying, Move } from '../game/level.ts';
import { mom, pemma, people } from '../game/people.ts';
import { handOver } from '../game/hand-over.ts';
import { find, setParts } from '../game/scene.ts';
import { playSound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { allBtnLinks, isLinkButton } from '../links/buttons.ts';
import type { Point } from '../stage/movable.ts';
import { covers, type Clip, type Touch } from '../stage/index.ts';
import { attachDragObject, removeDragObject } from './carry.ts';
import { isWishShown, pointHandFor } from './hints.ts';

export function onMouseDown(moves: readonly Move[], press: Touch): void {
  if (isLinkButton(press.name)) return;
  const wanted = moves.filter(({ key }) => people.some(({ wish }) => wish === key));
  if (state.dragObject) {
    [checkBabyAct, checkMomAct, onBabyClick, onMomClick, onPlaceClick].some((drop) => drop(wanted, press));
    return;
  }
  for (const move of wanted) {
    if (!isWishShown(move) && !('early' in move)) continue;
    const touched = ['as' in move ? move.take : move.touch].flat().find((path) => isPressMeantFor(path, press));
    if (touched) return 'as' in move ? attachDragObject(move, touched, press) : fulfil(move, wanted);
  }
}

/** Puts down what is carried, if somebody wants it there. */
const putDown =
  (matches: (move: Carrying) => boolean) =>
  (wanted: readonly Move[], press: Touch): boolean => {
    const move = wanted.find(
      (move): move is Carrying =>
        'as' in move &&
        find(move.as) === state.dragObject &&
        matches(move) &&
        getHitPoint(move.to, press) &&
        (!move.early || isWishShown(move)),
    );
    if (!move) return false;
    handOver(move, () => {
      removeDragObject();
      fulfil(move, wanted);
    });
    return true;
  };

/**
 * Tried in this order: Pemma or Mom herself is brought to a place, Pemma or Mom is given something, a thing is put in its place.
 */
const checkBabyAct = putDown(({ as }) => as === pemma.names.carried);
const checkMomAct = putDown(({ as }) => as === mom.names.carried);
const onBabyClick = putDown(({ to }) => to.startsWith(pemma.names.figure));
const onMomClick = putDown(({ to }) => to.startsWith(mom.names.figure));
const onPlaceClick = putDown(() => true);

/**
 * Whether a touch is meant for this part. A touch means the topmost thing that can be seen there and, if that is touched as a
 * whole, the piece of it that lies there. Hit areas stand for the many small things below them, so any touch within one counts.
 * Invisible touch areas around other things are not in the way.
 */
export function isPressMeantFor(path: string, press: Touch): boolean {
  const clip = find(path);
  const mayBeMeant = !clip.mouseEnabled || (!press.target.mouseChildren && isWithin(clip, press.target));
  return isWithin(press.target, clip) || isWithin(press.visibleTarget, clip) || (mayBeMeant && getHitPoint(path, press));
}

const isWithin = (inner: Clip, outer: Clip): boolean =>
  inner === outer || (inner.parent !== null && isWithin(inner.parent, outer));

/** Whether the part covers this point, even if something else lies over it. */
export function getHitPoint(path: string, { x, y }: Point): boolean {
  const clip = find(path);
  const point = clip.fromStage(x, y);
  return clip.isSeen && covers(clip, point.x, point.y);
}

/** Levels react to presses; only the link buttons react to clicks. */
export function onMouseClick({ name = '' }: Touch): void {
  if (name === 'fullScreenBtn') playSound('clickSound');
  allBtnLinks(name);
}

function fulfil(move: Move, wanted: readonly Move[]): void {
  setParts({ hand: 0 });
  for (const who of people) {
    if (who.wish !== move.key) {
      // She still has a wish, so the hand points for her again
      if (who.bubble.label === 'canAct') pointHandFor(who, wanted);
    } else if (who.isWishing) {
      who.bubble.goToAndStop(0);
      who.stopsWishing();
    }
  }
  move.then();
}
