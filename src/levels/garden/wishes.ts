/** What Pemma and Mom wish for in the garden, what Pemma merely thinks of, and the two bubbles in which it is seen. */
import { momPortrait, momPortraitMirrored, pemmaPortrait, pemmaPortraitMirrored, seenInThought } from '../../cast/portraits.ts';
import { cloud, inCloud, thought, thoughtBubble, wishPictures } from '../../props/thoughts.ts';
import { toyRabbit } from '../../props/soft-toys.ts';
import type { ClipSymbol, Part } from '../../stage/index.ts';

const pemmaPortrait2 = seenInThought('msk', 'hints/pemma-smiling-hint', { y: -40, scale: 0.262, reg: [132, 0] });
/**
 * Used for only two wishes, `baby3_h` and `baby6_h`.
 */
const pemmaLaughing = seenInThought('mskcopy9', 'hints/pemma-laughing-hint', {
  y: -38.8,
  scale: 0.208,
  reg: [165, 0],
  mirrored: true,
});
const table = seenInThought('mskcopy2', 'hints/garden-table-hint', { scale: 0.3, reg: [111, 98] });
const momAndPemma = seenInThought('mmmm', 'hints/mom-and-pemma-hint', { scale: 0.4, reg: [102, 102] });

/**
 * Puts a ready-made portrait or view at the middle of the cloud. Single pictures go through
 * `thought` instead, which also takes a size.
 */
const inWindow = (view: ClipSymbol): Part => view.at(inCloud(0, 0));
const ball = () => thought('toys/pink-baseball', 0, 0, 52);
const cookies = () => thought('hints/cookies-on-plate-hint', 0, 0, 82);

/**
 * Each entry maps wish names to frames of this clip, followed by the picture shown there. Names
 * that share a picture still have frames of their own: `ball1_h` is 3 and `ball2_h` is 4. The
 * order of the list does not set the frames, as 15 stands after 17. The highest frame is 39, hence
 * a length of 40; a new wish needs an unused frame such as 20, or a longer clip. The ending
 * matters too: `baby7_h` shows the mirrored portrait on 12, `baby7_h4` the smiling one on 8.
 */
const pemmaWishes = wishPictures(
  'Mc_hintbubble4',
  40,
  [cloud(0.285, 387.6, -210.5)],
  [
    [{ bat_ball: 0 }, thought('hints/bat-and-ball-hint', 0, 0, 86)],
    [{ bat_h: 2 }, thought('toys/baseball-bat', 0, 0, 88)],
    [{ ball1_h: 3, ball2_h: 4 }, ball()],

    // Pemma herself, who is to be carried somewhere
    [{ baby1_h4: 5, baby2_h4: 6, baby3_h4: 7, baby7_h4: 8, baby5_h4: 9 }, inWindow(pemmaPortrait2)],
    [{ baby6_h4: 10, baby8_h: 11, baby7_h: 12 }, inWindow(pemmaPortraitMirrored)],
    [{ baby1_h: 13, baby2_h: 14, baby4_h: 16, baby5_h: 17 }, inWindow(pemmaPortrait)],
    [{ baby3_h: 15, baby6_h: 18 }, inWindow(pemmaLaughing)],
    [{ chair1_h: 19 }, inWindow(table)],

    [{ leaves1_h: 21 }, thought('carried/leaves-raked-carried', 0, 0, 88)],
    [{ leaves2_h: 22 }, thought('carried/leaves-tipped-out-carried', 0, 0, 92)],
    [{ dustbin_h: 23 }, thought('hints/garden-dustbin-hint', 0, 0, 46)],
    [{ basketL_h: 24 }, thought('carried/leaves-basket-carried', 0, 0, 76)],
    [{ softToy_h: 28 }, thought('hints/toys-in-basket-hint', 0, 0, 74)],
    [{ soft41_h: 29 }, toyRabbit.at(inCloud(0, 0, { scale: 0.86 }))],
    [{ soft11_h: 30 }, thought('hints/rag-doll-hint', 0, 0, 52)],
    [{ soft21_h: 31 }, thought('toys/toy-fish', 0, 0, 82)],
    [{ pin_h: 32 }, thought('garden/clothespin-in-mom-hand', 0, 0, 27, { turn: 16 })],
    [{ milk_h: 33 }, thought('carried/pemma-smoothie-carried', 0, 0, 38)],
    [{ bucketD_h: 34 }, thought('hints/toys-in-soapy-tub-hint', 0, 0, 76)],
    [{ bucketC_h: 35 }, thought('hints/toys-in-clean-tub-hint', 0, 0, 76)],
    [{ cookie: 36, cookie_h: 37 }, cookies()],
    [{ rabbit_h: 38 }, thought('hints/rabbit-hint', 0, 0, 62)],
    [{ convince: 39 }, inWindow(momAndPemma)],
  ],
);

/**
 * Mom's pictures fill frames 18 to 38, so the length is 39. An entry may also hold a list of
 * parts: the spray bottle is put together from body and trigger, and the socks are one picture
 * used twice, at x -12 and 13, the second turned by 8.
 */
const momWishes = wishPictures(
  'Mc_hintbubble4mom',
  39,
  [cloud(0.285, 387.4, -210.3)],
  [
    [{ tray_m: 18 }, thought('carried/mom-smoothie-on-tray-carried', 0, 0, 47)],
    [{ milk_m: 19 }, thought('carried/tall-juice-glass-carried', 0, 0, 21)],
    [{ smoothie_m: 20 }, thought('carried/mom-smoothie-carried', 0, 0, 38)],
    [{ mom1_m: 21, mom3_m: 23, mom4_m: 24, mom5_m: 25, mom6_m: 26, mom7_m: 27, mom9_m: 29 }, inWindow(momPortraitMirrored)],
    [{ mom2_m: 22, momD_m: 28 }, inWindow(momPortrait)],
    [{ rake_m: 30 }, thought('garden/garden-rake', 0, 0, 29, { turn: 32 })],
    [{ cloth_m: 31 }, thought('cleaning/wiping-cloth-crumpled', 0, 0, 82)],
    [
      { cleaner_m: 32 },
      [thought('cleaning/spray-bottle-body', 3.6, 0, 32), thought('cleaning/spray-bottle-trigger', -9.4, -11.8, 10.7)],
    ],

    // The laundry
    [{ dirty11_m: 33 }, thought('clothes/striped-shirt', 0, 0, 66)],
    [{ dirty21_m: 34 }, thought('clothes/green-dress-folded', 0, 0, 78)],
    [{ dirty31_m: 35 }, thought('clothes/white-dress-folded', 0, 0, 79)],
    [{ dirty41_m: 36 }, [thought('clothes/pink-socks', -12, 1, 42), thought('clothes/pink-socks', 13, 2, 42, { turn: 8 })]],
    [{ dirty61_m: 37 }, thought('clothes/purple-dress-folded', 0, 0, 76)],
    [{ dirty71_m: 38 }, thought('clothes/pink-dress-folded', 0, 0, 79)],
  ],
);

/**
 * The two bubbles draw on separate tables, so a wish must be given to the one who has it. `mom5_m`
 * exists only in Mom's table, which is why `randomHint` sends it to `mom.wants` and the others to
 * `pemma.wants`.
 */
export const pemmaBubble = thoughtBubble('hintbubble4', 'actHintH', pemmaWishes, 3);
export const momBubble = thoughtBubble('hintbubble4mom', 'actHintM', momWishes, 3);
