/** Pemma hangs up her toys beside the laundry, and Mom comes out to see it. */
import { takeRandom } from '../../game/chance.ts';
import { later } from '../../game/later.ts';
import { laugh } from '../../game/people.ts';
import { startEffect } from '../../game/sounds.ts';
import { hangUp } from './hanging.ts';
import { gardenMemory } from './memory.ts';
import { bring, each, hidden, mom, pemma, setParts, shown, type GardenMove } from './words.ts';

/**
 * `pins` are the ones that leave the basket with a toy, and `to` is what hangUp brings onto the
 * rack, the toy first. The three toys use up pin13 to pin16, so pin17 is still in the basket for
 * the game with the pin.
 */
const toys = [
  { key: 'soft11_h', washed: 'soft13', carried: 'Dsoft11', pins: ['pin13', 'pin14'], to: ['soft14', 'pin13', 'pin14'] },
  { key: 'soft21_h', washed: 'soft23', carried: 'Dsoft21', pins: ['pin15'], to: ['soft24', 'pin15'] },
  { key: 'soft41_h', washed: 'soft43', carried: 'Dsoft41', pins: ['pin16'], to: ['soft44', 'pin16'] },
] as const;

/** The next toy in the clean water. When all hang on the rack there is a pin left to play with. */
function randomHintSoft(): void {
  setParts({ baby6: 'normal' });
  // As soon as no toy is left to draw, the `??` turns the wish into 'pin_h'. This runs on her
  // arrival and again after each toy, so the number of toys is written nowhere else.
  pemma.wants(takeRandom(gardenMemory.softArray) ?? 'pin_h');
}

export const hangingMoves: readonly GardenMove[] = [
  bring(pemma, 'baby6', {
    key: 'baby6_h',
    take: 'swing',
    leaving: { swing: 1 },
    pose: 'normal',
    bubble: { x: 730, y: 200, scaleX: 1 },
    then: randomHintSoft,
  }),
  {
    family: toys.map(({ key, washed, carried, pins }) => ({
      key,
      take: `bucketC.${washed}` as const,
      as: carried,
      leaving: each([`bucketC.${washed}`, ...pins.map((pin) => `basket.${pin}` as const)], hidden),
      to: 'baby6' as const,
      // The key goes into the clip as its toy, so one 'hang_toy' clip serves for all three.
      then: () => setParts({ baby6: 'hang_toy', 'baby6.b1.toy': key }),
    })),
    answers: {
      // Looks the toy up by Pemma's wish, which stays the same until hangToyDone draws the next.
      // The `!` relies on that: with any other wish, find would return nothing.
      showHangToy: () => hangUp(-43, toys.find(({ key }) => key === pemma.wish)!.to),
      hangToyDone: randomHintSoft,
    },
  },
  {
    key: 'pin_h',
    hand: 'pin',
    take: 'hitPin',
    as: 'Dpin',
    leaving: { 'basket.pin16': hidden, 'basket.pin17': hidden },
    to: 'baby6',
    // She plays for a moment before Mom appears. mom2 has been hidden since Mom carried the
    // smoothie inside.
    then() {
      setParts({ baby6: 'play_with_pin' });
      later(20, () => {
        setParts({ mom2: [shown, 'come_out'] });
        startEffect('appear');
      });
    },
    answers: {
      cameOutside() {
        // 'normal1' stands exactly where the walk out of the house ends, so the change of clip
        // does not show.
        setParts({ mom2: 'normal1', hintM: { x: 310, y: 50, scaleX: -1 } });
        mom.wants('mom9_m');
      },
    },
  },
  bring(mom, 'mom3', {
    key: 'mom9_m',
    take: 'mom2',
    leaving: { mom2: [hidden, 'blank'], Dmom: 0 },
    pose: 'great_job',
    bubble: { x: 503.35, y: 97.75, scaleX: 1 },
    // Pemma stops playing, and the pin is back in the basket.
    then: () => setParts({ baby6: 'normal', 'basket.pin17': shown }),
    answers: {
      // The two take turns: Mom's praise ends and Pemma thanks her, then Pemma's thanks end and
      // both laugh.
      greatJob: () => setParts({ mom3: 'normal', baby6: 'thanx' }),
      pemma6SaidThanx() {
        setParts({ mom3: 'laugh', baby6: 'end_laugh' });
        laugh();
      },
    },
  }),
];
