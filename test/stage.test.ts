/*
 * Tests the stage on tiny symbols made on the spot: how clips run their frames and scripts, how
 * parts follow a parent, where things are placed and drawn, and which clip a press reaches. Most
 * tests put a symbol on a stage of its own, tick it and compare a log of entered frames or the
 * current frame numbers. Others read the tracks of a timeline directly, or list the drawing into a
 * sheet and measure its matrices. Expected values depend on the exact number of ticks, and the
 * first tick enters frame 0 without moving on.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import {
  Bearing,
  Clip,
  Stage,
  after,
  box,
  filled,
  frames,
  sequence,
  show,
  symbol,
  within,
  type ClipSymbol,
  type Part,
} from '../src/stage/index.ts';
import { list } from '../src/stage/draw.ts';
import { listenTo } from '../src/stage/pointer.ts';
import { Sheet } from '../src/stage/sheet.ts';
import { nodeCanvas } from '../tools/canvas.ts';

nodeCanvas();
let count = 0;
const name = () => `test${count++}`;

/**
 * Reaches from -10 to 10 both ways around its origin, which the places of presses below rely on.
 */
const square = filled(box(-10, -10, 20, 20), '#f00');
const empty = symbol(name(), {});

/** A clip that logs every frame it enters. */
const loggingClip = (frames: number, log: string[], tag = '', more: Record<number, (clip: Clip) => void> = {}) =>
  symbol(name(), {
    frames,
    scripts: Object.fromEntries(
      Array.from({ length: frames }, (_, frame) => [
        frame,
        (clip: Clip) => {
          // Logged before the extra script runs, so the frame is on record even if that script
          // removes the clip.
          log.push(`${tag}${frame}`);
          more[frame]?.(clip);
        },
      ]),
    ),
  });

/**
 * Nothing has run yet when this returns: the script of frame 0 waits for the first tick, so a test
 * can still change the clip before that.
 */
const onStage = (symbol: ClipSymbol<string>) => {
  const clip = new Clip(symbol);
  const stage = new Stage(clip);
  const tick = (times = 1) => {
    while (times--) stage.tick();
  };
  return { clip, stage, tick };
};

describe('a clip', () => {
  it('runs the script of frame 0 on its first tick, then one frame a tick, and starts over', () => {
    const log: string[] = [];
    const { tick } = onStage(loggingClip(3, log));
    assert.deepEqual(log, []);
    tick(5);
    assert.deepEqual(log, ['0', '1', '2', '0', '1']);
  });

  it('runs the script of a frame at once when it is sent there, but not if it already shows that frame', () => {
    const log: string[] = [];
    const { clip, tick } = onStage(loggingClip(9, log));
    tick();
    clip.goToAndStop(5);
    clip.goToAndStop(5);
    // The frame stays the same, so its script is not run again, but the clip plays from here on
    // and the next tick takes it to frame 6.
    clip.goToAndPlay(5);
    assert.deepEqual(log, ['0', '5']);
    tick();
    assert.equal(clip.frame, 6);
    // An unknown label leaves the frame alone, yet the clip stops: three more ticks do not move
    // it.
    clip.goToAndStop('nowhere');
    tick(3);
    assert.equal(clip.frame, 6);
    // There are nine frames, so 11 wraps round to 2.
    clip.goToAndStop(11);
    assert.equal(clip.frame, 2, 'past the end it should begin again');
  });

  it('restarts a part only after an absence, and within the call that brings it back', () => {
    const log: string[] = [];
    const inner = loggingClip(4, log);
    const { clip, tick } = onStage(
      symbol(name(), {
        frames: 4,
        layers: [frames({ 0: inner.named('a'), 3: inner.named('b') }), inner.named('c').onFrames(0, 2)],
        scripts: { 0: (c) => c.stop() },
      }),
    );
    tick(3);
    const [a, b, c] = ['a', 'b', 'c'].map((part) => clip.child(part)!);
    assert.deepEqual([a!.frame, b!.frame, c!.frame], [2, 0, 2]);
    clip.goToAndStop(1);
    tick();
    assert.deepEqual([a!.frame, c!.frame], [2, 3], 'one should stand still while absent, the other run on');
    clip.goToAndStop(0);
    // No tick has passed since the jump, so the restart belongs to the call itself. That is also
    // why two ticks now bring `a` to frame 2, where three were needed at the start.
    assert.equal(a!.frame, 0);
    c!.goToAndStop(1);
    tick(2);
    assert.deepEqual([a!.frame, c!.frame], [2, 1]);
  });

  it('shows a picture that it shares with other clips on its own frames only', () => {
    // One and the same part object goes into both symbols; the frames chosen in one must not leak
    // into the other.
    const shared = show(square).at({});
    const clips = [frames({ 1: shared }), frames({ 0: shared, 2: shared })].map((layers) =>
      symbol(name(), { frames: 3, layers }),
    );
    const shown = clips.map(({ timeline }) => [0, 1, 2].filter((frame) => timeline.tracks[0]!.isOn(frame)));
    assert.deepEqual(shown, [[1], [0, 2]]);
  });

  it('keeps what code has set on a part before the part first appears', () => {
    const { clip, tick } = onStage(symbol(name(), { frames: 2, layers: [loggingClip(5, []).named('late').onFrames(0)] }));
    clip.child('late')!.goToAndStop(3);
    clip.child('late')!.visible = false;
    tick(2);
    assert.equal(clip.child('late')!.frame, 3);
    assert.equal(clip.child('late')!.visible, false);
  });

  it('survives a script that removes the scene around it', () => {
    const log: string[] = [];
    const late = loggingClip(2, log, 'late');
    const { clip, stage, tick } = onStage(symbol(name(), {}));
    const scene = new Clip(
      symbol(name(), { layers: [loggingClip(3, log, 'first', { 1: () => clip.remove(scene) }).at({}), late.at({})] }),
    );
    clip.add(scene);
    // A clip added by code comes after those from the layers, so it is still waiting for its turn
    // when `first` removes the scene in the second tick.
    scene.add(new Clip(loggingClip(2, log, 'over')));
    scene.on('tick', () => log.push('scene'));
    tick(4);
    assert.deepEqual(
      log,
      ['first0', 'late0', 'over0', 'scene', 'first1'],
      'whatever comes after it in the tick should stand still',
    );
    assert.equal(stage.root, clip);
  });

  it('stands still, with all clips in it, once its own script has sent its parent to another frame', () => {
    const log: string[] = [];
    // Names `clip` before it is declared, which works because the script does not run until the
    // third tick. By then the parent leaves for frame 1, where this mood is absent, so the clip
    // inside never gets to log 2.
    const mood = symbol(name(), { frames: 3, layers: [loggingClip(9, log).at({})], scripts: { 2: () => clip.goToAndStop(1) } });
    const { clip, tick } = onStage(
      symbol(name(), { frames: 2, layers: [mood.at({}).onFrames(0, 0)], scripts: { 0: (c) => c.stop() } }),
    );
    tick(5);
    assert.deepEqual(log, ['0', '1']);
  });
});

describe('a copy', () => {
  const inner = symbol(name(), { frames: 9 });
  // Each case gives the part, what is done to it before the copy is made, and the copy's frame at
  // once and after each of two ticks. Four ticks bring a playing part to frame 3, and a part in
  // step from 2 to frame 5.
  const cases: [string, ReturnType<typeof inner.at>, (clip: Clip) => void, number[]][] = [
    ['of a playing clip plays on', inner.at({ x: 7 }), () => {}, [3, 4, 5]],
    ['of a stopped one stands still', inner.at({ x: 7 }), (clip) => clip.goToAndStop(5), [5, 5, 5]],
    ['of one that was in step with its parent stands still', inner.inStep(2).at({ x: 7 }), () => {}, [5, 5, 5]],
  ];
  for (const [what, part, prepare, frames] of cases)
    it(what, () => {
      const { clip, tick } = onStage(symbol(name(), { frames: 20, layers: [part.named('part')] }));
      tick(4);
      prepare(clip.child('part')!);
      const copy = clip.child('part')!.mc_symbol_clone();
      clip.add(copy);
      // The comma lets a tick pass before the frame is read, so the list holds three moments in a
      // row.
      assert.deepEqual([copy.frame, ...[1, 2].map(() => (tick(), copy.frame))], frames);
      assert.equal(copy.x, 7);
    });
});

it('nominal bounds are the box of what the first frame shows within its masks', () => {
  const picture = { id: 'any', width: 100, height: 40, source: null };
  // Scaled by half, the picture is 50 by 20; a quarter turn makes it 20 wide and 50 high, reaching
  // from -10 to 10 across and from 0 to 50 down. The move to 500 belongs to frame 1 and must not
  // count.
  const turned = symbol(name(), { frames: 2, layers: [show(picture).at({ x: 10, turn: 90, scale: 0.5 }).to(1, { x: 500 })] });
  const arc = filled('M-20 0A20 10 0 0 1 20 0Z', '#f00');
  // The first case is shifted by 0.04, which is gone from the expected box, so bounds are rounded.
  // The mask cuts the turned picture down to 10 by 30, and a clip with an empty first frame has no
  // bounds at all.
  const cases: [Parameters<typeof symbol>[1], number[] | null][] = [
    [{ layers: [turned.at({ x: 0.04, y: 1 })] }, [-10, 1, 20, 50]],
    [{ layers: [show(arc).at({ y: 3 }), show(arc).at({ y: 3, mirrored: true })] }, [-20, -7, 40, 10]],
    [{ layers: [within(box(0, 0, 30, 30), [turned.at({})])] }, [0, 0, 10, 30]],
    [{ frames: 2, layers: [turned.at({}).onFrames(1)] }, null],
  ];
  for (const [options, expected] of cases) {
    const bounds = new Clip(symbol(name(), options)).nominalBounds;
    assert.deepEqual(bounds && [bounds.x, bounds.y, bounds.width, bounds.height], expected);
  }
});

describe('a part that follows its parent', () => {
  const inner = symbol(name(), { frames: 4 });
  // The numbers are the part's own frame for each of the parent's six frames, with -1 where it is
  // absent. It has four frames, so in step from 2 it goes 2, 3 and then wraps to 0. After an
  // absence it begins again at its starting frame, not where it left off.
  const cases: [string, Part, number[]][] = [
    ['holds a frame', inner.atFrame(2), [2, 2, 2, 2, 2, 2]],
    ['steps on and starts over', inner.inStep(2), [2, 3, 0, 1, 2, 3]],
    ['steps on to its last frame and stays there', inner.inStepOnce(2), [2, 3, 3, 3, 3, 3]],
    ['starts again each time it appears', inner.inStep(1).onFrames(1, 2).onFrames(4), [-1, 1, 2, -1, 1, 2]],
    ['can change how it follows', sequence({ 0: inner.atFrame(1), 2: inner.inStep(0), 5: inner.atFrame(3) }), [1, 1, 0, 1, 2, 3]],
  ];
  for (const [what, part, expected] of cases)
    it(what, () => {
      const { timeline } = symbol(name(), { frames: 6, layers: [part] });
      assert.deepEqual([...timeline.tracks[0]!.drivenFrames!], expected);
    });

  it('plays on from the same frame when it no longer follows, and loops or stops as before', () => {
    const { clip, tick } = onStage(
      symbol(name(), {
        frames: 12,
        layers: [sequence({ 0: inner.inStep(1), 2: show(inner) }), sequence({ 0: inner.inStepOnce(1), 2: show(inner) })],
      }),
    );
    // Both parts are led to frames 1 and 2, then let go. They go on to 3 instead of starting over;
    // after that the first loops to 0, while the second stays on its last frame.
    const seen = Array.from({ length: 6 }, () => (tick(), clip.children.map((child) => child!.frame)));
    assert.deepEqual(seen, [[1, 1], [2, 2], [3, 3], [0, 3], [1, 3], [2, 3]]); // prettier-ignore
  });

  it('lets the clips inside it play on, also after an absence', () => {
    const log: string[] = [];
    const pose = symbol(name(), { frames: 2, layers: [loggingClip(9, log).at({}).onFrames(1)] });
    const { clip, tick } = onStage(
      symbol(name(), { frames: 2, layers: [pose.atFrame(1).onFrames(0, 0)], scripts: { 0: (c) => c.stop() } }),
    );
    tick(2);
    clip.goToAndStop(1);
    tick(2);
    clip.goToAndStop(0);
    tick(2);
    // The pose is held on frame 1 and does not restart, so the clip inside it carries on with 2
    // and 3 when it returns. During the absence nothing is logged.
    assert.deepEqual(log, ['0', '1', '2', '3']);
  });
});

describe('places', () => {
  it('move evenly, rest and jump', () => {
    // From 10 to 18 in four frames is 2 a frame, which gives 12 at frame 1. The cut differs from a
    // move in that frame 8 still has 20 and frame 9 already has 0.
    const part = empty.at({ x: 10, alpha: 0 }).to(4, { x: 18, alpha: 1 }).stayUntil(6).to(8, { x: 20 }).cut(9, { x: 0 });
    const track = symbol(name(), { frames: 11, layers: [part] }).timeline.tracks[0]!;
    assert.deepEqual(
      [0, 1, 4, 6, 7, 8, 9, 10].map((frame) => track.poseAt(frame)[0]),
      [10, 12, 18, 18, 19, 20, 0, 0],
    );
    // Index 9 of a pose is the opacity, here halfway from 0 to 1.
    assert.equal(track.poseAt(2)[9], 0.5);
  });

  it('cannot be changed once a clip has the part, but a copy can', () => {
    const part = empty.at({ x: 10 });
    // Putting the part into a symbol is what locks it; the symbol itself is not needed any
    // further.
    symbol(name(), { layers: [part] });
    assert.throws(() => part.at({ x: 20 }), TypeError);
    assert.throws(() => part.to(1, { x: 20 }), TypeError);
    part.copy().at({ x: 20 });
  });

  it('turn about the registration point, and mirror by a skew', () => {
    const { clip, tick } = onStage(
      symbol(name(), {
        layers: [
          symbol(name(), {})
            .named('turned')
            .at({ x: 100, y: 50, scale: 2, turn: 90, reg: [5, 0] }),
          symbol(name(), {}).named('mirrored').at({ x: 100, mirrored: true }),
        ],
      }),
    );
    tick();
    // Rounds away the tiny errors of sines and cosines. Adding 0 turns a negative zero into a
    // plain one, which a strict comparison would otherwise tell apart.
    const near = ({ x, y }: { x: number; y: number }) => [Math.round(x * 1e6) / 1e6 + 0, Math.round(y * 1e6) / 1e6 + 0];
    assert.deepEqual(near(clip.child('turned')!.fromStage(100, 50)), [5, 0]);
    // Ten pixels down the stage run along the clip's own x axis after the quarter turn. At scale 2
    // they are 5 of its units, which added to the registration point at 5 make 10.
    assert.deepEqual(near(clip.child('turned')!.fromStage(100, 60)), [10, 0]);
    assert.deepEqual(near(clip.child('mirrored')!.fromStage(90, 7)), [10, 7]);
  });
});

describe('what hangs on somebody', () => {
  const hangs = { from: [0, 0], to: [0, 40], bends: 0.15 } as const;
  /** In two parts, like a skirt while somebody walks. */
  const skirt = [0, 5].map((x) => show(square).at({ x }).hanging(hangs));
  const wearer = symbol(name(), { layers: skirt });
  const { clip, tick } = onStage(symbol(name(), { layers: [wearer.at({ x: 100 }).named('she')] }));
  const figure = clip.child('she')!;
  figure.bearing = new Bearing();
  const sheet = new Sheet();
  /** Moves her by each of these distances, and returns how far the hem is then off to the right. */
  const hem = (distances: readonly number[]) =>
    distances.map((distance) => {
      figure.x += distance;
      tick();
      list(clip, sheet, 2, 2);
      // This entry of the matrix says how far a point moves to the right for each unit down. It is
      // halved because the drawing is listed at scale 2, and multiplied by 40, the length of what
      // hangs.
      return (sheet.marks.at(0).matrix[2]! / 2) * 40;
    });
  const still = (ticks: number) => Array.from({ length: ticks }, () => 0);

  // Four steps of 4 to the right leave the hem more than a pixel behind. The 60 ticks of standing
  // still must show it more than a pixel ahead at some time, and at exactly 0 in the end. The next
  // test uses the same figure and counts on that rest.
  it('lags behind her, swings past her once she stands, and comes to rest', () => {
    assert.equal(hem([0])[0], 0);
    assert(hem([4, 4, 4, 4]).every((off) => off < -1));
    const after = hem(still(60));
    assert(Math.max(...after) > 1);
    assert.equal(after.at(-1), 0);
  });

  it('does not swing when she is put somewhere else', () => {
    // Steps of 4 set the hem swinging, but a leap of 300 within one tick counts as a new place and
    // not as walking.
    assert.equal(hem([300])[0], 0);
  });
});

it("when somebody's clip changes, her arm moves on from where it was, joined and at its full length", () => {
  const bone = symbol(name(), { layers: [show(square)] });
  const reach = 40;
  const arm = (turn: number) => {
    // Where the elbow lies when the upper arm hangs 40 long from the origin and is turned: 0, 40
    // at no turn and about -39, 7 at 80 degrees. The forearm starts there, so in each pose the two
    // bones meet exactly.
    const [x, y] = [-reach * Math.sin((turn * Math.PI) / 180), reach * Math.cos((turn * Math.PI) / 180)];
    const forearm = bone.at({ x, y, turn: 2 * turn }).ofLimb('forearm', [0, 0]);
    return symbol(name(), { layers: [forearm, bone.at({ turn }).ofLimb('upper arm')] }).at({});
  };
  const figure = symbol(name(), { frames: 2, layers: frames({ 0: arm(0), 1: arm(80) }), scripts: { 0: (clip) => clip.stop() } });
  const { clip, tick } = onStage(symbol(name(), { layers: [figure.named('she')] }));
  clip.child('she')!.bearing = new Bearing();
  const sheet = new Sheet();
  const elbow = () => {
    tick();
    list(clip, sheet, 1, 1);
    // Layers are listed from front to back, but marks from back to front, so the upper arm comes
    // first here although the forearm is the first layer.
    const [upper, forearm] = sheet.marks.all.map(({ matrix }) => matrix) as [Float64Array, Float64Array];
    // Sends the lower end of the upper arm through its matrix and compares it with the origin of
    // the forearm.
    const apart = Math.hypot(upper[2]! * reach + upper[4]! - forearm[4]!, upper[3]! * reach + upper[5]! - forearm[5]!);
    assert(apart < 0.01, `${apart} pixels lie between upper arm and forearm`);
    // The length of the matrix's second column is the scale along the bone; blending two matrices
    // entry by entry would shorten it on the way.
    const length = Math.hypot(forearm[2]!, forearm[3]!);
    assert(Math.abs(length - 1) < 0.01, `the forearm is drawn ${length} times its length`);
    return [forearm[4]!, forearm[5]!] as const;
  };

  let last = elbow();
  clip.child('she')!.goToAndStop(1);
  for (let i = 0; i < 6; i++) {
    const next = elbow();
    const distance = Math.hypot(next[0] - last[0], next[1] - last[1]);
    // Going there in one leap would move the elbow by about 51 pixels. Each of the six ticks must
    // take it some way, and the last has to leave it at its place in the new pose.
    assert(distance > 0 && distance < 15, `her elbow moves by ${distance} pixels in one tick`);
    last = next;
  }
  assert.deepEqual(last.map(Math.round), [-39, 7]);
});

describe('a press', () => {
  const redSquare = symbol(name(), { layers: [symbol(name(), { layers: [show(square)] }).named('inside')] });
  const scene = symbol(name(), {
    layers: [redSquare.named('top').at({ x: 50, y: 50 }), redSquare.named('below').at({ x: 60, y: 50 })],
  });

  const pressed = (prepare: (clip: Clip) => void, x: number, y: number) => {
    const { clip, stage, tick } = onStage(scene);
    tick();
    for (const part of ['top', 'below']) {
      // The key given in the layers is not the clip's `name`, so the names are set here for the
      // listener to report. The part inside gets none, which is why a press on it is heard as
      // undefined.
      clip.child(part)!.name = part;
      clip.child(part)!.mouseChildren = false;
    }
    prepare(clip);
    // Starts as a word, because undefined already means that a nameless clip was pressed.
    let heard: string | undefined = 'nothing';
    clip.on('press', (touch) => (heard = touch.name));
    stage.press(x, y);
    return heard;
  };
  // The squares reach from 40 to 60 and from 50 to 70 across, so a press at 55 lies on both and
  // the one listed first wins. At a height of 61 it is just below them.
  const cases: [string, (clip: Clip) => void, number, number, string | undefined][] = [
    ['goes to the topmost clip', () => {}, 55, 50, 'top'],
    ['misses a clip that draws nothing there', () => {}, 55, 61, 'nothing'],
    ['passes through a clip that takes no input', (clip) => (clip.child('top')!.mouseEnabled = false), 55, 50, 'below'],
    ['passes through a hidden clip', (clip) => (clip.child('top')!.visible = false), 55, 50, 'below'],
    ['passes through a transparent clip', (clip) => (clip.child('top')!.alpha = 0), 55, 50, 'below'],
    [
      'goes to the nameless part inside a clip whose parts take presses',
      (clip) => (clip.child('top')!.mouseChildren = true),
      55,
      50,
      undefined,
    ],
  ];
  for (const [what, prepare, x, y, expected] of cases) it(what, () => assert.equal(pressed(prepare, x, y), expected));
});

it('only the last finger counts, even if another one rests on the screen', () => {
  const { clip, stage } = onStage(symbol(name(), { layers: [show(square).named('square')] }));
  const canvas = Object.assign(new EventTarget(), {
    ...{ width: 100, height: 100, setPointerCapture() {} },
    getBoundingClientRect: () => ({ left: 0, top: 0, width: 100, height: 100 }),
  });
  listenTo(canvas as unknown as HTMLCanvasElement, stage);
  const events: string[] = [];
  for (const type of ['press', 'click'] as const) clip.child('square')!.on(type, () => events.push(type));
  clip.on('move', () => events.push('move'));
  const [thumb, finger] = [1, 2];
  // The second finger takes over as soon as it comes down. From then on the thumb's moves are
  // ignored, and so is its lifting after the finger has gone.
  for (const [event, pointerId, expected] of [
    ['pointerdown', thumb, 'move press'],
    ['pointerdown', finger, 'move press'],
    ['pointermove', thumb, ''],
    ['pointermove', finger, 'move'],
    ['pointerup', finger, 'click'],
    ['pointermove', thumb, ''],
    ['pointerup', thumb, ''],
  ] as const) {
    canvas.dispatchEvent(Object.assign(new Event(event), { pointerId, buttons: 1, clientX: 5, clientY: 5 }));
    // Taking everything out of the list leaves it empty, so each event is judged by what it alone
    // caused.
    assert.equal(events.splice(0).join(' '), expected, `${event} ${pointerId}`);
  }
});

describe('a button', () => {
  it('shows whether the pointer is over it and whether it is pressed, with a mouse and with a finger', () => {
    const face = symbol(name(), { frames: 4, layers: [show(square)] });
    const { clip, stage, tick } = onStage(
      symbol(name(), { layers: [face.named('button').button(), show(square).at({ x: 50 })] }),
    );
    // Each step builds on the one before. Frame 0 is at rest, 1 under the pointer and 2 pressed;
    // dragging off a pressed button shows 1, and coming back shows 2 again. Three ticks at rest
    // would take an ordinary clip to frame 2, so they also show that a button does not play.
    const steps: [string, () => void, number][] = [
      ['at rest', () => tick(3), 0],
      ['the mouse comes', () => stage.move(5, 5), 1],
      ['presses', () => stage.press(5, 5), 2],
      ['drags away', () => stage.move(50, 5), 1],
      ['and back', () => stage.move(5, 5), 2],
      ['lets go', () => stage.release(5, 5), 1],
      ['goes', () => stage.move(50, 5), 0],
      ['a finger presses', () => stage.press(5, 5), 2],
      ['lets go', () => stage.release(5, 5), 1],
      ['and is gone', () => stage.leave(), 0],
    ];
    for (const [what, happens, frame] of steps) {
      happens();
      stage.hover();
      tick();
      assert.equal(clip.child('button')!.frame, frame, what);
    }
  });
});

it('a callback that schedules itself again does not run again in the same tick', () => {
  const { tick } = onStage(empty);
  let steps = 0;
  // The delay of 20 is shorter than a tick, so the callback is due again in every tick. If one
  // that was added during a tick could still run in it, three ticks would count more than three
  // steps.
  const again = () => void (steps++, after(20, again));
  after(20, again);
  tick(3);
  assert.equal(steps, 3);
});
