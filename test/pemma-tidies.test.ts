/*
 * Checks that things do not jump when they pass between Pemma's clip and the room, or from her to
 * Mom. The same thing exists as separate clips, one in her hands and one in the room, so each test
 * plays up to the tick of the handover, measures both with placeOf, and compares them with
 * assertStays. A last test records when the sounds of drinking start and stop.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find, hidden, setParts, shown } from '../src/game/scene.ts';
import { useSoundPlayer } from '../src/game/sounds.ts';
import { tidying } from '../src/levels/living-room/memory.ts';
import { livingRoom } from '../src/levels/living-room/scene.ts';
import type { Clip } from '../src/stage/index.ts';
import { openScene, type Scene } from './scene.ts';

const toys = { soft11: 'ragDoll', soft21: 'toyFish', soft31: 'toyRabbit' } as const;
const symbols = {
  ragDoll: 'kcbzxbzxbxbxbcbcgnscczcopy7',
  toyFish: 'ffiscopy',
  toyRabbit: 'rabbittoycopy2',
  flower: 'ff',
  starBook: 'booka',
  storyBook: 'PRISTORYBOOK1',
  fishBowl: 'Mc_Fishpot',
  photo: 'photogranynpemma',
  photoOnTable: 'photogranynpemmacopy3',
  fallingPhoto: 'photogranynpemmacopy4',
} as const;

/** The thing in somebody's hands: its clip inside hers, if it is visible. */
function findHeld(by: Clip, thing: keyof typeof symbols): Clip | undefined {
  // A hidden clip ends the search for everything inside it, so a thing that is present but not
  // shown counts as not held. The search goes depth first and returns the first match.
  if (!by.isSeen) return;
  if (by.symbol.name === symbols[thing]) return by;
  for (const part of by.children) {
    const found = part && findHeld(part, thing);
    if (found) return found;
  }
  return;
}

/** Three points of the stage in the thing's own pixels. Together they determine its position, size and rotation. */
const placeOf = (thing: Clip | undefined) => {
  assert.ok(thing, 'the thing is not visible there');
  return [thing.fromStage(0, 0), thing.fromStage(800, 0), thing.fromStage(0, 480)];
};
type PlaceOnStage = ReturnType<typeof placeOf>;

function assertStays(before: PlaceOnStage, after: PlaceOnStage): void {
  // The largest of the three distances counts, so a wrong size or rotation fails even if one point
  // fits. The distances are in the thing's own pixels: at half size, one pixel of the stage counts
  // as two.
  const jump = Math.max(...before.map(({ x, y }, i) => Math.hypot(x - after[i]!.x, y - after[i]!.y)));
  assert.ok(jump < 1, `it is shown ${jump} pixels from where it was`);
}

describe('Pemma tidies the living room', () => {
  let play: Scene['play'];
  beforeEach(() => {
    ({ play } = openScene(livingRoom));
    setParts({ baby3: shown, baby4: shown, baby6: shown, baby7: shown, mom1: shown });
    setParts({ 'pot.Dflower1': hidden, 'pot.Dflower2': hidden, 'pot.Dflower4': hidden, fish: hidden, photo1: hidden });
  });

  for (const toy of ['soft11', 'soft21', 'soft31'] as const)
    it(`${toy}: it does not jump when it lands in the basket, neither in her clip nor in the room`, () => {
      setParts({ [`basketS.${toy}`]: hidden });
      tidying.wishedToy = toy;
      setParts({ baby3: 'drop_toy' });
      play(11);
      const [hers, rooms] = ['baby3.b1.basketS', 'basketS'].map((basket) => find(`${basket}.${toy}`));
      assert.deepEqual([hers!.visible, rooms!.visible], [false, false]);
      const inHand = placeOf(findHeld(find('baby3.b1.toy'), toys[toy]));
      // The room's toy is shown by hand for this comparison, since findHeld sees only visible
      // things. The toy inside is looked up because the basket's clip may have other pixels of its
      // own than the one in her hand.
      setParts({ [`basketS.${toy}`]: shown });
      assertStays(inHand, placeOf(findHeld(rooms!, toys[toy])));
      play(1);
      assert.ok(hers!.visible);
      assertStays(placeOf(hers), placeOf(rooms));
    });

  it('puts each flower into the next free place in the pot, without a jump', () => {
    for (const flower of ['Dflower1', 'Dflower2', 'Dflower4']) {
      // Going to another label first makes each round enter drop_flower from its start. The
      // flowers of earlier rounds stay in the pot, so the next one has to find the next free
      // place.
      setParts({ baby3: 'normal' });
      setParts({ baby3: 'drop_flower' });
      play(7);
      const inPot = find(`pot.${flower}`);
      assert.equal(inPot.visible, false);
      // The flower in the pot can be measured while still hidden, since placeOf needs only the
      // clip and not its visibility.
      assertStays(placeOf(findHeld(find('baby3.b1_flower'), 'flower')), placeOf(inPot));
      play(1);
      assert.equal(inPot.visible, true);
      play(12);
    }
  });

  for (const [who, label, frame, thing, whose] of [
    ['baby4', 'place_magazine', 8, 'starBook', 'book11'],
    ['baby4', 'place_magazine', 8, 'storyBook', 'book21'],
    ['baby6', 'fish_food', 0, 'fishBowl', 'fish'],
    ['baby6', 'fish_food', 0, 'photoOnTable', 'photo1'],
    ['baby6', 'fish_food', 82, 'fallingPhoto', 'photo2'],
  ] as const)
    it(`${label}: ${whose} does not jump when it passes between her clip and the room`, () => {
      setParts({ [who]: label });
      // With 0 no tick passes: the thing has to be in place in the very first frame of the label.
      play(frame);
      assertStays(placeOf(findHeld(find(who), thing)), placeOf(find(whose)));
    });

  it('when she hands Mom the photo, exactly one of them has it at any time', () => {
    setParts({ baby7: 'normal', mom1: 'normal' });
    // Both labels are set in one call so that the two clips run in step; the photo changes hands
    // between ticks 7 and 8.
    setParts({ baby7: 'give_photo', mom1: 'take_photo' });
    play(7);
    const hers = placeOf(findHeld(find('baby7'), 'photo'));
    assert.equal(findHeld(find('mom1'), 'photo'), undefined);
    play(1);
    assert.equal(findHeld(find('baby7'), 'photo'), undefined);
    assertStays(hers, placeOf(findHeld(find('mom1'), 'photo')));
  });

  it('when she and Mom drink at the same time, both sounds play to their end', () => {
    const heard: [from: number, to: number][] = [];
    let tick = 0;
    useSoundPlayer({
      play(id) {
        const time: [number, number] = [tick, Infinity];
        heard.push(time);
        // Only the first stop counts, because a later one has a higher tick. A sound that is never
        // stopped keeps Infinity as its end.
        return { id, volume: 1, stop: () => (time[1] = Math.min(time[1], tick)) };
      },
      volume: 1,
      muted: false,
    });
    setParts({ baby1: 'drink_juice' });
    play(120, () => {
      if (tick++ === 20) setParts({ mom1: 'drink_juice' });
    });
    // Mom's sound starts at 31 while Pemma's is still playing. If the two shared one handle and
    // hers were stopped for it, the first pair would read 8, 31 instead of 8, 56.
    assert.deepEqual(heard, [[8, 56], [31, 84]]);
  }); // prettier-ignore
});
