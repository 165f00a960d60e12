/** The rabbit's eyes. They blink by themselves. Pictures that lie over both eyes are one clip, a pair. */
import { pair, picture } from '../../art/words.ts';
import type { PictureName } from '../../art/catalogue.ts';
import { sequence, symbol, within, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import { outlineAt } from '../outlines.ts';
import { rabbitIris, rabbitTear } from './parts.ts';

/** An eye's opening, about its middle. */
const opening =
  'M-11 1C-11.1 -2.1 -11.1 -6.5 -9.3 -9C-7.5 -11.5 -3 -13.8 0 -14C3.1 -14.2 7 -12.5 9 -10.2C11 -7.9 11.8 -3.2 11.8 0' +
  'C11.8 3.3 10.8 7.1 8.8 9.3C6.8 11.5 2.9 12.9 0 13C-2.9 13.1 -6.7 11.8 -8.5 9.8C-10.3 7.8 -10.9 4.1 -11 1Z';
const openings = outlineAt(opening, 19, 0, 1.04, 1.04) + outlineAt(opening, -20, 1.5, -0.84);

/** Where pictures lie over the near eye, on the right, and over the far one, which is seen narrower. */
const near: Place = { x: 19, y: 0, scale: 0.624, reg: [30, 35] };
const far: Place = { x: -20, y: 1.5, scale: [0.504, 0.6], reg: [30, 35] };

const over = (name: string, look: PictureName): ClipSymbol => pair(name, look, near, { ...far, mirrored: true });

const brows = pair(
  'Symbol27',
  'animals/rabbit/rabbit-eyebrow',
  { x: 19, y: -19, scale: 0.8, turn: 6, reg: [12.5, 6] },
  { x: -21, y: -17, scale: [0.72, 0.8], turn: -8, reg: [12.5, 6] },
);
const open = over('Symbol29', 'animals/rabbit/rabbit-eyelid-open');
const closed = over('Symbol34', 'animals/rabbit/rabbit-eyelid-closed');
const upperShades = over('Symbol31', 'animals/rabbit/rabbit-eye-upper-shade');
const lowerShades = over('Symbol30', 'animals/rabbit/rabbit-eye-lower-shade');
const whites = over('Symbol28', 'animals/rabbit/rabbit-eye-white');
const glints = pair(
  'Symbol32',
  'animals/rabbit/rabbit-eye-glint',
  { x: 26.5, y: 3, scale: 0.5, reg: [6, 16] },
  { x: -14.5, y: 4.5, scale: [0.4, 0.48], reg: [6, 16] },
);

interface Gaze {
  readonly frames: number;
  /** From when to when the eyes are shut; some blinks leave the brows alone. */
  readonly blinks: readonly { readonly from: number; readonly to: number; readonly browsStay?: true }[];
  /** How far to the left the pupils are. */
  readonly ahead?: number;
  readonly sad?: boolean;
}

function rabbitEyes(name: string, { frames, blinks, ahead = 0, sad }: Gaze): ClipSymbol {
  const lids = Object.fromEntries(blinks.flatMap(({ from, to }) => [[from, closed.atFrame(0)], [to + 1, open.atFrame(0)]])); // prettier-ignore
  /** Hides a part while the eyes are shut. */
  const seen = (part: Part): Part => {
    let since = 0;
    for (const { from, to } of blinks) {
      part.onFrames(since, from - 1);
      since = to + 1;
    }
    return since < frames ? part.onFrames(since) : part;
  };
  const brow = (part: Part, y: number): Part => {
    for (const { from, to, browsStay } of blinks) if (!browsStay) part.cut(from, { y: y + 1.5 }).cut(to + 1, { y });
    return part;
  };
  const worried = (place: Place) => brow(picture('animals/rabbit/rabbit-eyebrow').at({ ...place, reg: [12.5, 6] }), place.y!);
  return symbol(name, {
    frames,
    layers: [
      sad
        ? [
            rabbitTear.at({ x: 19, y: 14.5 }),
            rabbitTear.at({ x: -19, y: 15, scale: [0.85, 1], mirrored: true }),
            worried({ x: 15.5, y: -19.5, scale: [0.84, 0.64], turn: 24 }),
            worried({ x: -21, y: -17.5, scale: [0.76, 0.64], turn: -22 }),
          ]
        : brow(brows.at({}), 0),
      sequence({ 0: open.atFrame(0), ...lids }),
      [blinks.length > 1 ? seen(upperShades.at({})) : upperShades.at({}), glints.at({})],
      within(openings, [
        seen(rabbitIris.at({ x: 17.8 - ahead, y: 1.2, scale: 1.1 })),
        seen(rabbitIris.at({ x: -20.6 - ahead, y: 2.7, scale: [0.94, 1.07] })),
      ]),
      [lowerShades.at({}), whites.at({})],
    ],
  });
}

export const rabbitEyesCalm = rabbitEyes('Mc_Rabbit_eyes', { frames: 39, blinks: [{ from: 4, to: 6 }] });
export const rabbitEyesSad = rabbitEyes('Mc_Rabbit_eyessad', { frames: 39, blinks: [{ from: 4, to: 6 }], sad: true });
export const rabbitEyesWatching = rabbitEyes('Mc_Rabbit_eyeslooking', {
  frames: 40,
  blinks: [
    { from: 9, to: 12 },
    { from: 35, to: 38, browsStay: true },
  ],
  ahead: 3,
});
/** It looks at what it holds up in front of it. */
export const rabbitEyesLookingAhead = rabbitEyes('Mc_Rabbit_eyeslookingcopy', {
  frames: 39,
  blinks: [{ from: 4, to: 7 }],
  ahead: 5.5,
});
