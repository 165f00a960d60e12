/**
 * A symbol's timeline as the stage plays it: computed once, shared by all clips, never changed. Each part becomes one or more
 * tracks, which hold for every frame whether the part is shown, its matrix, and which of its own frames it shows.
 */
import type { GazeRange } from './bearing.ts';
import { intersection, transformed, union, type Box } from './box.ts';
import type { Clip } from './clip.ts';
import type { Drawing } from './drawing.ts';
import type { Hanging } from './hanging.ts';
import { last, lastWhere } from './lists.ts';
import type { Outline } from './outline.ts';
import { progressAt } from './pace.ts';
import { needsOwnClip, type Joint, type Keyframe, type Look, type Part, type Phase, type Shadow, type Tint } from './part.ts';
import type { Picture } from './picture.ts';
import { matrixSize, writeMatrix, type Pose } from './pose.ts';
import type { ClipSymbol } from './symbol.ts';

/** Its parent dictates no frame: the clip plays by itself, over and over. */
const selfPlaying = -1;
/** The same, but the clip stays on its last frame, because its parent has driven it without a loop before. */
export const selfPlayingOnce = -2;

export class Track {
  readonly name: string | undefined;
  readonly picture: Picture | null = null;
  readonly drawing: Drawing | null = null;
  readonly clip: ClipSymbol<string> | null = null;
  /** One for all frames, or one for each. */
  readonly matrices: Float32Array;
  readonly stride: number;
  /** Null: always there. */
  private readonly shown: Uint8Array | null;
  /** What `drivenFrameAt` returns for every frame of the parent; null: always `selfPlaying`. */
  readonly drivenFrames: Int16Array | null;
  /** For every frame the outline within which the part is drawn. */
  readonly outlines: readonly (Outline | null)[] | null;
  readonly shadow: Shadow | undefined;
  readonly tint: Tint | undefined;
  readonly gazeRange: GazeRange | undefined;
  readonly hangs: Hanging | undefined;
  readonly isButton: boolean;
  readonly isBrought: boolean | undefined;
  readonly limb: string | undefined;
  readonly joint: Joint | undefined;
  /** Whether this is a clip that needs its own `Clip` in each clip of the symbol: it plays, runs scripts or has a name. */
  readonly needsClip: boolean;
  private readonly keyframes: readonly Keyframe[];

  constructor(part: Part<string>, look: Look, frames: number) {
    this.name = part.name;
    this.keyframes = part.keyframes;
    this.shadow = part.shade;
    this.tint = part.tint;
    this.gazeRange = part.gazeRange;
    this.hangs = part.hangs;
    this.isButton = part.isButton;
    this.isBrought = part.isBrought;
    this.limb = part.limb;
    this.joint = part.joint;
    if ('definition' in look) this.clip = look;
    else if ('drawing' in look) this.drawing = look;
    else this.picture = look;

    if (part.keyframes.length === 1) {
      this.stride = 0;
      this.matrices = new Float32Array(matrixSize);
      writeMatrix(part.keyframes[0]!.pose, this.matrices);
    } else {
      this.stride = matrixSize;
      this.matrices = new Float32Array(matrixSize * frames);
      for (let frame = 0; frame < frames; frame++) writeMatrix(this.poseAt(frame), this.matrices, frame * matrixSize);
    }

    const isOn = (frame: number) => part.isOn(frame) && phaseAt(part.phases, frame)?.look === look;
    const shown = Uint8Array.from({ length: frames }, (_, frame) => Number(isOn(frame)));
    this.shown = shown.includes(0) ? shown : null;

    const phases = part.phases.filter((phase) => phase.look === look);
    this.drivenFrames =
      this.clip && phases.some((phase) => phase.startFrame !== null) ? drivenFramesOf(this.clip, phases, shown) : null;
    this.needsClip = this.clip !== null && (this.name !== undefined || phases.some(needsOwnClip));

    const { mask } = part;
    const outlineOn = (frame: number) => lastWhere(mask!, ({ from }) => from <= frame)?.outline ?? null;
    this.outlines = mask ? Array.from({ length: frames }, (_, frame) => outlineOn(frame)) : null;
  }

  isOn(frame: number): boolean {
    return this.shown === null || this.shown[frame] === 1;
  }

  /** The frame of the clip that a frame of the parent dictates, or `selfPlaying` or `selfPlayingOnce`. */
  drivenFrameAt(frame: number): number {
    return this.drivenFrames === null ? selfPlaying : this.drivenFrames[frame]!;
  }

  /** The box of what it shows on a frame of the parent, in the parent's pixels. */
  boxAt(frame: number): Box | null {
    const { clip, drawing, picture } = this;
    const box = clip
      ? clip.timeline.boxAt(Math.max(0, this.drivenFrameAt(frame)))
      : (drawing?.box ?? ([0, 0, picture!.width, picture!.height] as const));
    if (!box) return null;
    const matrix = new Float64Array(matrixSize);
    writeMatrix(this.poseAt(frame), matrix);
    const placed = transformed(box, matrix);
    const outline = this.outlines?.[frame];
    return outline ? intersection(placed, outline.box) : placed;
  }

  /** The place that the timeline gives the part on a frame. */
  poseAt(frame: number): Pose {
    const { keyframes } = this;
    let at = keyframes.length - 1;
    while (at > 0 && keyframes[at]!.frame > frame) at--;
    const from = keyframes[at]!;
    const next = keyframes[at + 1];
    if (!next?.isTweened || frame <= from.frame) return from.pose;
    const done = progressAt(next.pace, (frame - from.frame) / (next.frame - from.frame));
    return from.pose.map((value, i) => value + (next.pose[i]! - value) * done);
  }
}

const phaseAt = (phases: readonly Phase[], frame: number): Phase | undefined => lastWhere(phases, (phase) => phase.from <= frame);

function drivenFramesOf(clip: ClipSymbol<string>, phases: readonly Phase[], shown: Uint8Array): Int16Array {
  const frames = new Int16Array(shown.length).fill(selfPlaying);
  let shownSince = 0;
  for (let frame = 0; frame < shown.length; frame++) {
    if (!shown[frame]) {
      shownSince = frame + 1;
      continue;
    }
    const { from, startFrame, advances, loops } = phaseAt(phases, frame)!;
    if (startFrame === null) {
      if (phases.some((phase) => phase.from < from && !phase.loops)) frames[frame] = selfPlayingOnce;
      continue;
    }
    const at = startFrame + (advances ? frame - Math.max(shownSince, from) : 0);
    frames[frame] = loops ? at % Math.max(1, clip.frames) : Math.min(at, clip.frames - 1);
  }
  return frames;
}

export class Timeline {
  readonly frames: number;
  /** From the top down. */
  readonly tracks: readonly Track[];
  /** The indices of the tracks for which `needsClip` is true. */
  readonly clipSlots: readonly number[];
  /** The part in the lowest layer of each limb, apart from things that it holds: the rest of the limb moves along with it. */
  readonly bones: ReadonlyMap<string, Track>;
  readonly slots: ReadonlyMap<string, number>;
  readonly labels: ReadonlyMap<string, number>;
  /** The label in force on each frame. */
  readonly labelAt: readonly (string | undefined)[];
  readonly scripts: readonly (((clip: Clip) => void) | undefined)[];

  constructor(symbol: ClipSymbol<string>) {
    const { labels = {}, scripts = {} } = symbol.definition;
    this.frames = symbol.frames;
    this.tracks = symbol.parts.flatMap((part) => tracksOf(part, symbol));
    this.clipSlots = this.tracks.flatMap((track, at) => (track.needsClip ? [at] : []));
    this.bones = new Map(this.tracks.flatMap((track) => (track.limb && !track.isBrought ? [[track.limb, track]] : [])));
    this.slots = new Map(this.tracks.flatMap((track, at) => (track.name === undefined ? [] : [[track.name, at] as const])));
    this.labels = new Map(Object.entries(labels));
    this.labelAt = Array.from({ length: this.frames }, (_, frame) => {
      const before = Object.entries(labels).filter(([, at]) => at <= frame);
      const nearest = Math.max(...before.map(([, at]) => at));
      return lastWhere(before, ([, at]) => at === nearest)?.[0];
    });
    this.scripts = Array.from({ length: this.frames }, (_, frame) => scripts[frame] as ((clip: Clip) => void) | undefined);
    for (const frame of [...Object.values(labels), ...Object.keys(scripts).map(Number)])
      if (frame >= this.frames)
        throw new Error(`${symbol.name} has ${this.frames} frames, but a label or script for frame ${frame}`);
  }

  /** The box of all that a frame shows; null if that is nothing. */
  boxAt(frame: number): Box | null {
    const boxes = this.tracks.flatMap((track) => {
      const box = track.isOn(frame) && track.boxAt(frame);
      return box ? [box] : [];
    });
    return boxes.length ? union(boxes) : null;
  }
}

/** A part becomes one track for each of its looks. */
function tracksOf(part: Part<string>, symbol: ClipSymbol<string>): Track[] {
  const end = last(part.keyframes)!.frame;
  if (end >= Math.max(1, symbol.frames))
    throw new Error(`${symbol.name} has ${symbol.frames} frames, but a part moves until ${end}`);
  const looks = new Set(part.phases.flatMap(({ look }) => look ?? []));
  return [...looks].map((look) => new Track(part, look, symbol.frames));
}
