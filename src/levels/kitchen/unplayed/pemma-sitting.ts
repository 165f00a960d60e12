/** Pemma's other clips for sitting and drying, which are never shown in play. */
import { lookingAhead, lookingUp } from '../../../cast/pemma/eyes.ts';
import type { Pose } from '../../../cast/pemma/figure.ts';
import { talkingMouth } from '../../../cast/pemma/mouths.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { speaks, stop } from '../../../game/scripts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { bananaPeel, cupStack, glassGroup } from '../cutouts.ts';
import { longing } from '../pemma-sitting/cupboard.ts';
import { cupPathToRack, dryingClip, placingClip } from '../pemma-sitting/drying.ts';
import { clothOnLap, handOnLap, inHand, onLap, raisedHand, withRaisedThing } from '../pemma-sitting/holding.ts';
import { toCat } from '../pemma-sitting/kitty.ts';
import { onTable } from '../pemma-sitting/moods.ts';
import { dryPlaces } from '../racks.ts';
import { done } from '../reports.ts';
import { setParts, shown } from '../words.ts';

// With something in her hands

export const pemmaWithDish = waiting(
  onTable,
  { normal: 'Babystnd34sittingnormaldish', tense: 'Babystnd34sittingtensedish', sob: 'Babystnd34sittingsobingdish' },
  { ...handOnLap, far: raisedHand, order: withRaisedThing({ thing: () => inHand('dish'), cloth: clothOnLap }) },
);
/**
 * Built like pemmaWithDish, with the name given to inHand choosing the thing. The spoon goes in
 * through the layer order and not as held, because it has to lie between the parts of the raised
 * hand and the cloth on her lap. It is passed as a function, so a part can be built for each of
 * the three moods.
 */
export const pemmaWithSpoon = waiting(
  onTable,
  { normal: 'Babystnd34sittingnormalspoon', tense: 'Babystnd34sittingtensespoon', sob: 'Babystnd34sittingsobingspoon' },
  { ...handOnLap, far: raisedHand, order: withRaisedThing({ thing: () => inHand('spoon'), cloth: clothOnLap }) },
);
/**
 * The peel hangs from the near hand, so no raised hand and no special order are needed. near comes
 * after the spread of handOnLap and so wins over it; it keeps the place of onLap and changes the
 * shape of the hand.
 */
export const pemmaWithBananaPeel = waiting(
  onTable,
  { normal: 'Babystnd34sittingnormalbanana', tense: 'Babystnd34sittingtensebanana', sob: 'Babystnd34sittingsobingbanana' },
  { ...handOnLap, near: { ...onLap, hand: 'holdingSmallThing' }, held: () => bananaPeel.at({ x: 2.2, y: 112.5 }) },
);

// Into the wall cupboard

const low: Pose = { far: { wrist: [-78, 80], hand: 'softlyClosed' } };
/**
 * The wrist climbs from 80 to -98 in eight frames, with the head far back and the body stretched
 * to 1.05. The path in lifted ends on the same frame 8. Its extra key at frame 4 swings the thing
 * out to -130, as the arm does not move in a straight line. New numbers here need new ones there.
 */
const high: Pose = { head: 18.4, tall: 1.05, far: { wrist: [-98, -98], hand: 'softlyClosed' } };
/** It stays upright, however her hand turns. */
const lifted = (thing: Part): Part => thing.at({ x: -94, y: 76 }).to(4, { x: -130, y: 10 }).to(8, { x: -112, y: -120 });

/**
 * The stack in her hand lasts until frame 8, and the scene's cup1 and cup2 appear on 9, so the
 * cups seem to pass from hand to shelf. She then gazes up in the longing pose from 17 to 95,
 * licking her lips from 21. On the last frame, 102, she is back at rest and the report goes out;
 * its answer closes the cupboard door and gives Mom her next wish.
 */
export const pemmaPutsCupsAway = symbol('Babystnd34sittingcupplace', {
  frames: 103,
  layers: onTable(
    {
      eyes: {
        0: lookingAhead.inStepOnce(1),
        8: lookingUp.atFrame(0),
        17: lookingUp.inStep(19),
        95: lookingUp.inStepOnce(2),
        102: lookingAhead,
      },
      mouth: { 0: 'smiling', 21: 'licking', 95: 'smiling' },
      poses: { 0: low, 8: high, 12: high, 17: longing, 95: longing, 102: {} },
    },
    withRaisedThing({ thing: () => lifted(cupStack.at({ scale: 1.814, mirrored: true })), until: 8 }),
  ),
  scripts: { 9: () => setParts({ cup1: shown, cup2: shown }), 102: done('cupPlaced') },
});
/**
 * The same lift as with the cups, but without the long gaze: from frame 12 the arm comes straight
 * down and she rests at 20. No part of the scene is changed and nothing is reported; the clip just
 * stops on its last frame.
 */
export const pemmaPutsGlassesAway = symbol('Babystnd34sittingglassplace', {
  frames: 21,
  layers: onTable(
    {
      eyes: { 0: lookingAhead.inStepOnce(1), 8: lookingUp.atFrame(0), 20: lookingAhead },
      poses: { 0: low, 8: high, 12: high, 20: {} },
    },
    withRaisedThing({ thing: () => lifted(glassGroup.at({ mirrored: true })), until: 8 }),
  ),
  scripts: { 20: stop },
});

// A glass

/** Nobody gives her one. */
export const pemmaDriesGlass = dryingClip('Babystnd34sittingglassclin', 'glass', {});
/** There is no place for it in the rack. */
export const pemmaPlacesGlass = placingClip(
  'Babystnd34sittingglassdrop',
  'glass',
  { ...cupPathToRack, into: { ...dryPlaces.c1, scale: 0.5 } },
  { 28: stop },
);

// To the cat

export const pemmaPromisesMilk = symbol('Babystnd34sittingwaitkitty', {
  frames: 94,
  layers: onTable({
    mouth: { 0: talkingMouth.atFrame(0), 12: talkingMouth.inStep(), 77: talkingMouth.atFrame(16), 93: talkingMouth.atFrame(0) },
    poses: { 0: {}, 7: toCat, 85: toCat, 93: {} },
    over: pemmaSpeech
      .atFrame(2)
      .at({ x: -88.9, y: -152.2, scale: 0.279, alpha: 0 })
      .to(7, { x: -190.4, y: -199.4, scale: 1, alpha: 1 })
      .stayUntil(85)
      .back(93),
  }),
  scripts: { ...speaks(17, 85), 93: done('waitKitty') },
});
