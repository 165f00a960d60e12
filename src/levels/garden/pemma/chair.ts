/** Pemma on her chair at the garden table. */
import { lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { onSofa, sitting } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { afterPasses } from '../reports.ts';

export const { normal: pemmaLooksAtMom } = waiting(
  onSofa,
  { normal: 'Babystnd34sittingnormalcopy' },
  { but: { normal: { eyes: lookingUpLeft } } },
);

export const { think: pemmaThinksOnChair } = waiting(
  sitting,
  { think: 'Babystnd34sitting_thinking_anim' },
  { but: { think: { scripts: { 14: afterPasses(3, 'pemma7thinkDone') } } } },
);
