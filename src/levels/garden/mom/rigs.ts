/** Mom in the back garden, as the rules see her: by the swing, at the table and at the drying rack, and seated at the table. */
import { momLaughing, momTellsWhatIsLeft, momWaiting, momWorried } from '../../../cast/mom/moods.ts';
import { rig, unused } from '../../../cast/rig.ts';
import { momClipPlace } from '../../../cast/standpoint.ts';
import { stopAsOne } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { touchArea } from '../../../props/utility.ts';

const feet = { x: 3.1, y: 226.1, scale: [0.694, 1] } as const;

/** Towards Pemma, who plays ball. */
const turned = { x: 12.2, mirrored: true } as const;
const calmBySwing = momWaiting.at(momClipPlace).cut(6, turned);

export const momBySwing = rig('Mc_momstep4', {
  at: momClipPlace,
  states: [
    ['normal', calmBySwing, stopAsOne],
    ['laugh', momLaughing],
    ['tense', momWorried],
    ['attach_swing', null],
    ['rake', null],
    ['scold_pemma1', null],
    ['look_pemma1', calmBySwing],
    ...unused(3),
    ['wash_toy', null],
    ['great_work', null],
    ['nothing', momTellsWhatIsLeft],
  ],
  // She is picked up beside herself, too
  over: [touchArea(-61.2, -111.3, 138.5, 359.5)],
  under: [floorShadow.at(feet)],
});

/** Small, in the door of the house. */
const inDoor = { x: 168.4, y: -95.3, scale: 0.514, mirrored: true } as const;
const tense = momWorried.at(momClipPlace).cut(14, inDoor);

export const momAtTableAndRack = rig('Mc_momstep4table', {
  at: momClipPlace,
  states: [
    ['normal', momWaiting, stopAsOne],
    ['laugh', momLaughing],
    ['tense', tense],
    ['sure_baby', null],
    ['normal_cloth', null],
    ['tense_cloth', null],
    ['spray_cleaner', null],
    ['clean_table', null],
    ['hang', null],
    ['normal_smoothie', null],
    ['go_in_smoothie', null],
    ['come_out', null],
    ['great_job', null],
    ['normal1', null],
    ['tense1', tense],
    ['blank', null],
    [null, tense],
    [null, tense],
    ['dont', null],
    ['take_pin', null],
    ['hang_pin', null],
    ...unused(2),
    ['normal_milkshake', null],
    ['tense_milkshake', null],
    ...unused(3),
    ['normal_dress', null],
    ['tense_dress', null],
  ],
  under: [
    floorShadow
      .at(feet)
      .cut(13, { x: 165.6, y: 21, scale: [0.36, 0.51] })
      .cut(16, feet)
      .on(0, 9)
      .on(12, 14)
      .on(16),
  ],
});

export const momSeated = rig('Mc_MomSitting4', {
  states: [
    ['normal', null, stopAsOne],
    ['laugh', null],
    ['tense', null],
    ['great_work', null],
    ['drink', null],
    ['lets_rest', null],
    ...unused(6),
    ['no', null],
  ],
  // The seat's and her feet's
  under: [
    floorShadow.at({ x: -5.9, y: 55.6, scale: [0.805, 1.715], skew: [-8.8, 0] }),
    floorShadow.at({ x: 3, y: 152, scale: [0.791, 1.26] }),
  ],
});
