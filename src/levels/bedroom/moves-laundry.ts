/** Five dirty clothes go into the laundry, in any order; and then a curtain, with which the rabbit has played. */
import { takeRandom } from '../../game/chance.ts';
import { later } from '../../game/later.ts';
import { memory } from '../../game/memory.ts';
import { bring, each, hidden, pemma, setParts, shown, type BedroomMove } from './words.ts';

const five = [1, 2, 3, 4, 5] as const;

const laundry = memory(() => ({
  /** Not wished for yet. What lies about has the same name without the last digit. */
  dirtyArray: five.map((n) => `dirty${n}1` as const),
  /** What Pemma is putting away, by its names in the basket. */
  inHand: [] as (`dirty${(typeof five)[number]}1` | 'curtain11' | 'curtain21')[],
  /** Until three clothes are away the rabbit hops now and then. */
  isRabbitPlayful: true,
}));

export function rabbitHops(): void {
  later(300, () => {
    if (!laundry.isRabbitPlayful) return;
    setParts({ rabbit2: 'jump' });
    later(50, () => {
      if (!laundry.isRabbitPlayful) return;
      setParts({ rabbit2: 'normal' });
      rabbitHops();
    });
  });
}

function randomHintDirty(): void {
  const cloth = takeRandom(laundry.dirtyArray);
  if (cloth) pemma.wants(`h_${cloth}`);
  else setParts({ baby1: 'angry' });
}

export const laundryMoves: readonly BedroomMove[] = [
  bring(pemma, 'baby1', {
    key: 'h_baby5',
    take: 'baby5',
    pose: 'normal',
    bubble: { x: 560, y: 110, scaleX: 1 },
    then: randomHintDirty,
  }),
  {
    family: five.map((n) => ({
      key: `h_dirty${n}1`,
      // Two small socks on a table full of things
      hand: n > 3 ? `dirty${n as 4 | 5}` : undefined,
      take: `dirty${n}`,
      as: `Ddirty${n}`,
      to: 'baby1',
      then() {
        laundry.inHand = [`dirty${n}1`];
        setParts({ baby1: 'drop_dirty_cloth', 'baby1.b1.cloth': `dirty${n}1`, basketD: hidden });
        if (!laundry.dirtyArray.length) setParts({ rabbit2: 'pull_curtain' });
      },
    })),
    answers: {
      // Meanwhile her clip shows a basket of its own
      showDirty() {
        for (const thing of laundry.inHand) setParts(each([`baby1.b1.basketD.${thing}`, `basketD.${thing}`], shown));
      },
      dirtyDropped() {
        setParts({ baby1: 'normal', basketD: shown });
        if (laundry.dirtyArray.length === 2) {
          laundry.isRabbitPlayful = false;
          setParts({ rabbit2: 'normal' });
        }
        randomHintDirty();
      },
      angryDone: () => setParts({ baby1: 'shout', rabbit2: 'tense', curtain1: 1 }),
      shoutOnRabbit() {
        setParts({ baby1: 'normal', rabbit2: 'jump_on_table' });
        pemma.stopsWishing();
      },
      rabbitRan() {
        setParts({ rabbit1: hidden, rabbit2: hidden, baby1: 'normal' });
        pemma.wants('h_curtain');
      },
    },
  },
  {
    key: 'h_curtain',
    hand: 'curtain',
    take: ['curtain1', 'curtain2'],
    as: 'Dcurtain',
    leaving: { curtain1: hidden, curtain2: hidden },
    handThen: 28,
    to: 'baby1',
    then() {
      laundry.inHand = ['curtain11', 'curtain21'];
      setParts({ baby1: 'drop_dirty_cloth', basketD: hidden });
    },
    answers: {
      curtainDropped() {
        setParts({ baby1: 'normal', basketD: shown });
        pemma.wants('h_baby2');
      },
    },
  },
];
