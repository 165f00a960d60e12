/** Mom waits at the sink: with empty hands, or with what she washes next. Only her head moves. */
import { atSink, type AtSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { breath } from '../../../cast/mom/breath.ts';
import { symbol, type ClipSymbol } from '../../../stage/index.ts';
import { soapySponge } from '../cutouts.ts';
import { pieceInHand, spoonInFist } from './in-hand.ts';

export const waiting = <N extends string>(name: string, pose: SinkPose, more: Partial<AtSink<N>> = {}): ClipSymbol<N> =>
  symbol<N>(name, { frames: 21, layers: atSink<N>({ poses: breath(21, pose), ...more }) });

/** One hand rests on the edge of the sink, the other is held out below the tap: for the next piece, and later with it. */
export const calm: SinkPose = { near: { wrist: [50, 30] }, far: { wrist: [85, 28], bend: -25 } };
/** With a piece in her hand she looks at it, the other hand ready for soap and sponge. */
export const holding: SinkPose = { ...calm, head: 3, near: { wrist: [60, 27] } };
export const piece = () => pieceInHand.named('utensil').at({ x: 112, y: 25, scale: 0.81 });

const withSponge: SinkPose = { ...calm, head: 5, near: { wrist: [74, 24], bend: 20 } };
export const spongeAtPiece = { x: 86, y: 27, turn: -6 };
export const sponge = () => soapySponge.at(spongeAtPiece);

export const momWaitingAtSink = waiting('Momsidenormalmt', calm);
export const momWithPiece = waiting('Momsidenormalplate', holding, { held: piece() });
export const momWithPieceAndSponge = waiting('Momsidenormalplate_sponge_L1', withSponge, { held: piece(), tool: sponge() });

const withSpoon = (name: string, { far, ...pose }: SinkPose, tool: AtSink<never>['tool'] = []) =>
  waiting(
    name,
    { ...pose, far: { ...far!, hand: 'behindSpoon' } },
    { held: spoonInFist.named('utensil').at({ x: 108.8, y: 25 }), tool },
  );
export const momWithSpoon = withSpoon('Momsidenormalplatecopy2', holding);
export const momWithSpoonAndSponge = withSpoon('Momsidenormalplate_sponge_L1copy', withSponge, sponge());
