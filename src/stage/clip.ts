/**
 * A clip on the display: one showing of a symbol. It holds only what changes: its frame, its flags, and what code has
 * moved by hand. What its timeline shows comes from the symbol.
 *
 * - Each tick a clip that is not stopped moves one frame on and runs that frame's script. A new clip runs the script of
 *   frame 0 on its first tick.
 * - A go-to runs the script of the entered frame before it returns, and clips that this frame brings on start there and
 *   then, so that the caller may set them right afterwards. Going to the frame that already shows changes nothing.
 * - A clip that its parent brings back after an absence starts again. Whether it was absent is judged on the parent's own
 *   timeline alone.
 * - A hidden clip plays on. An absent one stands still.
 */
import type { Bearing } from './bearing.ts';
import { Movable } from './movable.ts';
import { restPose, type Pose } from './pose.ts';
import { lookAlone, type ClipSymbol } from './symbol.ts';
import { aloneOnce, type Timeline, type Track } from './timeline.ts';

/** A press, a click or the like, as it reaches a clip and then all clips around it. */
export interface Touch {
  readonly type: TouchType;
  /** The clip that was touched. */
  readonly target: Clip;
  /** What is seen there, if an area that only the finger feels lies over it. */
  readonly seen: Clip;
  /** What the touched clip is called; none where the finger lay on something inside it that bears no name. */
  readonly name: string | undefined;
  /** Where, in the stage's own 800 by 480 pixels. */
  readonly x: number;
  readonly y: number;
  /** A finger rather than a mouse. */
  readonly byFinger?: boolean;
}
export type TouchType = 'press' | 'click' | 'move' | 'over';

/** The ticks so far: a clip that was sent somewhere during a tick moves on only with the next. */
export let now = 0;
/** How often code has sent a clip on or taken one away: after that, a tick looks whether it still has ground to stand on. */
let upheavals = 0;

type Child<N extends string> = string extends N ? Clip | undefined : Clip;

export class Clip<N extends string = string> extends Movable {
  parent: Clip | null = null;
  /** What a press on this clip reports; rules give it. */
  name: string | undefined;
  frame = 0;
  playing = true;
  /** How often it has started over since it came on. */
  rounds = 0;
  /** Not drawn and not touched, but it plays on. */
  visible = true;
  mouseEnabled = true;
  /** If false, the clip is touched as a whole. */
  mouseChildren = true;
  /** Of whom it shows, if that is somebody who looks about and on whom things hang. */
  bearing: Bearing | null = null;
  /** The clips that it has shown or that somebody has asked for, in the places of their tracks. */
  readonly children: (Clip | undefined)[] = [];
  /** Clips that code has laid on top. */
  readonly added: Clip[] = [];
  readonly timeline: Timeline;

  private track: Track | null = null;
  private begun = false;
  /** The frame whose parts are on show, -1 for none yet. */
  private settled = -1;
  private enteredAt = -1;
  private wasRemoved = false;
  private listeners: Partial<Record<TouchType | 'tick', ((touch: Touch) => void)[]>> | null = null;

  constructor(readonly symbol: ClipSymbol<N>) {
    super();
    this.timeline = symbol.timeline;
  }

  /** The same for every clip of the symbol, wherever it stands and whatever it shows. */
  get nominalBounds(): ClipSymbol['nominalBounds'] {
    return this.symbol.nominalBounds;
  }

  /**
   * A copy in the same place, on the same frame, that plays on if this one does. Nobody has laid it anywhere yet; what belongs to
   * the place of this one, such as a shadow, it leaves behind.
   */
  mc_symbol_clone(): Clip<N> {
    const copy = new Clip(this.symbol);
    const { name, visible, mouseEnabled, mouseChildren } = this;
    Object.assign(copy, { name, visible, mouseEnabled, mouseChildren });
    copy.standLike(this);
    copy.goToAndStop(this.frame);
    const isLed = this.track !== null && this.track.leadAt(this.parent!.frame) >= 0;
    copy.playing = this.playing && !isLed;
    return copy;
  }

  // Children

  /** The part of that name. It exists from the start, also if its frame has never come. */
  child<M extends N>(name: M): Child<M> {
    const slot = this.timeline.slots.get(name);
    return (slot === undefined ? undefined : this.childAt(slot)) as Child<M>;
  }

  add(clip: Clip): void {
    clip.parent?.remove(clip);
    clip.parent = this as unknown as Clip;
    clip.wasRemoved = false;
    this.added.push(clip);
  }

  remove(clip: Clip): void {
    const at = this.added.indexOf(clip);
    if (at < 0) return;
    this.added.splice(at, 1);
    clip.parent = null;
    clip.wasRemoved = true;
    upheavals++;
  }

  private childAt(slot: number): Clip {
    let child = this.children[slot];
    if (!child) {
      const track = this.timeline.tracks[slot]!;
      child = new Clip(track.clip ?? lookAlone(track.picture ?? track.drawing!));
      child.parent = this as unknown as Clip;
      child.track = track;
      if (track.isButton) child.playing = child.mouseChildren = false;
      this.children[slot] = child;
    }
    return child;
  }

  /** Its frame shows how the pointer stands to it. */
  get isButton(): boolean {
    return this.track?.isButton ?? false;
  }

  // Playing

  play(): void {
    this.playing = true;
  }

  stop(): void {
    this.playing = false;
  }

  goToAndPlay(to: number | string): void {
    this.playing = true;
    this.goTo(to);
  }

  goToAndStop(to: number | string): void {
    this.playing = false;
    this.goTo(to);
  }

  /** The label of the frame, or of the nearest frame before it that has one. */
  get label(): string | undefined {
    return this.timeline.labelAt[this.frame];
  }

  private goTo(to: number | string): void {
    const told = typeof to === 'string' ? this.timeline.labels.get(to) : to;
    if (told === undefined || this.timeline.frames === 0) return;
    const frame = told % this.timeline.frames;
    if (this.begun && frame === this.frame) return;
    const before = ++upheavals;
    this.enter(frame);
    if (!this.isGone(before)) this.wakeChildren();
  }

  /** One tick of the game's time. Its last frame is followed by the first or, unless it loops, by none. */
  tick(loops = true): void {
    const before = upheavals;
    const next = this.frame + 1 < this.timeline.frames ? this.frame + 1 : loops ? 0 : this.frame;
    if (!this.begun) this.enter(0);
    else if (this.playing && this.enteredAt !== now && this.frame !== next) {
      if (next === 0) this.rounds++;
      this.enter(next);
    }
    if (this.isGone(before)) return;
    this.tickChildren();
    if (this.listeners?.tick && this.isOnShow) this.hear('tick');
  }

  private enter(frame: number): void {
    this.begun = true;
    this.enteredAt = now;
    this.frame = frame;
    this.settle();
    this.timeline.scripts[frame]?.(this as unknown as Clip);
  }

  /** Makes those start again that were not on show a frame ago. */
  private settle(): void {
    const { alive, tracks } = this.timeline;
    if (this.settled < 0) this.settled = this.frame;
    for (let i = 0; i < alive.length; i++) {
      const slot = alive[i]!;
      const track = tracks[slot]!;
      if (!track.isOn(this.frame) || track.isOn(this.settled)) continue;
      const child = this.childAt(slot);
      child.begun = false;
      child.frame = child.rounds = 0;
      child.playing = !track.isButton;
    }
    this.settled = this.frame;
  }

  private tickChildren(): void {
    const { alive, tracks } = this.timeline;
    for (let i = 0; i < alive.length; i++) {
      const slot = alive[i]!;
      const track = tracks[slot]!;
      if (!track.isOn(this.frame)) continue;
      const before = upheavals;
      const child = this.childAt(slot);
      const led = track.leadAt(this.frame);
      if (led < 0) child.tick(led !== aloneOnce);
      else {
        child.follow(led);
        child.tickChildren();
      }
      if (this.isGone(before)) return;
    }
    for (let i = 0; i < this.added.length; i++) {
      const clip = this.added[i]!;
      const before = upheavals;
      clip.tick();
      if (this.isGone(before)) return;
      if (this.added[i] !== clip) i--;
    }
  }

  /** Starts the clips that the entered frame has brought on. */
  private wakeChildren(): void {
    const { alive, tracks } = this.timeline;
    for (let i = 0; i < alive.length; i++) {
      const slot = alive[i]!;
      const track = tracks[slot]!;
      if (!track.isOn(this.frame)) continue;
      const child = this.childAt(slot);
      const led = track.leadAt(this.frame);
      const before = upheavals;
      if (led >= 0) child.follow(led);
      else if (child.begun) continue;
      else child.enter(0);
      if (!child.isGone(before)) child.wakeChildren();
    }
  }

  /** Shows the frame that the parent dictates, without its script. */
  private follow(frame: number): void {
    this.begun = true;
    this.enteredAt = now;
    this.frame = frame;
    if (this.settled !== frame) this.settle();
  }

  /** Whether a script that has run since then took the clip off the display. */
  private isGone(since: number): boolean {
    return upheavals !== since && !this.isOnShow;
  }

  /** Whether the clip and all around it are on the display (hidden or not). */
  get isOnShow(): boolean {
    if (!this.parent) return !this.wasRemoved;
    return (!this.track || this.track.isOn(this.parent.frame)) && this.parent.isOnShow;
  }

  /** Whether the clip and all around it are on the display and not hidden. */
  get isSeen(): boolean {
    return this.isOnShow && this.visible && (this.parent?.isSeen ?? true);
  }

  protected get toldPose(): Pose {
    return this.track?.poseAt(this.parent!.frame) ?? restPose();
  }

  // Touches

  on(type: TouchType | 'tick', listener: (touch: Touch) => void): void {
    ((this.listeners ??= {})[type] ??= []).push(listener);
  }

  /** From now on nobody hears of it. */
  off(type: TouchType | 'tick'): void {
    delete this.listeners?.[type];
  }

  hear(type: TouchType | 'tick', touch?: Touch): void {
    const heard = this.listeners?.[type];
    if (heard) for (const listener of heard) listener(touch!);
  }
}

export function nextTick(): void {
  now++;
}
