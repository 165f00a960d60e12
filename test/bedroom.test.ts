import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find, hidden, now } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { bedroom } from '../src/levels/bedroom/scene.ts';
import { list } from '../src/stage/draw.ts';
import { Sheet } from '../src/stage/sheet.ts';
import { open, playUntil, tick } from './room.ts';
import { openScene } from './scene.ts';

describe('the bedroom', () => {
  beforeEach(() => open(2));

  it('lets the horse come to rest while Pemma thinks, so that it does not stir when she is lifted off', () => {
    const horse = find('rocker.h11');
    playUntil(() => find('rocker.h11.baby7').label === 'think');
    let before = horse.frame;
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

  it('lets the rabbit hop now and then', () => {
    const rabbit = find('rabbit2');
    tick(301);
    assert.equal(rabbit.label, 'jump');
    tick(51);
    assert.equal(rabbit.label, 'normal');
  });
});

/** The boxes of all pictures on stage. */
function boxes(): number[][] {
  const sheet = new Sheet();
  list(state.currentStep!, sheet, 1, 1);
  return sheet.marks.map(({ left, top, right, bottom }) => [left, top, right, bottom]);
}

describe('What Pemma lets go of in the bedroom already lies as the room then shows it', () => {
  for (const [things, who, label, held, frame, basket] of [
    ['soft', 'baby4', 'drop_toy', 'toy', 8, null],
    ['hard', 'baby5', 'drop_toy', 'toy', 10, 'basketT'],
    ['dirty', 'baby1', 'drop_dirty_cloth', 'cloth', 9, 'basketD'],
  ] as const)
    for (const n of [1, 2, 3, 4, 5])
      it(`${things}${n}1`, () => {
        const { play } = openScene(bedroom);
        now({ [who]: label, [`${who}.b1.${held}`]: `${things}${n}1` });
        play(frame);
        // Her clip brings a basket along, full of the same things
        if (basket) now({ [`${who}.b1.${basket}`]: hidden });
        const [inHand, inRoom] = [find(`${who}.b1.${held}`), find(`${basket ? `${basket}.` : ''}${things}${n}1`)];
        inHand.visible = inRoom.visible = false;
        const others = new Set(boxes().map(String));
        const [hers, rooms] = [inHand, inRoom].map((thing) => {
          thing.visible = true;
          const seen = boxes().filter((box) => !others.has(String(box)));
          thing.visible = false;
          return seen;
        });
        const jumps = hers!.flatMap((box) =>
          rooms!.map((other) => Math.max(...box.map((side, i) => Math.abs(side - other[i]!)))),
        );
        assert.ok(Math.min(...jumps) < 5, `it jumps by ${Math.min(...jumps)}`);
      });
});
