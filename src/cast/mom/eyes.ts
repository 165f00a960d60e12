/**
 * Mom's eyes: one looping clip per gaze. It blinks by itself, whatever the clip around it does. A new gaze is one line:
 * `standingEyes(name, { looks: [x, y] })`.
 */
import type { PictureName } from '../../art/catalogue.ts';
import { pair, picture } from '../../art/words.ts';
import {
  filled,
  group,
  lined,
  sequence,
  show,
  symbol,
  within,
  type ClipSymbol,
  type Part,
  type Place,
} from '../../stage/index.ts';
import { outlineAt } from '../outlines.ts';
import {
  momEyebrow,
  momEyebrowSeated,
  momEyelidClosedLeft,
  momEyelidClosedRight,
  momEyelidHalfClosedLeft,
  momEyelidHalfClosedRight,
  momEyelidLoweredRight,
  momEyelidNearlyClosedLeft,
  momEyelidNearlyClosedRight,
  momEyelidOpen,
  momEyeRim,
  momEyeWhite,
  momEyeWhites,
  momIris,
  momIrisSeated,
  momLeftIris,
} from './parts.ts';

/** The opening of her eye on the right of the picture, about the eye's middle. */
const opening =
  'M-13.5 4C-13.8 1.7 -13.4 -1.5 -12.4 -4C-11.4 -6.5 -9.7 -9.2 -7.6 -10.8C-5.5 -12.4 -2.5 -13.6 0 -13.8C2.5 -14 5.4 -13.2 7.6 -12' +
  'C9.8 -10.8 11.7 -8.8 13 -6.6C14.3 -4.4 15.7 -1.6 15.6 1C15.5 3.6 13.8 6.7 12.4 8.8C11 10.9 9 12.4 7 13.4C5 14.4 2.6 14.8 0.4 14.8' +
  'C-1.8 14.8 -4.2 14.2 -6 13.4C-7.8 12.6 -9.3 11.4 -10.6 9.8C-11.8 8.2 -13.2 6.3 -13.5 4Z';

/** Lets a blink pull the brow down. `dips` says how far, from each frame on. */
function dipping(
  brow: Part,
  { y = 0, ...place }: Place,
  dips: readonly (readonly [frame: number, by: number, place?: Place])[],
): Part {
  brow.at({ ...place, y });
  for (const [frame, by, more] of dips) brow.cut(frame, { ...more, y: y + by });
  return brow;
}

// Standing, she faces a little to the right, so the eye on the left of the picture is seen wider
const left: Place = { x: -23.6, y: 0.6, scale: [1.2, 1] };
const right: Place = { x: 23, y: 0 };
const standingOpenings = outlineAt(opening, -23.6, 0.6, -1.2, 1) + outlineAt(opening, 23, 0, 1, 1);

interface Gaze {
  /** How far to the side and down her irises are for this gaze. If left out, she looks ahead, but turns to what calls her. */
  readonly looks?: readonly [x: number, y: number];
  readonly frames?: number;
  readonly worried?: boolean;
  /** What lies under the irises, if one picture spans both eyes. */
  readonly whites?: readonly Part[];
}

export function standingEyes(name: string, { looks, frames = 40, worried, whites }: Gaze): ClipSymbol {
  const [x, y] = looks ?? [0, 0];
  const brow = () => (worried ? picture('mom/face/mom-worried-eyebrow') : momEyebrow.at({}));
  const [size, reg]: [number, Place['reg']] = worried ? [0.165, [100, 30]] : [1, [0, 0]];
  const dips: [number, number][] = worried
    ? [[3, 1], [4, 2], [6, 3], [9, 1], [10, 0]]
    : [[3, 1.5], [6, 3], [9, 0.5], [10, 0]]; // prettier-ignore
  return symbol(name, {
    frames,
    layers: [
      dipping(brow(), { x: -26, y: -21.5, scale: [size * 1.17, size], mirrored: true, reg }, dips),
      dipping(brow(), { x: 25.5, y: -22, scale: size, reg }, dips),
      momEyelidOpen
        .at({ ...left, mirrored: true })
        .onFrames(0, 2)
        .onFrames(10),
      picture('mom/face/mom-eyelid-lowered-left')
        .at({ ...left, scale: [0.15, 0.125], reg: [160, 176] })
        .onFrames(3, 3),
      sequence({
        4: momEyelidNearlyClosedLeft.atFrame(0),
        6: momEyelidClosedLeft.atFrame(0),
        9: momEyelidHalfClosedLeft.atFrame(0),
        10: null,
      }).at(left),
      sequence({
        0: momEyelidOpen.atFrame(0),
        3: momEyelidLoweredRight.atFrame(0),
        4: momEyelidNearlyClosedRight.atFrame(0),
        6: momEyelidClosedRight.atFrame(0),
        9: momEyelidHalfClosedRight.atFrame(0),
        10: momEyelidOpen.atFrame(0),
      }).at(right),
      within(
        standingOpenings,
        [
          momLeftIris.at({ x: x - 22, y: y + 1.5, scale: [1.52, 1.57], reg: [0.8, -0.1] }),
          momIris.at({ x: x + 22.4, y: y + 1, scale: [1.44, 1.48], reg: [-1.8, 1.4] }),
        ].map((iris) => (looks ? iris : iris.followingGaze(6, 5, 7))),
      ),
      whites ?? [
        picture('mom/face/mom-eye-white-right').at({ ...right, scale: 0.125, reg: [160, 176] }),
        momEyeWhite.at(left),
        momEyeRim.at({ ...left, mirrored: true }),
        momEyeRim.at(right),
      ],
    ],
  });
}

export const eyesAhead = standingEyes('mom_eye_01', {});
export const eyesWorried = standingEyes('mom_eye_01sad', { worried: true });
export const eyesLeft = standingEyes('mom_eye_01side', { looks: [-6, 0.5], whites: [momEyeWhites.at({})] });
export const eyesRight = standingEyes('mom_eye_01sideR', { looks: [5.8, 0.2] });
/** Mom mostly looks down, to where Pemma is. */
export const eyesDown = standingEyes('mom_eye_01lookdowncopy', { looks: [0.2, 7], frames: 45 });

/** An eye shut with joy: its lid is drawn up from below. */
const joyful = group({
  layers: [
    lined('M12 1.5L17.5 -2M14.5 5L20 3.5', '#44211D', 1.7),
    filled('M-15 6.5C-11 -5 9 -8 15.5 6C8 -2.5 -7 -1.5 -15 6.5Z', '#44211D'),
  ].map(show),
});
const joyfully = (brow: ClipSymbol, browAt: readonly [Place, Place], eyeAt: readonly [Place, Place]): ClipSymbol =>
  group({ layers: [browAt.map((at) => brow.at(at)), eyeAt.map((at) => joyful.at(at))] });

export const eyesShutWithJoy = joyfully(
  momEyebrow,
  [{ x: -26, y: -23.5, scale: [1.17, 1], mirrored: true }, { x: 25.5, y: -24 }],
  [{ ...left, mirrored: true }, right],
); // prettier-ignore

// Seated: both eyes alike, the left one mirrored
const seatedAt = [4, 58.4] as const;
const seatedY = 6.8;
const seatedOpenings = outlineAt(opening, 4, seatedY, -1.32, 1.14) + outlineAt(opening, 58.4, seatedY, 1.32, 1.14);

const openSeatedEye: Place = { scale: [1.32, 1.14] };
const overSeatedEye: Place = { scale: [0.165, 0.143], reg: [160, 176] };

/** Lids over both eyes. */
const seatedLids = (name: string, look: PictureName | ClipSymbol, place = overSeatedEye): ClipSymbol =>
  pair(name, look, { ...place, x: seatedAt[0], y: seatedY, mirrored: true }, { ...place, x: seatedAt[1], y: seatedY });

const seatedLidsOpen = seatedLids('Symbol55', momEyelidOpen, openSeatedEye);
const seatedLidsHalfClosed = seatedLids('Symbol60', 'mom/face/mom-seated-eyelid-half-closed');
const seatedLidsClosed = seatedLids('Symbol61', 'mom/face/mom-seated-eyelid-closed');
const seatedWhites = pair(
  'Symbol56',
  'mom/face/mom-eye-white-right',
  { ...overSeatedEye, x: 1.4, y: 7.2, skew: [-12, -12] },
  { ...overSeatedEye, x: 61, y: 7.2, skew: [12, 192] },
);
const worriedBrow: Place = { y: -17.5, scale: [0.205, 0.19], reg: [100, 42] };
const seatedWorriedBrows = pair(
  'Symbol62',
  'mom/face/mom-worried-eyebrow',
  { ...worriedBrow, x: 2, turn: -33 },
  { ...worriedBrow, x: 60.4, skew: [33, 213] },
);

const seatedBrow: Place = { y: -17, scale: [1.06, 1.05], reg: [2.4, 0] };

interface SeatedGaze {
  /** Where each iris is, from the middle of its eye. If left out, she looks ahead, but turns to what calls her. */
  readonly looks?: readonly [left: readonly [x: number, y: number], right: readonly [x: number, y: number]];
  readonly worried?: boolean;
  /** How far they shift while she blinks. */
  readonly shifts?: readonly [x: number, y: number];
  /** A rosy rim about her right eye. */
  readonly rim?: boolean;
}

function seatedEyes(name: string, { looks, worried, shifts, rim }: SeatedGaze): ClipSymbol {
  const iris = (x: number, y: number): Part => {
    const part = momIrisSeated.at({ x, y, scale: [1.71, 1.72] });
    if (!looks) part.followingGaze(7, 5, 8);
    return shifts ? part.cut(4, { x: x + shifts[0], y: y + shifts[1] }).cut(14, { x, y }) : part;
  };
  const brow = seatedBrow;
  const low: Place = { scale: [1.06, 0.95] };
  return symbol(name, {
    frames: 55,
    layers: [
      worried
        ? dipping(seatedWorriedBrows.at({}), {}, [[4, 1.5], [7, 3], [11, 1.5], [14, 0]]) // prettier-ignore
        : [
            dipping(momEyebrowSeated.at({}), { ...brow, x: 2, skew: [0, 180] }, [
              [4, 2, low],
              [7, 4, { skew: [-4, 176] }],
              [11, 2, { skew: [0, 180] }],
              [14, 0, brow],
            ]),
            dipping(momEyebrowSeated.at({}), { ...brow, x: 60.4 }, [[4, 2, low], [7, 4], [11, 2], [14, 0, brow]]), // prettier-ignore
          ],
      momEyelidOpen.at({ ...openSeatedEye, x: seatedAt[0], y: seatedY, mirrored: true }).onFrames(0, 3),
      momEyelidOpen.at({ ...openSeatedEye, x: seatedAt[1], y: seatedY }).onFrames(0, 3),
      sequence({
        4: seatedLidsHalfClosed.atFrame(0),
        7: seatedLidsClosed.atFrame(0),
        11: seatedLidsHalfClosed.atFrame(0),
        14: seatedLidsOpen.atFrame(0),
      }),
      within(
        seatedOpenings,
        (looks ?? ahead).map(([x, y], i) => iris(seatedAt[i]! + x, seatedY + y)),
      ),
      picture('mom/face/mom-seated-eye-white').at({ x: seatedAt[0], y: 9.8, scale: 0.5, mirrored: true, reg: [34, 17.5] }),
      picture('mom/face/mom-seated-eye-white').at({ x: seatedAt[1], y: 9.8, scale: 0.5, reg: [34, 17.5] }),
      seatedWhites.at({}),
      rim ? [momEyeRim.at({ x: seatedAt[1], y: seatedY, scale: 0.7 })] : [],
    ],
  });
}

const ahead = [[1.4, 0.6], [-1.4, 0.6]] as const; // prettier-ignore
export const seatedEyesAhead = seatedEyes('Bmomeye_R', { rim: true });
export const seatedEyesWorried = seatedEyes('Bmomeye_tense', { rim: true, worried: true });
export const seatedEyesAside = seatedEyes('Bmomeye_side', { looks: [[-5.4, 1.8], [-6.6, 1.8]] }); // prettier-ignore
export const seatedEyesShutWithJoy = joyfully(
  momEyebrowSeated,
  [{ ...seatedBrow, x: 2, y: -19, mirrored: true }, { ...seatedBrow, x: 60.4, y: -19 }],
  [{ ...openSeatedEye, x: seatedAt[0], y: seatedY, mirrored: true }, { ...openSeatedEye, x: seatedAt[1], y: seatedY }],
); // prettier-ignore

export const seatedEyesAheadPale = seatedEyes('Bmomeye_bottum', { looks: ahead });
export const seatedEyesUp = seatedEyes('Bmomeye_top', { looks: [[-4.4, -4.4], [-5.4, -4.4]], shifts: [1, 1.5], rim: true }); // prettier-ignore

/** At the sink she is seen from the side. These eyes are placed in the pixels of her side head, which they fit exactly. */
const overSideHead: Place = { x: 39, y: 29, scale: 0.25 };
const sideOpenings =
  'M43.3 46C43.1 44.4 43.2 41.7 43.8 40C44.4 38.4 45.6 36.9 46.8 36C48 35.2 49.7 34.7 51 34.8C52.4 34.8 53.9 35.4 55 36.3' +
  'C56.1 37.2 57 38.9 57.5 40.3C58 41.7 58.1 43.2 58 44.5C57.9 45.9 57.6 47.4 57 48.5C56.4 49.7 55.5 50.9 54.5 51.5' +
  'C53.5 52.2 52.1 52.4 51 52.5C49.9 52.6 49 52.5 48 52C47 51.6 45.8 50.8 45 49.8C44.2 48.7 43.5 47.7 43.3 46Z' +
  'M62.8 45C62.7 43.8 62.7 41.8 62.9 40.5C63.1 39.2 63.5 38 63.9 37.3C64.4 36.5 65 36 65.5 36C66.1 36 66.8 36.6 67.3 37.3' +
  'C67.8 38.1 68.3 39.4 68.5 40.5C68.8 41.7 68.9 43.1 68.9 44.3C68.9 45.4 68.7 46.6 68.4 47.5C68.1 48.5 67.7 49.5 67.2 50' +
  'C66.7 50.5 66.2 50.8 65.7 50.8C65.2 50.9 64.7 50.7 64.2 50.2C63.8 49.8 63.4 48.9 63.2 48C62.9 47.2 62.8 46.3 62.8 45Z';

export const sideEyes = symbol('Bmomeye1copy3sa', {
  frames: 45,
  layers: [
    picture('mom/face/mom-side-eyelids-open').at(overSideHead).onFrames(0, 1).onFrames(9),
    picture('mom/face/mom-side-eyelids-half-closed').at(overSideHead).onFrames(2, 3).onFrames(7, 8),
    picture('mom/face/mom-side-eyelids-closed').at(overSideHead).onFrames(4, 6),
    // She looks at her work
    within(sideOpenings, [picture('mom/face/mom-side-irises').at({ ...overSideHead, y: overSideHead.y! + 1.8 })]),
    picture('mom/face/mom-side-eye-whites').at(overSideHead),
  ],
});
