/*
 * Checks the computed poses of Mom's figures without playing a scene: symbols are built from a few
 * key poses, and their tracks are read frame by frame. What she carries has to keep its place
 * relative to the hand, and the hand its distance from the forearm, also in the frames between the
 * keys.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { atSink } from '../src/cast/mom/at-sink.ts';
import { eyesDown, seatedEyesAhead } from '../src/cast/mom/eyes.ts';
import { standing } from '../src/cast/mom/figure.ts';
import { momBodyOnSofa } from '../src/cast/mom/parts.ts';
import { seated } from '../src/cast/mom/seated.ts';
import { pointInFigure, spot } from '../src/cast/spots.ts';
import { symbol, type Part } from '../src/stage/index.ts';
import { field } from '../src/stage/pose.ts';

const plate = symbol('a plate', {});
/**
 * She takes the plate at frame 3, in the middle of the swing, so its place in her hand has to be
 * derived from a pose between two keys.
 */
const taken = () => plate.at({ x: 40, y: 60, turn: 10 }).onFrames(3);

/** She swings an arm right round as she leans, and back. */
const swing = (arm: 'near' | 'far') => ({ 0: {}, 8: { lean: 6, [arm]: { wrist: [-50, -40] as const } }, 19: {} });

describe('What Mom holds moves with her hand', () => {
  const figures: Record<string, (arm: 'near' | 'far') => readonly Part[]> = {
    standing: (arm) => standing({ eyes: eyesDown, poses: swing(arm) }, (mom) => [mom[arm].carries(taken()), mom[arm].hand]),
    'at the sink': (arm) => atSink({ poses: swing(arm) }, (mom) => [mom[arm].carries(taken()), mom[arm].hand]),
    seated: (arm) =>
      seated({ body: momBodyOnSofa, eyes: seatedEyesAhead, poses: swing(arm) }, (mom) => [
        mom[arm].carries(taken()),
        mom[arm].hand,
      ]),
  };
  for (const [how, layers] of Object.entries(figures))
    for (const arm of ['near', 'far'] as const)
      it(`${how}, in her ${arm} hand`, () => {
        const { tracks } = symbol(`${how} ${arm}`, { frames: 20, layers: layers(arm) }).timeline;
        /** The thing's position and rotation relative to the hand. */
        const inHand = (frame: number) => {
          const [thing, hand] = [tracks[0]!.poseAt(frame), tracks[1]!.poseAt(frame)];
          const by = (which: keyof typeof field) => thing[field[which]]! - hand[field[which]]!;
          // The offset is turned back by the hand's own rotation, otherwise it would change with
          // every turn of the hand. With a thing 10 to the right of an unturned hand, a quarter
          // turn makes the offset 0, 10, and turning it back gives 10, 0 again.
          return [...pointInFigure(spot({ turn: -hand[field.skewX]! }), [by('x'), by('y')]), by('skewX')];
        };
        // Frame 3 is the first in which she holds the plate, so it sets the measure for all later
        // ones.
        const grip = inHand(3);
        for (let frame = 4; frame < 20; frame++)
          inHand(frame).forEach((value, i) =>
            assert.ok(
              Math.abs(value - grip[i]!) < 1.5,
              `in frame ${frame} its place in her hand is ${inHand(frame)} instead of ${grip}`,
            ),
          );
      });
});

it("Mom's hand stays on her arm while she lets go of something", () => {
  const poses = { 0: { far: { wrist: [92, 20], hand: 'gripping' } }, 9: {} } as const;
  const layers = standing({ eyes: eyesDown, poses }, (mom) => [mom.far.hand, mom.far.forearm]);
  const [hand, forearm] = symbol('letting go', { frames: 10, layers }).timeline.tracks;
  // The first two numbers of a pose are its x and y. Only the distance is compared, with frame 0
  // as the measure, so the arm may move and turn freely as long as hand and forearm stay together.
  const apart = (frame: number) => {
    const [[x, y], [u, v]] = [hand!.poseAt(frame), forearm!.poseAt(frame)] as unknown as [[number, number], [number, number]];
    return Math.hypot(x - u, y - v);
  };
  for (let frame = 1; frame < 9; frame++)
    assert.ok(Math.abs(apart(frame) - apart(0)) < 2, `hand and forearm come apart in frame ${frame}`);
});
