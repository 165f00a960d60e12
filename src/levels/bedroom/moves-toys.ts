/** Five soft toys go into the wardrobe and five hard ones into their basket, in any order. */
import { takeRandom } from '../../game/chance.ts';
import { memory } from '../../game/memory.ts';
import { closeWardrobe } from './moves-wardrobe.ts';
import { bring, each, hidden, pemma, setParts, shown, type BedroomMove } from './words.ts';

/**
 * Draws Pemma's wishes at random from two lists, one of soft toys and one of hard ones, until each
 * list is empty. A move notes the toy in hand before its clip starts, and the clip's two reports
 * then show that toy in its place and draw the next. Between the two rounds she closes the
 * wardrobe, dusts it and goes over to the basket.
 */
const five = [1, 2, 3, 4, 5] as const;
/**
 * The numbers 1 to 5 as a type, so that `soft${Five}1` admits soft51 but not soft61.
 */
type Five = (typeof five)[number];

/**
 * The two hand fields start with a valid name only to have one; `then` overwrites them before an
 * answer reads them.
 */
const toys = memory(() => ({
  /** Not wished for yet. The toy that lies about has the same name without the last digit. */
  softArray: five.map((n) => `soft${n}1` as const),
  hardArray: five.map((n) => `hard${n}1` as const),
  /** What Pemma is putting away. */
  softInHand: 'soft11' as `soft${Five}1`,
  hardInHand: 'hard11' as `hard${Five}1`,
}));

/**
 * A drawn soft31 becomes the wish h_soft31, the key of the move that takes soft3. When nothing is
 * left to draw, the wish is h_door2, which closes the wardrobe.
 */
export function randomHintSoft(): void {
  const toy = takeRandom(toys.softArray);
  pemma.wants(toy ? `h_${toy}` : 'h_door2');
}

/**
 * The same for the hard toys, but with an empty list the wish goes on to h_baby5.
 */
function randomHintHard(): void {
  const toy = takeRandom(toys.hardArray);
  pemma.wants(toy ? `h_${toy}` : 'h_baby5');
}

export const toyMoves: readonly BedroomMove[] = [
  bring(pemma, 'baby4', {
    key: 'h_baby3',
    take: 'rocker.h11.baby7',
    leaving: { rocker: 'empty' },
    pose: 'normal',
    bubble: { x: 335, y: 120, scaleX: -1 },
    then: randomHintSoft,
  }),
  {
    family: five.map((n) => ({
      key: `h_soft${n}1`,
      take: `soft${n}`,
      as: `Dsoft${n}`,
      to: 'baby4',
      // The path goes through b1, the name that the rig gives to its drop_toy clip, and the toy's
      // name picks the look she holds.
      then() {
        toys.softInHand = `soft${n}1`;
        setParts({ baby4: 'drop_toy', 'baby4.b1.toy': toys.softInHand });
      },
    })),
    answers: {
      showSoftToy: () => setParts(each([toys.softInHand], shown)),
      softToyDropped() {
        setParts({ baby4: 'normal' });
        randomHintSoft();
      },
    },
  },
  {
    key: 'h_door2',
    hand: 'door2',
    touch: 'door1',
    // openWardrobe has hidden the dust, so it is shown again here for h_duster to wipe away.
    then() {
      closeWardrobe();
      setParts({ dust: shown, baby4: 'normal' });
      pemma.wants('h_duster');
    },
  },
  {
    key: 'h_duster',
    take: 'duster',
    as: 'Dduster',
    leaving: { duster: 1 },
    to: 'baby4',
    then: () => setParts({ baby4: 'clean', dust: hidden }),
    answers: {
      dusterDoneB() {
        setParts({ baby4: 'normal' });
        pemma.wants('h_baby4');
      },
    },
  },

  bring(pemma, 'baby5', {
    key: 'h_baby4',
    take: 'baby4',
    pose: 'normal',
    bubble: { x: 600, y: 210, scaleX: 1 },
    then: randomHintHard,
  }),
  {
    family: five.map((n) => ({
      key: `h_hard${n}1`,
      take: `hard${n}`,
      as: `Dhard${n}`,
      to: 'baby5',
      // The scene's basket stays hidden until hardToyDropped. That is why showHardToy marks the
      // toy in both baskets: in the clip's for now, and in the scene's for when it comes back.
      then() {
        toys.hardInHand = `hard${n}1`;
        setParts({ baby5: 'drop_toy', 'baby5.b1.toy': toys.hardInHand, basketT: hidden });
      },
    })),
    answers: {
      // Meanwhile her clip shows a basket of its own
      showHardToy: () => setParts(each([`baby5.b1.basketT.${toys.hardInHand}`, `basketT.${toys.hardInHand}`], shown)),
      hardToyDropped() {
        setParts({ baby5: 'normal', basketT: shown });
        randomHintHard();
      },
    },
  },
];
