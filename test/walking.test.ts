/*
 * Checks the walk that `walking` builds by working out, from the pose of each leg, where the feet
 * stand on the floor, and by comparing the clips at both ends with the normal stance.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { momStill } from '../src/cast/mom/moods.ts';
import { walking } from '../src/cast/mom/walking.ts';
import type { ClipSymbol } from '../src/stage/index.ts';
import { field } from '../src/stage/pose.ts';

describe('While she walks, Mom', () => {
  const walk = { stance: momStill, frames: 48, steps: 6, distance: 300 };
  const { tracks } = (walking(walk).phases[0]!.look as ClipSymbol).timeline;
  const shownOn = (frame: number) => tracks.find((track) => track.isOn(frame))!.clip!;

  it('always has one foot that does not slide over the floor', () => {
    const legs = shownOn(1).timeline.tracks.filter(({ picture }) => picture);
    const feet = (frame: number) =>
      legs.map((leg) => {
        const pose = leg.poseAt(frame);
        const [turn, long] = [(pose[field.rotation]! * Math.PI) / 180, leg.picture!.height * pose[field.scaleY]!];
        // The distance walked so far is added to x, here 300 / 48 = 6.25 per frame, so a planted
        // foot must swing back by as much to stay put.
        return [(frame / walk.frames) * walk.distance - Math.sin(turn) * long, pose[field.y]! + Math.cos(turn) * long] as const;
      });
    // Starts at 2 because each frame is compared with the one before, and frame 0 shows the stance
    // instead of the legs.
    for (let frame = 2; frame < walk.frames; frame++) {
      const moved = feet(frame).map(([x, y], i) => Math.hypot(x - feet(frame - 1)[i]![0], y - feet(frame - 1)[i]![1]));
      assert.ok(Math.min(...moved) < 1, `both feet slide in frame ${frame}: by ${moved}`);
    }
  });

  it('starts and ends in her normal stance', () => assert.deepEqual([shownOn(0), shownOn(walk.frames)], [momStill, momStill]));
});
