/**
 * A plan of the kitchen: everything that the rules call by name, as boxes, with the labels, lengths and last frames of the real
 * clips. So the kitchen can be played before it is drawn.
 */
import { done, silences, soundsOn, stop, type Script } from '../src/cast/scripts.ts';
import { tell } from '../src/game/rules.ts';
import { now, shown, thing } from '../src/game/scene.ts';
import { hush } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { box, filled, frames, show, type Part } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';

type Look = ClipSymbol<string> | Part<string>;

/**
 * Centred on the origin, so a block of 140 by 300 reaches from -70 to 70 and from -150 to 150.
 */
const block = (width: number, height: number) => show(filled(box(-width / 2, -height / 2, width, height), '#888'));
const numbered = (names: readonly string[]) => Object.fromEntries(names.map((name, at) => [name, at]));

/**
 * Frames count from 0, so a script for the end of a clip of 21 frames belongs to frame 20. The
 * clip has no stop of its own; a script has to bring one.
 */
const clip = (frames: number, scripts: Record<number, Script> = {}, parts: Part<string>[] = []) =>
  new ClipSymbol('clip', { frames, scripts, layers: [...parts, block(140, 300)] });

/** A thing on one of several frames. */
const prop = (frames: number, width = 40, height = 40, parts: Part<string>[] = []) =>
  new ClipSymbol('prop', { frames, scripts: { 0: stop }, layers: [...parts, block(width, height)] });

/**
 * Without layers there is nothing to see: it only holds a label that can be set and read, as the
 * utensils and hints below do.
 */
const labelled = (names: readonly string[], layers: readonly Part<string>[] = []) =>
  new ClipSymbol('labelled', { frames: names.length, labels: numbered(names), scripts: { 0: stop }, layers: [layers] });

/** A figure shows one clip for each of its labels. It does not stop by itself. */
const figure = (states: Record<string, Look>, enter?: (label: string) => void) => {
  const labels = Object.keys(states);
  // Looks and labels come from the same object in the same order, so each label gets the frame of
  // its own look.
  const looks = Object.values(states).map((look) => (look instanceof ClipSymbol ? look.at({}) : look));
  return new ClipSymbol('figure', {
    frames: labels.length,
    labels: numbered(labels),
    layers: [frames({ ...looks })],
    scripts: enter && Object.fromEntries(labels.map((label, at) => [at, () => enter(label)])),
  });
};

// Pemma

/** Each of her moods has a sound of its own and stops the others. */
const pemma = (states: Record<string, Look>) =>
  figure(states, (label) => {
    // Only the first word counts: sob_apron keeps sobbingSND and hushes the other three, and
    // end_laugh keeps laughSND. For normal_spoon or cook there is no entry, so own is undefined
    // and all four are hushed.
    const own = { watch: 'watchSND', tense: 'tensedSND', sob: 'sobbingSND', end: 'laughSND' }[label.split('_')[0]!];
    for (const handle of ['watchSND', 'tensedSND', 'sobbingSND', 'laughSND'] as const) if (handle !== own) hush(handle);
  });
const loop = () => clip(21);
const moods = (pose = ''): Record<string, Look> =>
  Object.fromEntries(['normal', 'watch', 'tense', 'sob'].map((mood) => [mood + pose, loop()]));

/**
 * Placed twice in the plan, as baby1 and as baby6, so a change here shows in both places. The done
 * scripts sit on last frames, such as 103 of 104, so that they run when the movement is over.
 */
const standing = pemma({
  ...moods(),
  ...moods('_apron'),
  cook: clip(23),
  look_mom: clip(104, { 25: soundsOn('talkSND', 'talkSound'), 103: done('canPemma1Help') }),
  need_help: clip(54, { 53: done('needHelpMom') }),
  take_iceC: clip(18, { 17: done('pemmaTookIceC') }),
  normal_spoon: loop(),
  end_laugh: clip(13),
});

const drying = () =>
  clip(21, {
    // Reached at the end of each pass. She dries on until rinsing has set baby2U1Cnt, and only
    // then does dryUtensilDrop run.
    20(clip) {
      if (state.baby2U1Cnt) done('dryUtensilDrop')(clip);
      else if (state.baby2UCnt === 1 && !state.giveOrd) {
        // Without this flag momWashUDone would be told again after every 21 frames.
        state.giveOrd = true;
        tell('momWashUDone');
      }
    },
  });
/**
 * The piece is a function because the choice depends on the scene at frame 19, not on the moment
 * when the plan is built. For place_dish it yields d2 first, and d1 once d2 is visible.
 */
const placing = (piece: () => string) =>
  clip(29, {
    19: () => now({ [`dry_rack.${piece()}`]: shown }),
    28(clip) {
      clip.stop();
      if (state.baby2UCnt === 3) now({ cloth: shown, baby2: 'licking_anim' });
      else tell('dishDryDone');
    },
  });
const holding = (name: string) =>
  clip(24, {}, [labelled(['h_dish1', 'h_dish2', 'h_spoon', 'h_cup']).named('utensil')]).named(name);

const sitting = pemma({
  ...moods('_apron'),
  ...moods('_cloth'),
  ...moods('_milk'),
  normal_utensil: holding('b2'),
  tense_utensil: holding('b3'),
  sob_utensil: holding('b4'),
  clean_dish: drying(),
  clean_cup: drying(),
  clean_spoon: drying(),
  place_dish: placing(() => (thing('dry_rack.d2').visible ? 'd1' : 'd2')),
  place_cup_cloth: placing(() => 'c1'),
  place_spoon_cloth: placing(() => 'spoon'),
  licking_anim: clip(93, { 92: done('lickingDone') }),
  cookie: clip(80, { 16: soundsOn('eatSND', 'eatSound'), 79: silences('eatSND') }),
  kitty: clip(119, { 44: () => now({ cat: 'watch' }), 118: done('scoldKitty') }),
});

/**
 * Tested at the end of every pass: as long as iceC1 is out of sight she sweeps on; after that the
 * broom is put back and she returns to normal.
 */
const sweeping = clip(41, { 40: () => thing('iceC1').visible && now({ broom: shown, baby3: 'normal' }) });
const droppingMilk = clip(24, {
  10: () => now({ 'basin.milkC2': shown, table: shown, dirt: shown, mom3: 'look_baby4' }),
  23: done('milkBowlDropped'),
});

// Mom

/** She does something three times over, or until somebody sends her on. */
const threeTimes = (then: () => void) => (clip: Parameters<Script>[0]) => {
  // Called at the end of a pass, this returns after the first and the second and goes on at the
  // third. Scrubbing and rinsing share the counter, so it is set back to 0 for whichever comes
  // next.
  if (++state.loopCnt2 < 3) return;
  state.loopCnt2 = 0;
  clip.stop();
  then();
};
/**
 * Usually three passes, 63 frames, end in momWashUDone. While momUCnt is 2 she scrubs on without
 * counting, and the same message can come from drying instead.
 */
const scrubbing = clip(21, {
  20(clip) {
    if (state.momUCnt !== 2) threeTimes(() => tell('momWashUDone'))(clip);
    else if (!state.talkB1) {
      state.talkB1 = true;
      now({ baby1: 'look_mom' });
    }
  },
});
/**
 * With momUCnt at 1 she rinses three times and then tells utensilCleaned. Otherwise she rinses on
 * and sets baby2U1Cnt after each pass, which is what drying waits for.
 */
const rinsing = clip(21, {
  20(clip) {
    if (state.momUCnt === 1) threeTimes(() => tell('utensilCleaned'))(clip);
    else state.baby2U1Cnt = true;
  },
});
const atSink: Record<string, ClipSymbol<string>> = {
  normal: loop(),
  normal_utensil: loop(),
  drop_soap: clip(50, { 42: () => now({ scrub: 1 }), 49: done('soapDone') }),
  start_wash: scrubbing,
  normal_utensil_scrub: loop(),
  start_wash_soap: rinsing,
  drop_in_rack: clip(37, { 21: () => tell('dropInWetRack'), 36: done('washUComplete') }),
  ok_kid: clip(100, { 99: done('momSaidHelp1') }),
  withspoon: loop(),
  withspoonScrub: loop(),
};
// The layer is pushed onto symbols that are already built, before the plan places them. Each entry
// needs a symbol of its own: one used under two labels would get two utensils.
for (const look of Object.values(atSink))
  (look.telling.layers as unknown[]).push(labelled(['m_dishB1', 'm_dishB2', 'm_cupB', 'm_spoonB']).named('utensil'));

const mom = figure({
  normal: loop(),
  tense: loop(),
  normal1: loop(),
  tense1: loop(),
  laugh: loop(),
  look_baby4: loop(),
  normal_spoon: loop(),
  clean_table: clip(63, {
    // While baby3 is out of sight she wipes frames 9 to 31 over and over. Once baby3 is there she
    // goes on, puts down the cloth at 55 and stops at 62.
    31: (clip) => !thing('baby3').visible && clip.goToAndPlay(9),
    55: () => now({ clothM: shown }),
    62: stop,
  }),
  enjoy: clip(90, { 89: done('letsEnjoy') }),
  feed_pemma: clip(72, { 71: done('pemmaAteIceC') }),
  eat_iceC: clip(70, { 69: done('momAteIceC') }),
});

// The room

const keys = [
  ...['h_spoonH', 'h_apron', 'h_baby1', 'h_cloth', 'h_dish1', 'h_dish2', 'h_cup', 'h_spoon', 'h_dropU', 'h_dropU1', 'h_milk'],
  ...['h_baby4', 'h_banana', 'h_baby33', 'h_broom', 'h_baby8', 'h_iceSpoon', 'm_mom11', 'm_dishB1', 'm_cupB', 'm_spoonB'],
  ...['m_soap', 'm_scrub', 'm_tapO', 'm_mom12', 'm_cloth', 'm_mom13', 'm_salad', 'm_apple', 'm_toy', 'm_mom14', 'm_iceSpoon'],
];
/**
 * Waits at frame 0 until it is played. The label canAct belongs to the last frame, 9, so it can be
 * read only when the bubble has opened fully, which is also when the script for the given action
 * runs.
 */
const bubble = (what: 'actHintH' | 'actHintM') =>
  new ClipSymbol('bubble', {
    frames: 10,
    labels: { canAct: 9 },
    layers: [labelled(keys).named('hint'), block(90, 70)],
    scripts: { 0: stop, 9: done(what) },
  });

/** Where the hand's fingertip lies at each label. */
const pointsAt: Record<string, readonly [number, number]> = {
  empty: [900, 50],
  toy_spoon: [195, 383],
  ...{ m_dishB1: [608, 277], m_cupB: [608, 277], m_spoonB: [608, 277] },
  ...{ h_dish1: [560, 218], h_dish2: [560, 218], h_cup: [560, 218], h_spoon: [560, 218], scrub_hand: [640, 315] },
  ...{ drop_mom1: [473, 242], drop_mom2: [149, 209], drop_mom3: [288, 212], mom1: [563, 249], give_baby2: [300, 238] },
  ...{ drop_baby1: [115, 282], drop_baby2: [290, 174], drop_baby3: [391, 211], drop_baby4: [540, 352] },
  ...{ door2: [461, 100], cookie: [461, 93], fridge: [219, 228], m_iceC: [244, 195], drop_iceC: [204, 339] },
  ...{ salad: [197, 227], apple: [245, 227], drop_toy: [301, 201], give_spoonM: [303, 204], give_spoonB: [114, 304] },
};
/**
 * Labels and blocks come from the same table in the same order. The entry empty has to stay first:
 * the hand rests at frame 0, and a block at x 900 lies outside the stage, which is 800 wide.
 */
const hand = labelled(Object.keys(pointsAt), frames({ ...Object.values(pointsAt).map(([x, y]) => block(14, 14).at({ x, y })) }));

/**
 * Takes edges, both x before both y: 151.6, 256.1, 284.9, 392.1 is 104.5 wide and 107.2 high. An
 * alpha of 0.008 is about 2 of 255, all but invisible and yet painted.
 */
const hitArea = (x0: number, x1: number, y0: number, y1: number) =>
  show(filled(box(x0, y0, x1 - x0, y1 - y0), 'rgba(255, 255, 255, 0.008)'));

const at = (x: number, y: number, scale = 1) => ({ x, y, scale });
/**
 * The order of the lists must match the names on the left. The things inside stand 25 pixels
 * apart: the five of the basin at -25, 0, 25, 50 and 75.
 */
const [basin, wetRack, dryRack, fridge] = [
  ['milkC2', 'd1', 'd2', 'c1', 'spoon'],
  ['spoon', 'c1', 'c2', 'd1', 'd2'],
  ['spoon', 'c1', 'd1', 'd2'],
  ['salad1', 'apple2', 'iceC'],
].map((names) => prop(2, 100, 200, names.map((name, i) => prop(1).named(name).at(at(25 * i - 25, -32))))); // prettier-ignore

const carried = [
  ...['DspoonH', 'Dmom', 'Ddish', 'Dcup', 'Dspoon', 'Dsoap', 'Dscrub', 'Dapron', 'Dbaby', 'Dcloth', 'DclothM', 'Dcookie1'],
  ...['DmilkC1', 'Dbanana', 'Dbroom', 'Dsalad', 'Dapple1', 'Dpot', 'DiceC', 'DiceC1'],
];

/**
 * Layers run from front to back: the touch areas lie over the figures, and the background comes
 * last. Its block of 1600 by 960 is centred on the origin, so the lower right quarter fills the
 * stage of 800 by 480. What can be carried waits beside the stage at x 1000.
 */
export const kitchenPlan = new ClipSymbol('plan', {
  layers: [
    carried.map((name) => prop(3).named(name).at(at(1000, 100))),
    prop(1).named('bigHand').at(at(1083, 66)),
    bubble('actHintM').named('hintM').at(at(390, 90)),
    bubble('actHintH').named('hintH').at(at(259, 133)),
    hitArea(151.6, 256.1, 284.9, 392.1).named('hitIceC'),
    hitArea(258.4, 343.6, 176.6, 225.7).named('hitToy'),
    hitArea(202.3, 287.5, 178.2, 275.1).named('hitApple'),
    hitArea(153.9, 239.1, 178.2, 275.1).named('hitSalad'),
    hitArea(407.8, 538.7, 86.8, 396.6).named('hitMom1'),
    hitArea(56, 173.1, 150.9, 412.8).named('hitBaby1'),
    hitArea(222.4, 353.3, 76.8, 347.3).named('hitMom3'),
    hitArea(90.9, 208, 78.4, 340.3).named('hitMom2'),
    hitArea(479.3, 601, 218.6, 484.5).named('hitBaby4'),
    hitArea(329.8, 451.5, 107.1, 315.5).named('hitBaby3'),
    hitArea(514.6, 611.7, 193.9, 242.5).named('hitWetRack'),
    hitArea(229.2, 350.9, 78.5, 269.2).named('hitBaby2'),
    hitArea(553.9, 656.3, 239.2, 315.1).named('hitDishB'),
    hand.named('hand'),
    prop(1).named('spoonH').at(at(195, 383)),
    prop(1).named('apple1').at(at(300, 200)),
    prop(1).named('clothM').at(at(258, 390)),
    prop(1).named('apron').at(at(712, 436)),
    prop(1).named('cookie2').at(at(480, 40)),
    prop(3).named('iceC1').at(at(204, 339)),
    prop(1).named('salad').at(at(750, 350)),
    prop(2).named('milkC1').at(at(420, 362)),
    prop(1).named('globe2').at(at(120, 380)),
    prop(1).named('mixer').at(at(143, 410)),
    prop(1).named('cylinder').at(at(204, 365)),
    prop(2).named('pot').at(at(154, 340)),
    prop(1).named('gas').at(at(155, 370)),
    prop(1).named('dirt').at(at(240, 410)),
    prop(1, 190, 60).named('table').at(at(205, 400)),
    mom.named('mom3').at({ ...at(303, 204, 1.2), mirrored: true }),
    standing.named('baby1').at(at(114, 304, 0.63)),
    loop()
      .named('baby5')
      .at(at(223, 303, 0.6)),
    prop(1, 120, 30).named('milk_floor').at(at(400, 390)),
    prop(2).named('milkC2').at(at(385, 362)),
    figure({
      ...{ normal: loop(), watch: loop(), look: loop() },
      jump_in: clip(55, { 54: done('catCame') }),
      drink: clip(58, { 57: done('catMilkDone') }),
      jump_out: clip(48, { 47: stop }),
    })
      .named('cat')
      .at(at(356, 333, 0.5)),
    prop(1, 75, 100).named('dustbin').at(at(613, 440)),
    pemma({
      ...moods(),
      drop_milk: droppingMilk,
      look_banana: loop(),
      dustbin: clip(30, { 29: done('bananaDropped') }),
    })
      .named('baby4')
      .at(at(539, 354, 0.6)),
    prop(3, 50, 60).named('tap').at(at(690, 270)),
    figure({ normal: loop(), tense: loop(), come_in: clip(15, { 14: done('momCameIn') }) })
      .named('mom4')
      .at(at(304, 185)),
    figure(Object.fromEntries(Object.entries(atSink).map(([label, look], at) => [label, look.named(`m${at}`)])))
      .named('mom1')
      .at(at(563, 249, 0.9)),
    pemma({ ...moods(), broom: sweeping })
      .named('baby3')
      .at(at(400, 261, 0.5)),
    sitting.named('baby2').at(at(301, 238, 0.5)),
    standing.named('baby6').at(at(157, 254, 0.5)),
    mom.named('mom2').at(at(140, 152, 0.9)),
    prop(2, 60, 120).named('door2').at(at(461, 70)),
    prop(1).named('broom').at(at(30, 260)),
    prop(1).named('cup2').at(at(520, 90)),
    prop(1).named('cup1').at(at(540, 90)),
    prop(2).named('cookie1').at(at(461, 93)),
    prop(1).named('banana').at(at(425, 445)),
    prop(2).named('scrub').at(at(640, 315)),
    fridge!.named('fridge').at(at(219, 228)),
    prop(1).named('gas1').at(at(301, 201)),
    dryRack!.named('dry_rack').at(at(398, 184)),
    prop(1).named('cloth').at(at(365, 262)),
    basin!.named('basin').at(at(600, 290)),
    prop(1).named('soap').at(at(636, 215)),
    wetRack!.named('wet_rack').at(at(560, 230)),
    prop(1, 1600, 960).at({}),
  ],
});
