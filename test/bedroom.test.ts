/*
 * Plays the bedroom, level 2, without a browser and checks its animation tick by tick. The first
 * group starts the level and follows the horse, the rabbit and Pemma's gaze. The other groups open
 * the scene directly, set clips to a label and compare the boxes that the stage would draw, which
 * `boxesOf` finds by listing the stage with and without a clip.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find, setParts } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { bedroom } from '../src/levels/bedroom/scene.ts';
import { list } from '../src/stage/draw.ts';
import type { Clip } from '../src/stage/index.ts';
import { Sheet } from '../src/stage/sheet.ts';
import { playUntil, startLevel, tick } from './room.ts';
import { openScene } from './scene.ts';

describe('the bedroom', () => {
  beforeEach(() => startLevel(2));

  it('the rocking horse comes to rest while Pemma thinks, and stands still until she wants to be lifted off', () => {
    const horse = find('rocker.h11');
    playUntil(() => find('rocker.h11.baby7').label === 'think');
    let before = horse.frame;
    // The horse may not jump to its rest position: it advances one frame per tick, and after 23
    // comes 0, which ends the loop.
    while (horse.frame > 0) {
      tick();
      assert.equal(horse.frame, (before + 1) % 24);
      before = horse.frame;
    }
    playUntil(
      () => state.nextAction === 'h_baby3',
      () => assert.equal(horse.frame, 0),
    );
  });

  it('the rabbit hops now and then', () => {
    const rabbit = find('rabbit2');
    tick(301);
    assert.equal(rabbit.label, 'jump');
    tick(51);
    assert.equal(rabbit.label, 'normal');
  });

  it("Pemma's eyes follow the rabbit that leaps over her", () => {
    const [pemma, rabbit] = [find('baby1'), find('rabbit2')];
    // Taken once and read again after later ticks, so the gaze must be updated in place, not
    // replaced by a new object.
    const { gaze } = pemma.bearing!;
    playUntil(() => rabbit.label === 'jump_on_table');
    tick(30);
    // After 30 ticks of the leap she looks well to her left on the stage, and 20 ticks later well
    // to the right.
    assert(gaze.strength > 0.9 && gaze.x < pemma.x - 50);
    tick(20);
    assert(gaze.strength > 0.9 && gaze.x > pemma.x + 50);
    // Without the rabbit there is nothing left to look at, and NaN would make her irises vanish
    playUntil(() => !rabbit.isSeen);
    assert(Number.isFinite(gaze.x));
  });
});

/** The boxes of all pictures that the stage shows only because of this clip. */
function boxesOf(clip: Clip): number[][] {
  const boxes = () => {
    // A new sheet for each listing, so that marks from the first do not mix with the second.
    const sheet = new Sheet();
    list(state.currentStep!, sheet, 1, 1);
    return sheet.marks.all.map(({ left, top, right, bottom }) => [left, top, right, bottom]);
  };
  const all = boxes();
  clip.visible = false;
  const others = boxes().map(String);
  clip.visible = true;
  return all.filter((box) => {
    const at = others.indexOf(String(box));
    // Each box of the others cancels one equal box. If a box occurs twice with the clip and once
    // without it, one remains as the clip's own.
    if (at >= 0) others.splice(at, 1);
    return at < 0;
  });
}

describe('What Pemma puts down in the bedroom does not jump when it passes from her clip to the room', () => {
  for (const [things, who, label, held, frame, where] of [
    ['soft', 'baby4', 'drop_toy', 'toy', 8, ''],
    ['hard', 'baby5', 'drop_toy', 'toy', 10, 'basketT.'],
    ['dirty', 'baby1', 'drop_dirty_cloth', 'cloth', 9, 'basketD.'],
  ] as const)
    for (const n of [1, 2, 3, 4, 5])
      it(`${things}${n}1`, () => {
        const { play } = openScene(bedroom);
        setParts({ [who]: label, [`${who}.b1.${held}`]: `${things}${n}1` });
        play(frame);
        const there = boxesOf(find(`${where}${things}${n}1`));
        // For two boxes, the jump is the largest shift of any side: 10, 10, 50, 50 against 12, 9,
        // 53, 50 gives 3.
        const jumps = boxesOf(find(`${who}.b1.${held}`)).flatMap((box) =>
          there.map((other) => Math.max(...box.map((side, i) => Math.abs(side - other[i]!)))),
        );
        // The closest pair decides. If either clip shows nothing there are no pairs, the minimum
        // is Infinity and the test fails.
        assert.ok(Math.min(...jumps) < 5, `the room shows it ${Math.min(...jumps)} pixels from where she lets it go`);
      });
});

describe('Mom comes into the bedroom and leaves it', () => {
  for (const [who, label, offStageAt] of [
    ['mom3', 'go_out_dress', 18],
    ['mom4', 'come_in1', 0],
  ] as const)
    it(`${label}: she is completely off stage after ${offStageAt} ticks`, () => {
      const { play } = openScene(bedroom);
      setParts({ [who]: label });
      play(offStageAt);
      // The stage is 800 wide and she leaves to the right, so a box is off stage once its left
      // edge reaches 800. A box beyond the left edge would still be reported.
      assert.deepEqual(
        boxesOf(find(who)).filter(([left]) => left! < 800),
        [],
      );
    });
});
