/** All that Pemma says. */
import { speechBubble } from '../props/cutouts.ts';
import { mirrored, says, speechBox } from './speech-box.ts';

/**
 * The bubble's place and size for short sentences, shared by `pemmaSpeech` and `pemmaThanks`, so a
 * change here shows in both. A cut holds until the next one: in `pemmaSpeech` the cut at 4 ends
 * the larger bubble of frame 3 and lasts through frame 10, as 11 has its own. Without it, the
 * short sentences from 4 on would keep the bubble sized for three's longer text. `tailOf` in
 * `spoken.ts` works out the bubble's tail from this pose, so moving or scaling it also shifts the
 * point from which these bubbles grow. Mirroring is left out here, and `pemmaThanks` adds it
 * itself.
 */
const usualBubble = { x: 1.1, y: -1.5, scale: 1 };

/** In all rooms. */
export const pemmaSpeech = speechBox(
  'texbpemma',
  speechBubble
    .at({ x: -4.6, y: 1.7, scale: [1.041, 1.127], mirrored: true })
    .cut(1, usualBubble)
    .cut(3, { x: -39.5, y: 23.9, scale: [1.29, 1.23] })
    .cut(4, usualBubble)
    .cut(11, { scale: [1.33, 1.5] })
    .cut(12, usualBubble)
    .cut(13, { x: 1.7, y: 10.7, scale: [1.18, 1.17] })
    .cut(14, { x: 7.5, y: 7.3, scale: [1.19, 1.37] })
    .cut(15, { x: -18.6, y: 8.7, scale: [1.21, 1.32] })
    .cut(16, usualBubble),
  { x: -1, y: 1.5, xHeight: 10.2 },
  {
    0: mirrored('Mom, may I help you\nin cleaning utensils?', { x: -7.5, y: 3.9, xHeight: 14.3 }),
    1: mirrored('Ok, Mom'),
    2: mirrored('Wait Kitty,\nI am giving you the milk'),
    3: mirrored('Oh no, Katy has spilled milk\nall over. Let me clean it', { x: -42, y: 30.1, xHeight: 13.5 }),
    4: says('Ok, Mom'),
    5: mirrored('What mom?'),
    6: says('Mom I want\nto help you in this'),
    7: mirrored('I have to give\nsurprise to Mom'),
    8: mirrored('I done,\nWhat is reaming to clean?'),
    9: mirrored('May, I help you mom?'),
    10: mirrored('Yes, Mom'),
    11: says('Oh no… Go off from here\nHoney Bunny. You have\nspoiled the curtains', { x: -3, y: -0.9, xHeight: 15.4 }),
    12: mirrored('Mom, is it for me?', { y: 4.8, xHeight: 16 }),
    13: says('Hm…let me surprise Mom\nby cleaning my bedroom', { x: -3, y: 12.5, xHeight: 13.4 }),
    14: mirrored('Let me keep my\nshoes on the rack', { x: 5, y: 9.1, xHeight: 15.8 }),
    15: mirrored('She seems to be hungry.\nLet me give her food', { x: -20, y: 17.7, xHeight: 13.9 }),
    16: mirrored('I am sorry Mom', { y: 6.8, xHeight: 13.1 }),
  },
);

/** In the living room and the garden. */
export const pemmaSpeechLater = speechBox(
  'texbpemmacopy',
  speechBubble
    .at({ x: 1.1, y: -1.5, scale: [1.05, 1.094], mirrored: true })
    .cut(4, { x: -25.2, y: 23.9, scale: [1.24, 1.6] })
    .cut(5, { x: 1.1, y: -1.5, scale: [1.05, 1.09] }),
  { x: -1, y: 1.5, xHeight: 10.1 },
  {
    0: mirrored('I got energy and now\nwhat can I do for help you?'),
    1: mirrored('Yes, Mom'),
    3: says("come here,\nI got granny's photo"),
    4: says("I have found granny's\npicture. Who is this\nalong with her Mom?", { x: -31, y: 26.8, xHeight: 14.4 }),
    5: says("It's me with granny, Wow"),
    6: says('Ok, Mom', { y: 7.1, xHeight: 16.9 }),
    7: mirrored('Now what should I do mom?'),
    8: mirrored('Yes, Mom', { y: 4.5, xHeight: 11.7 }),
    9: mirrored('Ok Mom', { y: 4.5, xHeight: 11.7 }),
    10: mirrored('I am getting bored.\nWhat do I do now?', { x: 95, y: -12.7, xHeight: 11.7, align: 'left' }),
    12: says('Thanks Mom', { y: -0.7, xHeight: 12.7 }),
    13: mirrored('Honey bunny, you\nare a trouble maker', { y: 4.3, xHeight: 13.3 }),
    14: says('Oh! I need to hang\nmy toys for drying', { y: 2.2, xHeight: 13.3 }),
  },
);

/** In the bedroom. */
export const pemmaThanks = speechBox(
  'texbpemmacopy2',
  speechBubble.at({ ...usualBubble, mirrored: true }),
  { x: -1, y: 1, xHeight: 10.1 },
  {
    0: mirrored('Thanks'),
    2: mirrored('Thank You', { y: 8.5, xHeight: 17 }),
  },
);
