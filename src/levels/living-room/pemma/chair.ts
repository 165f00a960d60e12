/** Pemma on her chair in the living room, where the level finds her. */
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { breathing } from '../../../cast/pemma/breath.ts';
import { onChair } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';

export const onChairMoods = waiting(onChair, {
  normal: 'Babystnd34chairnormal',
  laugh: 'Babystnd34chairlaugh',
  watch: 'Babystnd34chairwatch',
  tense: 'Babystnd34chairtense',
  sob: 'Babystnd34chairsobing',
  clap: 'Babystnd34chairclaping',
});

export const pemmaLaughingWithHeartsOnChair = breathing('Babystnd34chairhappyhart', onChair, {
  ...onChair.breaths.laugh,
  over: heartsAroundHead(),
});
