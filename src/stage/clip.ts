/**
 * A clip is one instance of a symbol on the display. It holds only what changes: its frame, its flags, and its place if code has
 * moved it. Its timeline comes from the symbol.
 *
 * - Each tick a clip that is not stopped moves one frame on and runs that frame's script. A new clip runs the script of
 *   frame 0 on its first tick.
 * - `goToAndPlay` and `goToAndStop` run the new frame's script before they return. Clips that appear in this frame start at once
 *   as well, so the caller can change them right afterwards. Going to the frame that already shows runs nothing.
 * - A clip starts over when its parent's timeline shows it again after a gap. Only that timeline counts, not whether the parent
 *   itself was away.
 * - A hidden clip (`visible` is false) keeps playing. One that its parent's timeline does not show stands still.
 */
import type { Bearing } from './bearing.ts';
import { Movable } from './movable.ts';
import { restPose, type Pose } from './pose.ts';
import { asSymbol, type ClipSymbol } from './symbol.ts';
import { selfPlayingOnce, type Timeline, type Track } from './timeline.ts';

/** A press, a click or the like. It is sent to the touched clip, then to each clip around it. */
export interface Touch {
  readonly type: TouchType;
  /** The clip that was touched. */
  readonly target: Clip;
  /** For a press, the topmost visible clip there: `target` may be an invisible touch area above it. */
  readonly visibleTarget: Clip;
  /** The touched clip's name; undefined if the touch was on something unnamed inside it. */
  readonly name: string | undefined;
  /** Where, in the stage's own 800 by 480 pixels. */
  readonly x: number;
  readonly y: number;
  /** A finger rather than a mouse. */
  readonly byFinger?: boolean;
}
export type TouchType = 'press' | 'click' | 'move' | 'over';

/** The number of ticks so far. A clip that code sends to a frame during a tick moves on only with the next. */
export let currentTick = 0;
/** How often code has sent a clip to a frame or removed one. Either may take clips off the display: see `isGone`. */
let displayChanges = 0;

type Child<N extends string> = string extends N ? Clip | undefined : Clip;

export class Clip<N extends string = string> extends Movable {
  parent: Clip | null = null;
  /** What a press on this clip reports; the rules set it. */
  name: string | undefined;
  frame = 0;
  playing = true;
  /** How often it has started over since it appeared. */
  loopCount = 0;
  /** If false, the clip is neither drawn nor touched, but keeps playing. */
  visible = true;
  mouseEnabled = true;
  /** If false, the clip is touched as a whole. */
  mouseChildren = true;
  /** The bearing of the character that it shows, if any. */
  bearing: Bearing | null = null;
  /** Its parts' clips, by the index of their track. Each is created when it is first shown or asked for. */
  readonly children: (Clip | undefined)[] = [];
  /** Clips that code has added on top. */
  readonly added: Clip[] = [];
  readonly timeline: Timeline;

  private track: Track | null = null;
  private hasStarted = false;
  /** The frame whose parts are on show, -1 for none yet. */
  private settledFrame = -1;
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
   * A copy in the same place and on the same frame, which plays if this one plays by itself. It has no parent yet, and lacks what
   * the timeline adds to this one, such as a shadow.
   */
  mc_symbol_clone(): Clip<N> {
    const copy = new Clip(this.symbol);
    const { name, visible, mouseEnabled, mouseChildren } = this;
    Object.assign(copy, { name, visible, mouseEnabled, mouseChildren });
    copy.standLike(this);
    copy.goToAndStop(this.frame);
    const isDriven = this.track !== null && this.track.drivenFrameAt(this.parent!.frame) >= 0;
    copy.playing = this.playing && !isDriven;
    return copy;
  }

  // Children

  /** The part of that name, even if no frame has shown it yet. */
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
    displayChanges++;
  }

  private childAt(slot: number): Clip {
    let child = this.children[slot];
    if (!child) {
      const track = this.timeline.tracks[slot]!;
      child = new Clip(track.clip ?? asSymbol(track.picture ?? track.drawing!));
      child.parent = this as unknown as Clip;
      child.track = track;
      if (track.isButton) child.playing = child.mouseChildren = false;
      this.children[slot] = child;
    }
    return child;
  }

  /** A button's frame depends on whether the pointer is over it or presses it. */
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
    const target = typeof to === 'string' ? this.timeline.labels.get(to) : to;
    if (target === undefined || this.timeline.frames === 0) return;
    const frame = target % this.timeline.frames;
    if (this.hasStarted && frame === this.frame) return;
    const before = ++displayChanges;
    this.enter(frame);
    if (!this.isGone(before)) this.startChildren();
  }

  /** Runs one tick. After its last frame the clip starts over or, if `loops` is false, stays there. */
  tick(loops = true): void {
    const before = displayChanges;
    const next = this.frame + 1 < this.timeline.frames ? this.frame + 1 : loops ? 0 : this.frame;
    if (!this.hasStarted) this.enter(0);
    else if (this.playing && this.enteredAt !== currentTick && this.frame !== next) {
      if (next === 0) this.loopCount++;
      this.enter(next);
    }
    if (this.isGone(before)) return;
    this.tickChildren();
    if (this.listeners?.tick && this.isOnDisplay) this.emit('tick');
  }

  private enter(frame: number): void {
    this.hasStarted = true;
    this.enteredAt = currentTick;
    this.frame = frame;
    this.settle();
    this.timeline.scripts[frame]?.(this as unknown as Clip);
  }

  /** Resets the clips that this frame shows and the last one did not: they start over. */
  private settle(): void {
    const { clipSlots, tracks } = this.timeline;
    if (this.settledFrame < 0) this.settledFrame = this.frame;
    for (let i = 0; i < clipSlots.length; i++) {
      const slot = clipSlots[i]!;
      const track = tracks[slot]!;
      if (!track.isOn(this.frame) || track.isOn(this.settledFrame)) continue;
      const child = this.childAt(slot);
      child.hasStarted = false;
      child.frame = child.loopCount = 0;
      child.playing = !track.isButton;
    }
    this.settledFrame = this.frame;
  }

  private tickChildren(): void {
    const { clipSlots, tracks } = this.timeline;
    for (let i = 0; i < clipSlots.length; i++) {
      const slot = clipSlots[i]!;
      const track = tracks[slot]!;
      if (!track.isOn(this.frame)) continue;
      const before = displayChanges;
      const child = this.childAt(slot);
      const drivenFrame = track.drivenFrameAt(this.frame);
      if (drivenFrame < 0) child.tick(drivenFrame !== selfPlayingOnce);
      else {
        child.followParent(drivenFrame);
        child.tickChildren();
      }
      if (this.isGone(before)) return;
    }
    for (let i = 0; i < this.added.length; i++) {
      const clip = this.added[i]!;
      const before = displayChanges;
      clip.tick();
      if (this.isGone(before)) return;
      if (this.added[i] !== clip) i--;
    }
  }

  /** Starts the clips that appear in the new frame. */
  private startChildren(): void {
    const { clipSlots, tracks } = this.timeline;
    for (let i = 0; i < clipSlots.length; i++) {
      const slot = clipSlots[i]!;
      const track = tracks[slot]!;
      if (!track.isOn(this.frame)) continue;
      const child = this.childAt(slot);
      const drivenFrame = track.drivenFrameAt(this.frame);
      const before = displayChanges;
      if (drivenFrame >= 0) child.followParent(drivenFrame);
      else if (child.hasStarted) continue;
      else child.enter(0);
      if (!child.isGone(before)) child.startChildren();
    }
  }

  /** Shows the frame that the parent dictates, without its script. */
  private followParent(frame: number): void {
    this.hasStarted = true;
    this.enteredAt = currentTick;
    this.frame = frame;
    if (this.settledFrame !== frame) this.settle();
  }

  /** Whether a script that has run since then took the clip off the display. */
  private isGone(since: number): boolean {
    return displayChanges !== since && !this.isOnDisplay;
  }

  /** Whether the clip and all around it are on the display (hidden or not). */
  get isOnDisplay(): boolean {
    if (!this.parent) return !this.wasRemoved;
    return (!this.track || this.track.isOn(this.parent.frame)) && this.parent.isOnDisplay;
  }

  /** Whether the clip and all around it are on the display and not hidden. */
  get isSeen(): boolean {
    return this.isOnDisplay && this.visible && (this.parent?.isSeen ?? true);
  }

  protected get timelinePose(): Pose {
    return this.track?.poseAt(this.parent!.frame) ?? restPose();
  }

  // Touches

  on(type: TouchType | 'tick', listener: (touch: Touch) => void): void {
    ((this.listeners ??= {})[type] ??= []).push(listener);
  }

  /** Removes all listeners of this type. */
  off(type: TouchType | 'tick'): void {
    delete this.listeners?.[type];
  }

  emit(type: TouchType | 'tick', touch?: Touch): void {
    const listeners = this.listeners?.[type];
    if (listeners) for (const listener of listeners) listener(touch!);
  }
}

export function nextTick(): void {
  currentTick++;
}
