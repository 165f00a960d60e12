/**
 * The stage: 800 by 480 pixels on which one clip plays. It lets the game's time pass, draws, and hands every touch to what
 * lies under it. It needs no page: a test ticks it and presses on it by hand.
 */
import type { Context } from './canvas.ts';
import { nextTick, type Clip, type Touch, type TouchType } from './clip.ts';
import { draw } from './draw.ts';
import { topmost, type Hit } from './hit.ts';
import { passTime } from './time.ts';

export class Stage {
  /** Device pixels per pixel of the game. */
  scaleX = 1;
  scaleY = 1;
  /** Where the pointer was last. */
  pointer = { x: 0, y: 0 };
  private pressed: Hit | null = null;
  private hovered: Clip | null = null;
  private hasMoved = false;

  constructor(readonly root: Clip) {}

  tick(): void {
    nextTick();
    this.root.tick();
    passTime();
  }

  draw(context: Context): void {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    draw(this.root, context, this.scaleX, this.scaleY);
  }

  /** A finger or a mouse button goes down. */
  press(x: number, y: number): void {
    this.move(x, y);
    this.pressed = topmost(this.root, x, y);
    if (!this.pressed) return;
    showAs(this.pressed.clip, 2);
    this.tell('press', this.pressed, x, y);
  }

  release(x: number, y: number): void {
    const { pressed } = this;
    this.pressed = null;
    this.pointer = { x, y };
    if (!pressed) return;
    this.tell('release', pressed, x, y);
    const under = topmost(this.root, x, y);
    showAs(pressed.clip, under?.clip === pressed.clip ? 1 : 0);
    if (under?.clip === pressed.clip) this.tell('click', pressed, x, y);
  }

  /** The root hears every move, whatever lies under the pointer. */
  move(x: number, y: number): void {
    this.pointer = { x, y };
    this.hasMoved = true;
    this.root.tell('move', { type: 'move', target: this.root, name: undefined, x, y });
  }

  /** Looks what the mouse is over; clips that care are told. */
  hover(): void {
    if (!this.hasMoved) return;
    this.hasMoved = false;
    const { x, y } = this.pointer;
    const under = topmost(this.root, x, y);
    if (under?.clip === this.hovered) return;
    if (this.hovered) {
      showAs(this.hovered, 0);
      this.tell('out', { clip: this.hovered, whole: true }, x, y);
    }
    this.hovered = under?.clip ?? null;
    if (!under) return;
    showAs(under.clip, 1);
    this.tell('over', under, x, y);
  }

  private tell(type: TouchType, { clip, whole }: Hit, x: number, y: number): void {
    const touch: Touch = { type, target: clip, name: whole ? clip.name : undefined, x, y };
    for (let heard: Clip | null = clip; heard; heard = heard.parent) heard.tell(type, touch);
  }
}

/** Buttons show how the pointer stands to them. */
function showAs(clip: Clip, frame: number): void {
  if (clip.isButton) clip.goToAndStop(frame);
}
