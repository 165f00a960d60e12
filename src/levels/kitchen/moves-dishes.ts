/**
 * The dishes. Mom washes three pieces one after another, and at the second Pemma comes to dry them. From then on they take turns:
 *
 * - Pemma dries her piece until Mom has rinsed one: after every stroke, Pemma's clip checks `baby2U1Cnt`.
 * - Mom rinses hers until Pemma takes the next one from the wet rack; then she puts hers there.
 *
 * So there is always a piece in the wet rack. The last one stays.
 */
import { takeRandom } from '../../game/chance.ts';
import { fadeIn } from '../../game/put-back.ts';
import { startEffect, stopSounds } from '../../game/sounds.ts';
import { dishes } from './memory.ts';
import { report } from './reports.ts';
import { bring, each, find, hidden, mom, pemma, setParts, shown, type KitchenMove } from './words.ts';

/** Each has the same name in the basin and in the wet rack. */
const pieces = [
  { wash: 'm_dishB1', dry: 'h_dish1', name: 'd1', carried: 'Ddish', drying: 'clean_dish', placing: 'place_dish' },
  { wash: 'm_dishB2', dry: 'h_dish2', name: 'd2', carried: 'Ddish', drying: 'clean_dish', placing: 'place_dish' },
  { wash: 'm_cupB', dry: 'h_cup', name: 'c1', carried: 'Dcup', drying: 'clean_cup', placing: 'place_cup_cloth' },
  { wash: 'm_spoonB', dry: 'h_spoon', name: 'spoon', carried: 'Dspoon', drying: 'clean_spoon', placing: 'place_spoon_cloth' },
] as const;

/** Mom's next piece from the basin. When she has had them all she leaves the sink. */
export function randomHintU(): void {
  const next = takeRandom(dishes.momUArray);
  if (next) {
    dishes.momUCnt++;
    dishes.giveOrd = false;
  }
  mom.wants(next ?? 'm_mom12');
}

/** Pemma's next piece from the wet rack. After the first it is Mom who asks her to take it. */
function randomHintDry(): void {
  dishes.baby2UCnt++;
  (dishes.baby2UCnt === 1 ? pemma : mom).wants(takeRandom(dishes.dryArray)!);
}

const showPieceInMomHand = (pose: 'normal_utensil' | 'normal_utensil_scrub', withSpoon: 'withspoon' | 'withspoonScrub') =>
  setParts({ mom1: dishes.currentUtensil === 'm_spoonB' ? withSpoon : pose });

export const dishMoves: readonly KitchenMove[] = [
  // Mom washes
  {
    family: pieces.map(({ wash, name, carried }) => ({
      key: wash,
      hand: wash,
      take: 'hitDishB',
      as: carried,
      leaving: each([`basin.${name}`], hidden),
      to: 'mom1',
      then() {
        dishes.currentUtensil = wash;
        for (const clip of ['m1', 'm2', 'm3', 'm4', 'm5', 'm6', 'm7'] as const) find(`mom1.${clip}.utensil`).goToAndStop(wash);
        showPieceInMomHand('normal_utensil', 'withspoon');
        mom.wants('m_soap');
      },
    })),
  },
  {
    key: 'm_soap',
    take: 'soap',
    as: 'Dsoap',
    to: 'mom1',
    then: () => setParts({ mom1: 'drop_soap' }),
    answers: {
      soapDone() {
        fadeIn(find('soap'));
        showPieceInMomHand('normal_utensil', 'withspoonScrub');
        mom.wants('m_scrub');
      },
    },
  },
  {
    key: 'm_scrub',
    hand: 'scrub_hand',
    take: 'scrub',
    as: 'Dscrub',
    leaving: { scrub: hidden, Dscrub: 1 },
    to: 'mom1',
    then: () => setParts({ mom1: 'start_wash' }),
    answers: {
      momWashUDone() {
        showPieceInMomHand('normal_utensil_scrub', 'withspoonScrub');
        mom.wants('m_tapO');
      },
      // At the second piece Pemma asks whether she may help, and Mom scrubs on until she does
      canPemma1Help() {
        setParts({ baby1: 'cook', mom1: 'ok_kid' });
        stopSounds('talkSND');
      },
      momSaidHelp1() {
        setParts({ mom1: 'start_wash', baby1: 'normal', table: shown, gas: shown, cylinder: shown, pot: [shown, 1] });
        pemma.wants('h_apron');
      },
    },
  },
  {
    key: 'm_tapO',
    touch: 'tap',
    then() {
      setParts({ tap: 2, mom1: 'start_wash_soap' });
      startEffect('tap', -1);
    },
    answers: {
      utensilCleaned() {
        dishes.baby2U1Cnt = false;
        setParts({ tap: 0, mom1: 'drop_in_rack' });
        stopSounds('tapSND');
      },
      dropInWetRack() {
        const { name, dry } = pieces.find(({ wash }) => wash === dishes.currentUtensil)!;
        setParts(each([`wet_rack.${name}`], shown));
        dishes.dryArray.push(dry);
      },
      washUComplete() {
        setParts({ mom1: 'normal', scrub: [shown, 0] });
        randomHintU();
      },
    },
  },

  // Pemma dries
  {
    key: 'h_apron',
    take: 'apron',
    as: 'Dapron',
    to: 'baby1',
    then() {
      setParts({ baby1: 'normal_apron' });
      pemma.wants('h_baby1');
    },
  },
  bring(pemma, 'baby2', {
    key: 'h_baby1',
    take: 'baby1',
    pose: 'normal_apron',
    bubble: { x: 160, y: 107.35, scaleX: -1 },
    then: () => pemma.wants('h_cloth'),
  }),
  {
    key: 'h_cloth',
    take: 'cloth',
    as: 'Dcloth',
    to: 'baby2',
    then() {
      setParts({ baby2: 'normal_cloth' });
      randomHintDry();
    },
  },
  {
    family: pieces.map(({ dry, name, carried, drying }) => ({
      key: dry,
      hand: dry,
      take: 'hitWetRack',
      as: carried,
      leaving: each([`wet_rack.${name}`], hidden),
      // Mom asks, but it is Pemma who gets it
      get handThen() {
        return dishes.baby2UCnt > 1 ? 'give_baby2' : undefined;
      },
      to: 'baby2',
      then() {
        dishes.crntUtensilH = dry;
        for (const clip of ['b2', 'b3', 'b4'] as const) find(`baby2.${clip}.utensil`).goToAndStop(dry);
        setParts({ baby2: drying });
        if (dishes.baby2UCnt > 1) report('utensilCleaned');
      },
    })),
    answers: {
      dryUtensilDrop() {
        dishes.baby2U1Cnt = false;
        setParts({ baby2: 'normal_utensil' });
        pemma.wants(dishes.baby2UCnt < 3 ? 'h_dropU' : 'h_dropU1');
      },
    },
  },
  {
    family: (['h_dropU', 'h_dropU1'] as const).map((key) => ({
      key,
      touch: 'baby2',
      then: () => setParts({ baby2: pieces.find(({ dry }) => dry === dishes.crntUtensilH)!.placing }),
    })),
    answers: {
      dishDryDone() {
        setParts({ baby2: 'normal_cloth', mom1: 'normal_utensil_scrub' });
        randomHintDry();
      },
      // Her last piece is away, and she thinks of something sweet
      lickingDone() {
        setParts({ baby2: 'normal_apron' });
        pemma.wantsWithoutBubble('h_door2', 30);
      },
    },
  },

  // Mom leaves the sink. Now that she wipes the table, Pemma may put her last piece away
  bring(mom, 'mom3', {
    key: 'm_mom12',
    hand: 'mom1',
    take: 'mom1',
    pose: 'normal1',
    bubble: { x: 80, y: 56, scaleX: 1 },
    then() {
      setParts({ hintH: { x: 440, y: 70, scaleX: 1 } });
      mom.wants('m_cloth');
    },
  }),
  {
    key: 'm_cloth',
    take: 'clothM',
    as: 'DclothM',
    to: 'mom3',
    then() {
      setParts({ mom3: 'clean_table', table: hidden, dirt: hidden });
      dishes.baby2U1Cnt = true;
    },
  },
];
