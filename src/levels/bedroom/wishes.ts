/** What Pemma and Mom wish for in the bedroom, and the two bubbles in which it is seen. */
import {
  momPortrait2,
  momPortraitMirrored,
  pemmaLaughing,
  pemmaLaughing2,
  pemmaLaughing3,
  pemmaPortraitMirrored,
  pemmaPortraitMirrored2,
  seenInThought,
} from '../../cast/portraits.ts';
import { cloud, inCloud, onHaze, thought, thoughtBubble, wishPictures, word } from '../../props/thoughts.ts';
import type { ClipSymbol, Part } from '../../stage/index.ts';
import { wrappedCandy } from './cutouts.ts';
import { toyRabbitInWardrobe } from './toys.ts';

/**
 * Pemma's `h_curtain` and Mom's `r_curtain` both show this one symbol, each at a further 0.84, so
 * a change to its scale or `reg` shows in both bubbles.
 */
const curtains = seenInThought('mskcopy3', 'hints/curtain-hint', { scale: 0.3, reg: [190, 150] });
/**
 * This one goes into Pemma's bubble and `wardrobe2` into Mom's. The two differ in nothing but the
 * symbol name, so a change to the placing of one has to be repeated in the other to keep them
 * alike.
 */
const wardrobe = seenInThought('cubooodcopy', 'hints/wardrobe-hint', { y: -38, scale: 0.25, reg: [130, 0] });
const wardrobe2 = seenInThought('cuboood', 'hints/wardrobe-hint', { y: -38, scale: 0.25, reg: [130, 0] });

/**
 * Puts a ready-made view at the middle of the cloud's own coordinates. The portraits keep the
 * default scale of 1, while the curtains and the wardrobe ask for 0.84.
 */
const inWindow = (view: ClipSymbol, scale = 1): Part => view.at(inCloud(0, 0, { scale }));

/**
 * The looks from here on are functions, so each use builds its parts anew. The duster, for one, is
 * called once for Pemma's list and once for Mom's.
 */
const duster = () => thought('hints/duster-hint', 0, 0, 20, { turn: 52 });
const pinkStripedCloth = () => thought('clothes/pink-striped-cloth', 0, 0, 86);
/**
 * Only Mom's list uses this look. Pemma's wish for the same dress, `h_cloth51`, has the held-up
 * picture instead.
 */
const pemmaDress = () => thought('clothes/pemma-dress', 0, 0, 52);
const yellowDress = () => thought('clothes/yellow-dress-spread-out', 0, 0, 62);
const towel = () => thought('clothes/striped-towel', 0, 0, 86);
/**
 * The first part lies in front. The shadow comes second, a little larger (92 against 86) and
 * shifted by 1.5 and 2, so that a faint rim of it shows around the cloth. In the other order it
 * would lie over the cloth.
 */
const whiteCloth = () => [
  thought('clothes/white-cloth', 0, 0, 86),
  thought('shadows/white-cloth-shadow', 1.5, 2, 92, { alpha: 0.3 }),
];
const whiteDress = () => [
  thought('clothes/white-dress', 0, 0, 68),
  thought('shadows/white-dress-shadow', 1.5, 2, 73, { alpha: 0.3 }),
];
const whitePile = () => onHaze(thought('clothes/white-clothes-pile', 0, 0, 72));
/**
 * Listed from front to back: lace and box front, then the two candies, then the back of the box.
 * The candies must stay between front and back, or they no longer look as if they were inside.
 */
const candies = () => [
  thought('food/candy-box-lace', 0, 16, 58),
  thought('food/candy-box-front', 0, 16, 58),
  wrappedCandy.at(inCloud(-13, -14, { scale: 2.1 })),
  wrappedCandy.at(inCloud(14, -11, { scale: 2, turn: 24 })),
  thought('food/candy-box-back', 0, 1, 58),
];
const musicBox = () => thought('bedroom/music-box', 0, 0, 66);
const cake = () => [thought('carried/cake-slice-carried', 0, -4, 66), thought('kitchen/plate-on-edge', -3, 16, 44)];

/**
 * Each key is a wish's label and its number is the frame that shows it. The frames run from 0 to
 * 42, hence 43; a wish added at the end must raise that count. The entries are sorted by kind and
 * not by frame, and 19 to 22, 24 and 25 have no entry. Where several labels stand together, as
 * with `h_door2` and `h_door1`, they share one picture.
 */
const pemmaWishes = wishPictures(
  'Mc_hintbubble2',
  43,
  [cloud(0.285, 387.6, -210.5)],
  [
    [{ h_curtain: 0 }, inWindow(curtains, 0.84)],

    // Clean clothes
    [{ h_cloth11: 1 }, whiteCloth()],
    [{ h_cloth21: 2 }, pinkStripedCloth()],
    [{ h_cloth31: 3 }, whiteDress()],
    [{ h_cloth41: 4 }, yellowDress()],
    [{ h_cloth51: 5 }, thought('clothes/pemma-dress-held-up', 0, 0, 56)],
    [{ h_cloth61: 6 }, towel()],

    // Toys
    [{ h_soft11: 15 }, thought('toys/teddy-bear', 0, 0, 63)],
    [{ h_soft21: 11 }, thought('toys/toy-fish-large', 0, 0, 74)],
    [{ h_soft31: 9 }, thought('toys/toy-rooster', 0, 0, 64, { mirrored: true })],
    [{ h_soft41: 16 }, toyRabbitInWardrobe.at(inCloud(0, 4, { scale: 0.54 }))],
    [{ h_soft51: 8 }, thought('toys/toy-dog', 0, 0, 55)],
    [{ h_hard11: 13 }, thought('toys/racing-car-whole', 0, 0, 84, { mirrored: true })],
    [{ h_hard21: 10 }, thought('toys/toy-tortoise', 0, 0, 51)],
    [{ h_hard31: 7 }, thought('toys/toy-ball', 0, 0, 52)],
    [{ h_hard41: 12 }, thought('toys/toy-engine', 0, 0, 62, { mirrored: true })],
    [{ h_hard51: 14 }, thought('carried/toy-car-carried', 0, 0, 72, { mirrored: true })],

    [{ h_pencil: 17 }, thought('hints/pink-pencil-hint', 0, 0, 76, { mirrored: true })],
    [{ h_paper: 18 }, thought('hints/paper-sheets-hint', 0, 0, 76)],
    [{ h_duster: 23 }, duster()],
    [{ h_baby3: 26, h_baby5: 27, h_baby6: 28, h_baby2: 29 }, inWindow(pemmaLaughing)],
    [{ h_baby8: 30 }, inWindow(pemmaPortraitMirrored)],
    [{ h_baby1: 31 }, inWindow(pemmaLaughing2)],
    [{ h_baby4: 32 }, inWindow(pemmaPortraitMirrored2)],
    [{ h_baby7: 33 }, inWindow(pemmaLaughing3)],
    [{ h_foldC: 34 }, thought('carried/coloured-clothes-pile-carried', 0, 0, 62)],
    [{ h_door2: 35, h_door1: 36 }, inWindow(wardrobe, 0.84)],

    // Laundry
    [{ h_dirty11: 37 }, onHaze(thought('clothes/striped-towel-crumpled', 0, 0, 80))],
    [{ h_dirty21: 38 }, thought('carried/green-dress-muddy-carried', 0, 0, 62)],
    [{ h_dirty31: 39 }, thought('clothes/pink-dress', 0, 0, 62)],
    [{ h_dirty41: 40 }, thought('clothes/pink-socks', 0, 0, 50)],
    [{ h_dirty51: 41 }, thought('clothes/pink-socks', 0, 0, 48, { skew: [-24, 156] })],
    [{ h_pillow: 42 }, onHaze(thought('bedroom/heart-pillow-wide', 0, 0, 74))],
  ],
);

/**
 * Built like Pemma's list, with 51 for frames 0 to 50, but numbered on its own: the white dress is
 * frame 3 there (`h_cloth31`) and frame 16 here (`m_cloth31`). So go by label, and never carry a
 * frame number from one bubble to the other.
 */
const momWishes = wishPictures(
  'Mc_hintbubble2mom',
  51,
  [cloud(0.285, 387.4, -210.3)],
  [
    [{ m_duster: 0 }, duster()],
    [{ m_mom1: 1 }, inWindow(momPortrait2)],
    [{ m_mom3: 2 }, inWindow(momPortraitMirrored)],
    [{ m_clrCloth: 8, m_cloth51: 18 }, pemmaDress()],
    [{ m_newDress: 9 }, thought('clothes/new-dress-on-hanger', 0, 0, 43)],
    [{ r_curtain: 13 }, inWindow(curtains, 0.84)],
    [{ m_cloth11: 14 }, whiteCloth()],
    [{ m_cloth21: 15 }, pinkStripedCloth()],
    [{ m_cloth31: 16 }, whiteDress()],
    [{ m_cloth41: 17 }, yellowDress()],
    [{ m_cloth61: 19 }, towel()],
    [{ m_candy: 37 }, candies()],
    [{ m_mom2: 41, m_mom4: 43, m_mom5: 44, m_mom6: 45 }, word('Mom', 5)],
    [{ m_music: 46, m_music1: 47 }, musicBox()],
    [{ m_door1: 48 }, inWindow(wardrobe2, 0.84)],
    [{ m_foldW: 49 }, whitePile()],
    [{ m_cake: 50 }, cake()],
  ],
);

/**
 * Each bubble knows its own labels only: those here begin with `h_`, Mom's with `m_` or, for the
 * curtain, `r_`.
 */
export const pemmaBubble = thoughtBubble('hintbubble2', 'actHintH', pemmaWishes, 3);
export const momBubble = thoughtBubble('hintbubble2mom', 'actHintM', momWishes, 9);
