/*
 * Checks Pemma's clips without a page, partly by playing them on a stage and partly by reading
 * poses straight out of their timelines. The played tests send a clip to a label or let it tick,
 * then look at the shared sound handles, at the reports it makes or at a fingerprint of what it
 * draws. The timeline tests build a small symbol from a posture and compare its tracks frame by
 * frame. Sound handles outlive a single test, so they are cleared before each one.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { standingBuild } from '../src/cast/pemma/anatomy.ts';
import { atTubs, inApron, kneeling, onChair, sitting, standing, type Figure } from '../src/cast/pemma/figure.ts';
import { pemmaSaysSheIsDone, pemmaThinks } from '../src/cast/pemma/looks.ts';
import { talkingMouth } from '../src/cast/pemma/mouths.ts';
import { noMoodSounds, pemmaRig } from '../src/cast/pemma/states.ts';
import { waiting } from '../src/cast/pemma/waiting.ts';
import { pointInFigure, subtract, type Point } from '../src/cast/spots.ts';
import { registerAnswers } from '../src/game/reports.ts';
import { handles, playSound, type Handle } from '../src/game/sounds.ts';
import { list } from '../src/stage/draw.ts';
import { Clip, Stage, symbol } from '../src/stage/index.ts';
import { field } from '../src/stage/pose.ts';
import { Sheet } from '../src/stage/sheet.ts';
import { pemmaAsksToHelp, pemmaAsksWhetherItIsForHer } from '../src/levels/kitchen/pemma/talking.ts';
import { nodeCanvas } from '../tools/canvas.ts';

nodeCanvas();
const nothing = symbol('nothing', {});
const moods = ['watchSND', 'tensedSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'] as const satisfies Handle[];

/**
 * Makes the clip the root of its own stage and hands back a function that moves it on. The count
 * has to be a whole number from 0 up, since the loop ends when it reaches 0.
 */
const tickerOf = (clip: Clip) => {
  const stage = new Stage(clip);
  return (ticks: number) => {
    while (ticks--) stage.tick();
  };
};

beforeEach(() => {
  for (const handle of [...moods, 'talkSND'] as const) handles[handle] = null;
});

describe("Pemma's rigs", () => {
  // For each label, the one mood sound that may go on when she arrives there; null means that all
  // six have to stop. The keys also become the states of the rig, so a label added here is tested
  // at once.
  const labels = {
    normal: null,
    cry_apron: 'crySND',
    laugh: 'laughSND',
    end_laugh: 'laughSND',
    watch_apron: 'watchSND',
    tense: 'tensedSND',
    tense_clean_toy: 'tensedSND',
    sob_milk: 'sobbingSND',
    clap: 'clapSND',
    normal_apron: null,
    place_ball: null,
  } as const;
  const rig = new Clip(pemmaRig('rig', { at: {}, states: Object.keys(labels).map((label) => [label, nothing] as const) }));
  tickerOf(rig)(1);

  for (const [label, kept] of Object.entries(labels))
    it(`${label}: stops all mood sounds${kept ? ` except ${kept}` : ''}`, () => {
      // Starts from another label, because going to a frame that is already shown would not run
      // its script. This has to happen before the sounds start, or the script of that label could
      // stop some of them too early.
      rig.goToAndStop(label === 'clap' ? 'normal' : 'clap');
      for (const handle of moods) handles[handle] = playSound(handle);
      handles.talkSND = playSound('talkSound');
      rig.goToAndStop('blank');
      assert.ok(
        moods.every((handle) => handles[handle]),
        'a label that she lacks should change nothing',
      );
      rig.goToAndStop(label);
      assert.deepEqual(
        moods.filter((handle) => handles[handle]),
        kept ? [kept] : [],
      );
      assert.ok(handles.talkSND, 'her voice is not a mood sound and should go on');
    });

  it('in the state "normal" they are touched as a whole, unless it has its own script', () => {
    const rigWithScript = new Clip(pemmaRig('restless', { at: {}, states: [['normal', nothing, noMoodSounds], ['watch', nothing]] })); // prettier-ignore
    tickerOf(rigWithScript)(1);
    // With `mouseChildren` false a press goes to the rig as a whole; with true it reaches the
    // parts inside.
    assert.deepEqual(
      [rig.playing, rig.mouseChildren, rigWithScript.playing, rigWithScript.mouseChildren],
      [false, false, false, true],
    );
  });
});

describe('Pemma', () => {
  it('reports the end of her thinking after four rounds of the clip, each time she thinks', () => {
    let times = 0;
    registerAnswers([{ pemma1thinkDone: () => times++ }]);
    // She thinks on frame 0 and is absent on frame 1, so a trip to frame 1 and back makes her clip
    // start over.
    const rig = new Clip(symbol('thinker', { frames: 2, layers: [pemmaThinks.at({}).onFrames(0, 0)] }));
    const tick = tickerOf(rig);
    tick(1);
    rig.stop();
    for (const done of [1, 2]) {
      // The report has to fall after these 58 ticks and within the 50 that follow. The counter
      // then stands at 1 in the first pass and at 2 in the second, so a surplus report would show
      // too.
      tick(58);
      assert.equal(times, done - 1);
      tick(50);
      assert.equal(times, done);
      rig.goToAndStop(1);
      rig.goToAndStop(0);
    }
  });

  // The numbers are frames counted from 0: the first and the last in which her voice is heard, and
  // the one in which the report comes.
  for (const [clip, report, first, last, end] of [
    [pemmaSaysSheIsDone, 'watzRemaining', 15, 68, 81],
    [pemmaAsksToHelp, 'canPemma1Help', 25, 89, 103],
    [pemmaAsksWhetherItIsForHer, 'needHelpMom', 16, 40, 53],
  ] as const)
    it(`speaks while her bubble is up, then reports ${report}, also in a room without the fish`, () => {
      let isDone = false;
      registerAnswers([{ [report]: () => (isDone = true) }]);
      const tick = tickerOf(new Clip(clip));
      const heard: number[] = [];
      for (let frame = 0; frame <= end; frame++) {
        // Checked before each tick, including the one for `end`, so the report can come neither
        // early nor late: `watzRemaining` has to fall in the 82nd tick, which enters frame 81.
        assert.ok(!isDone);
        tick(1);
        if (handles.talkSND) heard.push(frame);
      }
      assert.deepEqual([heard[0], heard.at(-1), isDone], [first, last, true]);
    });

  it('keeps a thing in her hand while she waits, in every mood and posture', () => {
    const thing = symbol('a thing', {});
    const figures: Record<string, Figure<never>> = { standing, inApron, sitting, onChair, kneeling, atTubs };
    for (const [where, figure] of Object.entries(figures)) {
      const moods = waiting(
        figure,
        { normal: `${where} calm`, tense: `${where} tense`, sob: `${where} sobbing` },
        { near: { wrist: [10, 80] }, held: () => thing.at({ x: 0, y: 90 }) },
      );
      for (const { name, timeline, frames } of Object.values(moods)) {
        const held = timeline.tracks.find(({ clip }) => clip === thing);
        assert.ok(held, `${name}: nothing is in her hand`);
        // Relies on the order of the tracks: the hand lies two places before the thing it holds.
        const hand = timeline.tracks[timeline.tracks.indexOf(held) - 2]!;
        // Index 1 of a pose is its y. How far apart the two are does not matter, as long as it
        // stays what it was in frame 0.
        const apart = (frame: number) => held.poseAt(frame)[1]! - hand.poseAt(frame)[1]!;
        for (let frame = 1; frame < frames; frame++)
          assert.ok(Math.abs(apart(frame) - apart(0)) < 0.01, `${name}: thing and hand come apart in frame ${frame}`);
      }
    }
  });

  it('laughs differently each time her clip starts over', () => {
    const laugh = new Clip(waiting(standing, { laugh: 'laughing on' }).laugh);
    const tick = tickerOf(laugh);
    const rounds = new Set<number>();
    for (let round = 0; round < 6; round++) {
      // Ticks through one full length of the clip, so each picture is taken on the same frame and
      // a difference must come from something that does not repeat with the clip.
      tick(laugh.symbol.frames);
      const sheet = new Sheet();
      list(laugh, sheet, 1, 1);
      rounds.add(sheet.fingerprint);
    }
    assert.equal(rounds.size, 6, 'some rounds of the clip look the same');
  });

  it('has one mouth at a time, each at its own scale', () => {
    const { tracks } = symbol('speaking up', {
      frames: 9,
      layers: standing({ mouth: { 0: 'smiling', 3: talkingMouth.inStep(), 6: 'laughing' } }, (she) => [she.mouth]),
    }).timeline;
    const shown = Array.from({ length: 9 }, (_, frame) => tracks.filter((track) => track.isOn(frame)));
    // Index 2 is the horizontal scale. Exactly one number per frame shows that the mouths neither
    // overlap nor leave a gap, and 1.051 in the middle that the talking mouth does not take over
    // its neighbours' scale.
    assert.deepEqual(
      shown.map((mouths) => mouths.map((mouth) => mouth.poseAt(0)[2])),
      [...Array(3).fill([1.403]), ...Array(3).fill([1.051]), ...Array(3).fill([1.403])],
    );
  });

  it('keeps her arms joined at the elbow however far they swing', () => {
    const { upper, forearm } = standingBuild.far;
    const raised = { lean: -4, tall: 1.05, far: { wrist: [-70, -40], hand: 'softlyClosed' } } as const;
    const { timeline } = symbol('swing', {
      frames: 13,
      layers: standing({ poses: { 0: {}, 6: raised, 12: { far: { wrist: [-20, 60] } } } }, (she) => [
        she.far.forearm,
        she.far.upperArm,
      ]),
    });
    // Carries a point of a bone through the pose of its track, so that both sides of the elbow can
    // be compared in the same coordinates. Track 0 is the forearm and track 1 the upper arm, as
    // the layers are listed above.
    const jointOf = (track: number, joint: Point, frame: number) => {
      const [x, y, scaleX, scaleY, , skewX, skewY, regX, regY] = [...timeline.tracks[track]!.poseAt(frame)] as [
        number,
        ...number[],
      ];
      return pointInFigure({ x, y: y!, scale: [scaleX!, scaleY!], skew: [skewX!, skewY!], reg: [regX!, regY!] }, joint);
    };
    // The frames between the three poses matter most: each bone has a track of its own, so the two
    // could meet at 0, 6 and 12 and still part on the way.
    for (let frame = 0; frame <= 12; frame++) {
      const [x, y] = subtract(jointOf(0, forearm.from, frame), jointOf(1, upper.to, frame));
      assert.ok(Math.hypot(x, y) < 8, `upper arm and forearm come apart in frame ${frame}`);
    }
  });

  it('keeps her hand in shape on its way to her chin, where it is mirrored', () => {
    const layers = onChair({ poses: { 0: {}, 8: onChair.chinInHand } }, (she) => [she.near.hand]);
    const [hand] = symbol('thinking', { frames: 9, layers }).timeline.tracks;
    for (let frame = 0; frame < 9; frame++) {
      const pose = hand!.poseAt(frame);
      // The cosine of the difference between the skews tells how wide the hand is drawn: 1 when
      // plain, -1 when mirrored by 180 degrees, 0 at 90. A blend from plain to mirrored would pass
      // through 90, while the limit of 0.9 allows about 25 degrees.
      const slant = ((pose[field.skewX]! - pose[field.skewY]!) * Math.PI) / 180;
      assert.ok(Math.abs(Math.cos(slant)) > 0.9, `her hand is squeezed to a thin strip in frame ${frame}`);
    }
  });
});
