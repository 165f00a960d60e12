/** The rabbit as the rules see it. */
import { stopAsOne } from '../../game/scripts.ts';
import { floorShadow } from '../../props/cutouts.ts';
import type { Part } from '../../stage/index.ts';
import { rig, type State } from '../rig.ts';
import { rabbitShadowPlace } from './figure.ts';
import {
  rabbitDancing,
  rabbitHopping,
  rabbitLaughing,
  rabbitSad,
  rabbitSniffing,
  rabbitWaiting,
  rabbitWatching,
} from './moods.ts';

/** By the labels of its rigs: `...statesOf(rabbitMoods, ['normal', 'tense', 'watch', 'laugh'])`. */
export const rabbitMoods = {
  normal: rabbitWaiting,
  tense: rabbitSad,
  watch: rabbitWatching,
  laugh: rabbitLaughing,
  dance: rabbitDancing,
  jump: rabbitHopping,
  smell: rabbitSniffing,
};

/** Places for clips that move hops along, and for the hops within them: such clips are made facing right, and smaller. */
export const rabbitOnItsWay = { x: -0.2, y: -5.7, scale: 1.249, mirrored: true } as const;
export const hopOnItsWay = { x: -0.2, y: 4.7, scale: 0.8, mirrored: true } as const;

/**
 * It is touched as a whole. `shadow` says on which frames its shadow is shown: clips in which it hops or sniffs have their own.
 */
export const rabbitRig = <N extends string = never, const L extends string = never>(
  name: string,
  { states, shadow }: { readonly states: readonly State<N, L>[]; readonly shadow: (shadow: Part) => Part },
) =>
  rig<N, never, L>(name, {
    states: states.map(([label, shows, enter], frame) => [label, shows, frame === 0 ? stopAsOne : enter]),
    under: [shadow(floorShadow.at(rabbitShadowPlace))],
  });
