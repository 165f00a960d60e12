import { breathing } from './breath.ts';
import { standing } from './figure.ts';
export const pemmaNormal = breathing(
  'Babystnd34normal',
  { out: 9, back: 10, head: { turned: 2.2 }, near: [0.8, 0.8, 0.8], far: [1.3, 1.3, 1.2] },
  standing.figure(),
);
