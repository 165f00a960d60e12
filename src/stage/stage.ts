/**
 * The stage: 800 by 480 pixels on which one clip plays. It advances the game's time, draws, and passes every touch to the clip
 * under it. It needs no page: a test ticks it and presses on it by hand.
 */
import type { Context } from './canvas.ts';
import { nextTick, type Clip, type Touch, type TouchType } from './clip.ts';
import { topmost, type Hit } from './hit.ts';
import { Painter } from './painter.ts';
import { passTime } from './time.ts';

export class Stage {
  /** Device pixels per pixel of the game. */
  scaleX = 1;
  scaleY = 1;
  /** Where the pointer was last, and what lay under it. */
  private pointer = { x: 0, y: 0, byFinger: false };
  private hasMoved = false;
  private under: Hit | null = null;
  private pressed: Hit | null = null;
  private readonly painter = new Painter();

  constructor(readonly root: Clip) {}

  tick(): void {
    nextTick();
    this.root.tick();
    passTime();
  }

  /** Paints what has changed since the last time, or all of it. */
  draw(context: Context, whole = false): void {
    this.painter.paint(this.root, context, this.scaleX, this.scaleY, whole);
  }

  /** A finger or a mouse button goes down. What another finger still holds is let go. */
  press(x: number, y: number, byFinger = false): void {
    const before = this.pressed;
    this.pressed = null;
    this.showButton(before);
    this.move(x, y, byFinger);
    this.hover();
    this.pressed = this.under;
    if (!this.pressed) return;
    this.showButton(this.pressed);
    this.emit('press', this.pressed);
  }

  release(x: number, y: number): void {
    const { pressed } = this;
    this.pressed = null;
    this.pointer = { ...this.pointer, x, y };
    this.hasMoved = true;
    this.hover();
    if (!pressed) return;
    this.showButton(pressed);
    if (this.under?.clip === pressed.clip) this.emit('click', pressed);
  }

  /** The root hears every move, whatever lies under the pointer. */
  move(x: number, y: number, byFinger = false): void {
    this.pointer = { x, y, byFinger };
    this.hasMoved = true;
    this.root.emit('move', { type: 'move', target: this.root, visibleTarget: this.root, name: undefined, ...this.pointer });
  }

  /** Finds out what the pointer is over now, and notifies that clip if it is a new one. */
  hover(): void {
    if (!this.hasMoved) return;
    this.hasMoved = false;
    const before = this.under;
    this.under = topmost(this.root, this.pointer.x, this.pointer.y);
    if (this.under?.clip === before?.clip) return;
    this.showButton(before);
    this.showButton(this.under);
    if (this.under) this.emit('over', this.under);
  }

  /** The mouse is elsewhere, or the finger has been lifted. */
  leave(): void {
    const before = this.under;
    this.under = null;
    this.hasMoved = false;
    this.showButton(before);
  }

  /** A button shows whether the pointer is over it, and whether it is held down. */
  private showButton(hit: Hit | null): void {
    if (hit?.clip.isButton) hit.clip.goToAndStop(Number(hit.clip === this.under?.clip) + Number(hit.clip === this.pressed?.clip));
  }

  private emit(type: TouchType, hit: Hit): void {
    const touch = touchOf(this.root, type, hit, this.pointer);
    for (let clip: Clip | null = hit.clip; clip; clip = clip.parent) clip.emit(type, touch);
  }
}

function touchOf(root: Clip, type: TouchType, { clip, isDirect }: Hit, at: Pick<Touch, 'x' | 'y' | 'byFinger'>): Touch {
  const visibleTarget = (type === 'press' && topmost(root, at.x, at.y, 'is seen')?.clip) || clip;
  return { type, target: clip, visibleTarget, name: isDirect ? clip.name : undefined, ...at };
}

/** The touch that a press there would send, without sending it. */
export function pressAt(root: Clip, x: number, y: number): Touch | null {
  const hit = topmost(root, x, y);
  return hit && touchOf(root, 'press', hit, { x, y });
}
