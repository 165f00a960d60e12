/** What Pemma and Mom wish for in the living room, and the two bubbles in which it is seen: Pemma's is pink, Mom's blue. */
import { momPortrait, momPortraitMirrored, pemmaLaughingMirrored, pemmaPortrait, seenInThought } from '../../cast/portraits.ts';
import { cloud, inCloud, thought, thoughtBubble, wishPictures, word } from '../../props/thoughts.ts';
import { wholeFish } from './cutouts.ts';

/**
 * A function and not a constant, because both bubbles show this picture and each table should
 * build its own. The glass and the cupboard door are made the same way.
 */
const jug = () => thought('hints/juice-jug-hint', 0, 0, 60);
const glass = () => thought('hints/juice-glass-hint', 0, 0, 44);
const cupboardDoor = () => thought('hints/cupboard-door-hint', 0, 0, 26);
const toyRabbit = () => thought('toys/toy-rabbit', 0, 0, 58, { turn: -7.5 });

/**
 * Built once as a symbol, since the picture needs its own scale and registration point before it
 * is placed in the cloud.
 */
const vacuumCleaner = seenInThought('mskcopy10dvaz', 'cleaning/vacuum-cleaner-whole', { y: -40, scale: 0.16, reg: [151, 0] });

/**
 * Each row gives wish names with their frames, then the picture for all of them: the three flowers
 * have frames 2, 3 and 4 but share one picture. Frames count from 0, so 32 is the highest that
 * fits in 33. A wish made with `pemma.wants('h_baby3')` thus leads to frame 15 and her portrait.
 * Frame numbers hold for this table alone: `m_sofa` is 29 here and 21 in Mom's.
 */
const pemmaWishes = wishPictures(
  'Mc_hintbubble3',
  33,
  [cloud(0.299, 385.3, -213.2, 'pink')],
  [
    [{ h_jug: 0 }, jug()],
    [{ h_glass: 1 }, glass()],
    [{ h_flower1: 2, h_flower2: 3, h_flower3: 4 }, thought('living-room/pink-flower', 0, 0, 74)],
    [{ h_soft31: 8, h_toy: 9 }, toyRabbit()],
    [{ h_soft21: 10 }, thought('toys/toy-fish-upright', 0, 0, 56, { skew: [55, -125] })],
    [{ h_soft11: 11 }, thought('toys/rag-doll', 0, 0, 50, { skew: [39.2, -140.8] })],
    [{ h_baby3: 15, h_baby31: 16 }, pemmaPortrait.at(inCloud(0, 0))],
    [{ h_baby4: 17, h_baby5: 18, h_baby7: 19, h_book1: 20 }, pemmaLaughingMirrored.at(inCloud(0, 0))],
    [{ h_book: 21 }, thought('hints/books-hint', 0, 0, 84)],
    [{ h_baby6: 22 }, wholeFish.at(inCloud(0, 0, { scale: 1.15, mirrored: true }))],
    [{ h_food: 23 }, [thought('animals/fish/fish-food-jar-lid', -2.5, -21, 40), thought('animals/fish/fish-food-jar', 0, 2, 64)]],
    [{ h_photo: 24 }, thought('living-room/granny-photo', 0, 0, 84, { skew: [-1.2, -3] })],
    [{ h_shoe1: 26 }, thought('carried/black-shoes-carried', 0, 0, 76)],
    [{ h_shoe2: 27 }, thought('clothes/purple-shoes', 0, 0, 76)],
    [{ m_sofa: 29 }, momPortrait.at(inCloud(0, 0))],
    [{ think: 31 }, [...word('Mom', -18), ...word('came', 2), ...word('back', 22)]],
    [{ h_door: 32 }, cupboardDoor()],
  ],
);

/**
 * No colour is given to the cloud, which leaves it blue. Take care with two similar names:
 * `m_door` shows Mom's mirrored portrait, but `m_door2` the cupboard door.
 */
const momWishes = wishPictures(
  'Mc_hintbubble3drag',
  26,
  [cloud(0.287, 386.9, -211.2)],
  [
    [{ m_jug: 0 }, jug()],
    [{ m_glass: 1 }, glass()],
    [{ m_basket: 7 }, thought('clothes/laundry-basket-full', 0, 0, 78)],
    [{ m_duster: 8 }, thought('hints/duster-hint', 0, 0, 20, { mirrored: true })],
    [{ m_album: 15 }, thought('living-room/photo-album', 0, 0, 56)],
    [{ m_remote: 18 }, thought('living-room/remote-control', 0, 0, 50)],
    [{ m_door: 19 }, momPortraitMirrored.at(inCloud(0, 0))],
    [{ m_sofa: 21, m_mom1: 22, m_tv: 23 }, momPortrait.at(inCloud(0, 0))],
    [{ m_cleaner: 24 }, vacuumCleaner.at(inCloud(0, 0))],
    [{ m_door2: 25 }, cupboardDoor()],
  ],
);

/**
 * The table passed in decides which wishes a bubble can show. `h_baby3` has a row only in Pemma's
 * and `m_tv` only in Mom's, so a new wish must be added to the table of whoever has it.
 */
export const pemmaBubble = thoughtBubble('hintbubble3', 'actHintH', pemmaWishes, 4);
export const momBubble = thoughtBubble('hintbubble3mom', 'actHintM', momWishes, 9);
