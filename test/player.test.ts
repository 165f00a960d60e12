/** Every room, played by somebody who knows its moves. */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { state } from '../src/game/state.ts';
import { outcome, play } from '../tools/play/player.ts';
import { openStage, rooms } from '../tools/play/rooms.ts';

for (const room of rooms)
  it(`${room.name} can be won with any luck, in haste and at leisure`, async () => {
    await openStage(room);
    for (let seed = 1; seed <= 8; seed++) {
      let last = 0;
      for (const { tick } of play(room.level, { seed, wait: seed % 4 === 0 ? 500 : 0, carry: seed })) last = tick;
      assert(state.levelupDone, `seed ${seed}: ${outcome(room.level, last)}`);
    }
  });
