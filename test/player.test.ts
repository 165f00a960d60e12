/** Every room, played by the automatic player, who knows its moves. */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import type { Carrying } from '../src/game/level.ts';
import { find } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import type { Box } from '../src/stage/box.ts';
import { boundsOf, marksOf } from '../src/stage/index.ts';
import { outcome, play } from '../tools/play/player.ts';
import { openStage, rooms } from '../tools/play/rooms.ts';

for (const room of rooms)
  it(`${room.name} can be won with different random numbers, by fast and by slow players`, async () => {
    await openStage(room);
    for (let seed = 1; seed <= 8; seed++) {
      let last = 0;
      for (const { tick } of play(room.level, { seed, wait: seed % 4 === 0 ? 500 : 0, carry: seed })) last = tick;
      assert(state.levelupDone, `seed ${seed}: ${outcome(room.level, last)}`);
    }
  });

/** Things that disappear without being taken: wiped away, thrown, fallen or hopped off; and the hand that follows a mouse. */
const disappearing = ['dirt', 'dust', 'pencil', 'photo1', 'rabbit2', 'bigHand'];

for (const room of rooms)
  it(`in ${room.name} everything that is visible at first, and is not taken, is visible at the end`, async () => {
    await openStage(room);
    const taken = new Set(disappearing);
    let atFirst: string[] = [];
    for (const { tick, touch } of play(room.level)) {
      if (tick === 0) atFirst = [...state.currentStep!.timeline.slots.keys()].filter((name) => find(name).isSeen);
      if (touch?.kind !== 'take' || !('as' in touch.move)) continue;
      for (const name of [...touch.paths, ...Object.keys(touch.move.leaving ?? {})]) taken.add(name);
    }
    const lost = atFirst.filter((name) => !taken.has(name) && !find(name).isSeen);
    assert.deepEqual(lost, []);
  });

/** The pictures of all things that somebody holds or that have been put down, where they are visible now. */
const things = () => marksOf(state.root!).filter(({ thing }) => thing);
const middle = ([left, top, right, bottom]: Box) => [(left + right) / 2, (top + bottom) / 2] as const;

/** Whether the thing shows on its way. People land by themselves, the apron is worn at once, the fridge hides the apples. */
const glidesVisibly = ({ as, key }: Carrying) => !['Dbaby', 'Dmom'].includes(as) && !['h_apron', 'm_apple'].includes(key);

for (const room of rooms)
  it(`in ${room.name} a thing that is put down glides to its place without a jump`, async () => {
    await openStage(room);
    let put = { key: '', at: [0, 0] as readonly [number, number], before: new Set<unknown>(), ticks: Infinity };
    for (const { touch } of play(room.level)) {
      if (++put.ticks < 8) {
        const { key, at, before, ticks } = put;
        const places = things().flatMap(({ look, left, top, right, bottom }) =>
          before.has(look) ? [] : [middle([left, top, right, bottom])],
        );
        const distance = ([x, y]: readonly [number, number]) => Math.hypot(x - at[0], y - at[1]);
        const [next] = places.sort((one, other) => distance(one) - distance(other));
        assert(next, `${key} cannot be seen after ${ticks} ticks`);
        assert(distance(next) < (ticks === 1 ? 30 : 60), `${key} jumps by ${distance(next)} pixels in tick ${ticks}`);
        put.at = next;
      }
      if (touch?.kind !== 'put' || !('as' in touch.move) || !glidesVisibly(touch.move)) continue;
      const at = middle(boundsOf(find(touch.move.as)));
      put = { key: touch.move.key, at, before: new Set(things().map(({ look }) => look)), ticks: 0 };
    }
  });
