/** All that Mom says. */
import { speechBubble } from '../props/cutouts.ts';
import { mirrored, says, speechBox } from './speech-box.ts';

/** In the kitchen, the bedroom and the living room. */
export const momSpeech = speechBox(
  'texbmom',
  speechBubble
    .at({ x: -5.5, y: -1.3, scale: [1.139, 1.102], mirrored: true })
    .cut(14, { x: -61.4, y: 37.4, scale: [1.54, 1.34] })
    .cut(15, { x: -33.2, y: 27.1, scale: [1.34, 1.5] })
    .cut(16, { x: -4.4, y: 2.5, scale: [1.22, 1.16] })
    .cut(17, { x: -7.6, y: 1.9, scale: [1.2, 0.96] })
    .cut(18, { x: -38.6, y: 22.9, scale: [1.6, 1.47] }),
  { x: -8, y: 1.9, xHeight: 10.1 },
  {
    0: says('Oh! My sweet child\nSure you can'),
    1: says('Come here and help me\nto dry the utensils'),
    3: says('Pemma give me the\nutensils you are playing'),
    4: mirrored('Here is surprise for you'),
    5: mirrored("Pemma don't angry\non him come let's dance here"),
    6: mirrored('Ok, Baby Separate\nthe white and colorful clothes'),
    7: mirrored('Pemma thank you kid\nWait I have something for you'),
    8: mirrored('Wow Pemma you done great job'),
    9: says('We done a good job', { y: 8.5, xHeight: 13.3 }),
    10: says("Let's go in living room", { y: 8.5, xHeight: 13.3 }),
    11: mirrored('Baby I am going to\nwashing laundry'),
    12: mirrored('Nothing baby,\nNow you feed the fish and'),
    13: mirrored('I am going to clean the TV'),
    14: mirrored(
      "Oops, I forgot to give Pemma's new\ndress for dry cleaning. Let me finish\nthat work before forgetting it again",
      { x: -64, y: 38.8, xHeight: 12.3 },
    ),
    15: says('Wow! You have cleaned\neverything so well. I am proud\nof you Pemma', { x: -36, y: 26, xHeight: 12.9 }),
    16: says('Of course Pemma. You can\ndry these washed utensils', { y: 4.2, xHeight: 12.9 }),
    17: mirrored('Yes princess, Here is your\nsurprise ice cream treat!!', { x: -10, y: 9, xHeight: 13.5 }),
    18: mirrored('Pemma, your toys have become\ndirty. Let us wash them today.\nPlease put them in a basket', {
      x: -44,
      y: 25.6,
      xHeight: 14.4,
    }),
  },
);

/** In the living room and the garden. */
export const momSpeechLater = speechBox(
  'texbmomcopy',
  speechBubble
    .at({ x: 0.3, y: -1.3, scale: [1.228, 1.125], mirrored: true })
    .cut(2, { y: 11.1, scale: [1.228, 1.13] })
    .cut(3, { y: -1.3, scale: [1.228, 1.13] })
    .cut(10, { x: -2.1, y: 35, scale: [1.3, 1.63], reg: [0, -0.1] })
    .cut(11, { x: -15.9, y: 32.4, scale: [1.34, 1.62], reg: [0, 0] }),
  { x: -3, y: 1.9, xHeight: 10.1 },
  {
    0: mirrored('Just put the dirty toys into\nbasket and I will clean the floor'),
    1: mirrored('This is you my child', { y: 8.6, xHeight: 14.4 }),
    2: mirrored('Lets keep this pic\nsafely in album', { y: 12.9, xHeight: 14.4 }),
    3: mirrored('Now we are going in backyard\nCome child'),
    4: mirrored('sure baby,\nPlace the chair proper near table'),
    5: says('Wash the dirty toys'),
    6: says('You did great work!\nYou sit on chair', { y: 5.8, xHeight: 11.7 }),
    7: says('I am bringing something', { y: 5.2, xHeight: 11.7 }),
    8: says("Don't play\nwith pins give it to me baby"),
    9: says("Now, let's bath and\ntake a rest", { y: 1.6, xHeight: 11.7 }),
    10: says('Let it be baby. I will\nbring another glass of\nsmoothie for you', { x: -10, y: 36.7, xHeight: 14.6 }),
    11: says('You have cleaned\neverything. I am proud of\nyou my child', { x: -19, y: 30.3, xHeight: 12.7 }),
  },
);
