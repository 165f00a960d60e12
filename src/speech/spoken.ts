/** How a sentence is said: its bubble grows out of the speaker's mouth, stays to be read, and shrinks back. */
import { last, lastWhere, sequence, type ClipSymbol, type Part } from '../stage/index.ts';
import { field, type Pose } from '../stage/pose.ts';

export interface Line {
  /** The frame of the speech box. */
  readonly sentence: number;
  /** The frames in which it grows, and in which it shrinks. */
  readonly grows: readonly [from: number, to: number];
  readonly shrinks: readonly [from: number, to: number];
  readonly scale: number;
  /** Its scale as a speck, before it grows and after it has shrunk. */
  readonly speck: readonly [before: number, after: number];
}

/** Lines that are said one after another, the tail of each bubble at x, y. */
export function sentenceBubbles(
  box: ClipSymbol,
  { x, y, mirrored }: { x: number; y: number; mirrored?: true },
  lines: readonly Line[],
): Part {
  const turns = lines.map(({ sentence, grows }, i) => [i === 0 ? 0 : grows[0], box.atFrame(sentence)]);
  const part: Part = sequence(Object.fromEntries(turns) as Record<number, Part>);
  part.at({ x, y, alpha: 0, ...(mirrored && { mirrored }) });
  for (const { sentence, grows, shrinks, scale, speck } of lines) {
    const small = { reg: tailOf(box, sentence), scale: speck[0], alpha: 0 };
    if (grows[0] === 0) part.at(small);
    else part.cut(grows[0], small);
    part.to(grows[1], { scale, alpha: 1 }).stayUntil(shrinks[0]).to(shrinks[1], { scale: speck[1], alpha: 0 });
  }
  return part;
}

/** Where the tail of a sentence's bubble ends: the boxes' lowest layer is the bubble, sized for each sentence. */
function tailOf(box: ClipSymbol, sentence: number): [x: number, y: number] {
  const pose: Pose = lastWhere(last(box.parts)!.keyframes, ({ frame }) => frame <= sentence)!.pose;
  return [pose[field.x]! + 137 * pose[field.scaleX]!, pose[field.y]! + 68 * pose[field.scaleY]!];
}
