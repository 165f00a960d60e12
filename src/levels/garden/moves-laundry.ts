/** Mom hangs up the laundry and the swing, and rakes the leaves. Pemma washes her toys beside her, until she is hungry. */
import { later } from '../../game/later.ts';
import { hangUp } from './hanging.ts';
import { bring, each, find, hidden, mom, pemma, setParts, shown, type GardenMove } from './words.ts';

/** In the order in which Mom wants them: what leaves the basket with each, and what comes to hang on the rack. */
const garments = [
  { key: 'dirty11_m', from: ['dirty11', 'pin1', 'pin2'], to: ['dirty12', 'pin1', 'pin2'] },
  { key: 'dirty21_m', from: ['dirty21', 'pin3', 'pin4'], to: ['dirty22', 'pin3', 'pin4'] },
  { key: 'dirty41_m', from: ['dirty41', 'dirty51', 'pin5', 'pin6'], to: ['dirty42', 'dirty52', 'pin7', 'pin8'] },
  { key: 'dirty61_m', from: ['dirty61', 'pin7', 'pin8'], to: ['dirty62', 'pin9', 'pin10'] },
  { key: 'dirty71_m', from: ['dirty71', 'pin9', 'pin10'], to: ['dirty72', 'pin11', 'pin12'] },
  { key: 'dirty31_m', from: ['dirty31', 'pin11', 'pin12'], to: ['dirty32', 'pin5', 'pin6'] },
] as const;

/**
 * The rack itself is the memory of what is done: a garment counts as hanging once the first name
 * in its `to` is visible there. So that name has to be the garment and not a pin.
 */
const isHanging = (garment: (typeof garments)[number]): boolean => find(`rack.${garment.to[0]}`).visible;

/** The next garment. When all hang on the rack, Mom wants to go to the swing. */
function wishForNextGarment(): void {
  setParts({ mom3: 'normal' });
  // Takes the first garment in the list that does not hang yet. With dirty11 and dirty21 on the
  // rack this is 'dirty41_m'. With all six there, find returns nothing and the wish becomes
  // 'mom5_m'.
  mom.wants(garments.find((garment) => !isHanging(garment))?.key ?? 'mom5_m');
}

/**
 * Makes paths into the basket, such as 'basket.pin1'. The rack counts its pins separately: dirty41
 * takes pin5 and pin6 from the basket, but shows pin7 and pin8 on the rack.
 */
const inBasket = <Name extends string>(names: readonly Name[]) => names.map((name) => `basket.${name}` as const);

/**
 * Two chains run side by side here, Mom's garments and Pemma's toys. They meet after the first
 * garment, and again when the raking starts. Either of them may be first at the first meeting, so
 * both sides check how far the other has come.
 */
export const laundryMoves: readonly GardenMove[] = [
  {
    family: garments.map(({ key, from }) => ({
      key,
      hand: 'clean_cloth' as const,
      take: 'basket' as const,
      as: 'Ddress' as const,
      leaving: { Ddress: key, ...each(inBasket(from), hidden) },
      to: 'mom3' as const,
      then: () => setParts({ mom3: 'hang', 'mom3.m1.dress': key }),
    })),
    answers: {
      // Runs while the clip still plays, so the garment already counts as hanging when
      // cleanClothDropped asks for the next one.
      showCleanCloth: () => hangUp(-20, garments.find(({ key }) => key === mom.wish)!.to),
      cleanClothDropped() {
        const isPemmaWashing = ['drop_toy', 'wash_toy'].includes(find('baby5').label!);
        // After the first garment Mom goes on only if Pemma is already washing. Otherwise she
        // stands without a wish, and the toy move below wakes her. From the second garment on,
        // garments[1] hangs, and she no longer waits.
        if (isPemmaWashing || isHanging(garments[1])) wishForNextGarment();
        else setParts({ mom3: 'normal' });
      },
    },
  },
  {
    key: 'softToy_h',
    take: 'basketD',
    as: 'Dtoy',
    leaving: { 'basketD.soft11': hidden, 'basketD.soft21': hidden, 'basketD.soft41': hidden, Dtoy: 1 },
    to: 'baby5',
    then() {
      setParts({ baby5: 'drop_toy', bucketD: hidden });
      // The other half of the meeting. If the first garment hangs, Mom may have been waiting, and
      // gets her next wish now. If it does not, cleanClothDropped will find Pemma washing.
      if (isHanging(garments[0])) wishForNextGarment();
    },
    answers: {
      showSoftToy: () => setParts({ 'bucketD.soft12': shown, 'bucketD.soft22': shown, 'bucketD.soft42': shown }),
      // Here the foam has already risen
      softToyDropped: () => setParts({ baby5: 'wash_toy', bucketD: hidden, 'baby5.b1_1.bucketD.suds': 19 }),
    },
  },

  // Mom hangs up the swing and rakes
  bring(mom, 'mom1', {
    key: 'mom5_m',
    take: 'mom3',
    pose: 'attach_swing',
    atOnce: true,
    bubble: { x: 320.4, y: 77.7, scaleX: 1 },
    // The swing is out of the scene while Mom attaches it, and comes back with swingAttached.
    then: () => setParts({ swing: hidden }),
    answers: {
      swingAttached() {
        setParts({ mom1: 'normal', swing: [shown, 1], hintM: { x: 560, y: 95, scaleX: -1 } });
        mom.wants('rake_m');
      },
    },
  }),
  {
    key: 'rake_m',
    take: 'rake',
    as: 'Drake',
    to: 'mom1',
    then() {
      // Starting to rake also ends Pemma's washing and gives her the next wish. Mom gets none: her
      // clip goes on until its report rakeDone, which the ball moves answer.
      setParts({ mom1: 'rake', leaves1: hidden, baby5: 'normal', bucketD: shown, hintM: { x: 340, y: 77.7, scaleX: 1 } });
      pemma.wants('bucketD_h');
    },
  },

  // Pemma rinses her toys
  {
    key: 'bucketD_h',
    take: 'bucketD',
    as: 'Dtoy',
    leaving: { 'bucketD.soft12': hidden, 'bucketD.soft22': hidden, 'bucketD.soft42': hidden },
    to: 'baby5',
    then: () => setParts({ baby5: 'drop_clean_toy' }),
    answers: {
      showCleanToy: () => setParts({ bucketC: 1 }),
      // The clean bucket leaves the scene for as long as Pemma washes in it, and returns with
      // cleanWaterDone.
      cleanToyDropped: () => setParts({ bucketC: hidden, baby5: 'wash_toyCW' }),
      cleanWaterDone: () => setParts({ bucketC: shown, baby5: 'hungry' }),
      hungryDone() {
        setParts({ baby5: 'normal' });
        // Both timers start at hungryDone. She begins to think at 20 and stops at 80, so the
        // thought lasts 60.
        later(20, () => {
          setParts({ baby5: 'think' });
          pemma.thinksOf('cookie');
        });
        later(80, () => {
          setParts({ baby5: 'normal', hintH: 0 });
          pemma.wants('baby7_h');
        });
      },
    },
  },
];
