/**
 * Pemma's figure, for whoever tells a clip of her.
 *
 * There are three of her: `standing`, `sitting` and `byBasket` (kneeling on the floor). Each hands out the parts that she is put
 * together from, already in their places, and a clip lists them from the top down as it lists everything else. A thing in her
 * hand simply stands between them:
 *
 *     layers: [
 *       ...standing.head({ eyes: lookingDown, mouth: 'laughing' }).to(7, { turned: 6 }).rest(12).back(19),
 *       standing.nearPaw('holdingSmallThing').to(7, { x: -55.2, y: 76.4, turned: 20 }).rest(12).back(19),
 *       banana.at({ x: 2.2, y: 112.5 }).to(7, { x: -73.6, y: 98.7 }).on(0, 9),
 *       standing.nearForearm(),
 *       standing.nearUpperArm(),
 *       standing.body('apron'),
 *       ...standing.farArm(),
 *     ]
 *
 * `standing.figure({ eyes, mouth, dress })` is all of her at once, in the usual order.
 *
 * - **Near and far**: the near arm lies over her body (on the right as she is drawn), the far one behind it.
 * - **What changes** is told by frame: `head({ eyes: { 0: lookingAhead, 7: lookingUpLeft.held(2) } })`,
 *   `farPaw({ 0: 'farAtRest', 7: 'softlyClosed', 53: 'farAtRest' })`. The words for paws are in `arms.ts`, for mouths in
 *   `mouths.ts`, for gazes in `eyes.ts`.
 * - **How she moves**: `to`, `rest`, `cut` and `back` as with every part, and `home(frame)` for the place where a part rests in
 *   the figure. Besides places they take `{ turned, by, slant, longer }` (see `puppet.ts`), measured from where the part
 *   stands in frame 0. In `at` the same words are measured from where it rests in the figure.
 * - **The head** turns about the neck: `head(...).to(7, { turned: -5.4, by: [0.3, 1.7] })`, or told by what the face does:
 *   `{ turned: 4.2, faceBy: [-6.3, -4.2] }`. Anything can go with it: `standing.along('face', straw.at({ x: -22, y: 4 }))`.
 * - **Speaking**: `head({ speech: { 0: talkingMouth.held(14), 11: talkingMouth.inStep(), 40: talkingMouth.held(37) } })`.
 * - **Breathing** clips (moods, with or without something in her hands) are told with `breathing` in `breath.ts`; it moves
 *   whatever has a place in the figure, and what goes `along` with that.
 */
import { show, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import { inTurn, Limb, Limbs, type Turns } from './puppet.ts';
import { forearm, paw, upperArm, type Paw } from './arms.ts';
import { lookingAhead, type Gaze } from './eyes.ts';
import { pemmaHair } from './hair.ts';
import { mouth, type Mouth } from './mouths.ts';
import {
  pemmaBody,
  pemmaBodyInApron,
  pemmaBodyKneeling,
  pemmaBodySeated,
  pemmaBodySeatedInApron,
  pemmaFace,
  pemmaFarUpperArm,
} from './parts.ts';

export interface Face {
  readonly eyes?: Turns<Gaze>;
  readonly mouth?: Turns<Mouth>;
  /** How many times as large the mouth is drawn. */
  readonly mouthSize?: number;
  /** Her talking mouth, in place of the other. */
  readonly speech?: Turns<Part>;
  readonly hair?: ClipSymbol;
}

export interface Look<Dress extends string> extends Face {
  readonly dress?: Dress;
  readonly nearPaw?: Turns<Paw>;
  readonly farPaw?: Turns<Paw>;
}

/** Where everything rests. */
interface Places {
  readonly firstEye: Place;
  readonly secondEye: Place;
  readonly hair: Place;
  readonly mouth: Place;
  readonly face: Place;
  readonly nearPaw: Place;
  readonly nearForearm: Place;
  readonly nearUpperArm: Place;
  readonly farPaw: Place;
  readonly farForearm: Place;
  readonly farUpperArm: Place;
}

/** What a figure consists of, and what other things can go along with. */
export type Member = keyof Places | 'body';

interface Build<Dress extends string> {
  readonly neck: readonly [x: number, y: number];
  readonly places: Places;
  readonly talkingMouth: Place;
  /** Her body in all that she wears; the first is what she usually wears. */
  readonly bodies: Readonly<Record<Dress, () => Part>>;
  readonly forearms: Readonly<Record<'near' | 'far', Parameters<typeof forearm>[0]>>;
  readonly farPaw: Paw;
  readonly farUpperArm: () => Part;
}

export class Figure<Dress extends string> {
  constructor(private readonly build: Build<Dress>) {}

  /** All of her, in the usual order. */
  figure({ dress, nearPaw, farPaw, ...face }: Look<Dress> = {}): Limb[] {
    return [...this.head(face), ...this.nearArm(nearPaw), this.body(dress), ...this.farArm(farPaw)];
  }

  head(face: Face = {}): Limbs {
    return new Limbs(...this.features(face), this.face());
  }

  /** The head but for the bare face: a hand at the chin lies between them. */
  features({ eyes = lookingAhead, mouth: lips = 'smiling', mouthSize = 1, speech, hair = pemmaHair }: Face = {}): Limbs {
    const eye = (which: 'first' | 'second') => inTurn(eyes, (gaze) => gaze.shown(gaze[which]));
    return new Limbs(
      this.limb('firstEye', eye('first')),
      this.limb('secondEye', eye('second')),
      this.limb('hair', show(hair)),
      speech
        ? this.along('mouth', inTurn(speech, (part) => part).at(this.build.talkingMouth))
        : this.limb('mouth', mouth(lips)).at({ larger: mouthSize }),
    );
  }

  face(): Limb {
    return this.limb('face', show(pemmaFace));
  }

  nearArm(pose?: Turns<Paw>): Limbs {
    return new Limbs(this.nearPaw(pose), this.nearForearm(), this.nearUpperArm());
  }

  nearPaw(pose: Turns<Paw> = 'nearAtRest'): Limb {
    return this.limb('nearPaw', paw(pose));
  }

  nearForearm(): Limb {
    return this.limb('nearForearm', forearm(this.build.forearms.near));
  }

  nearUpperArm(): Limb {
    return this.limb('nearUpperArm', upperArm());
  }

  body(dress = Object.keys(this.build.bodies)[0] as Dress): Limb {
    return this.along('body', this.build.bodies[dress]());
  }

  farArm(pose?: Turns<Paw>): Limbs {
    return new Limbs(this.farPaw(pose), this.farForearm(), this.farUpperArm());
  }

  farPaw(pose: Turns<Paw> = this.build.farPaw): Limb {
    return this.limb('farPaw', paw(pose));
  }

  farForearm(): Limb {
    return this.limb('farForearm', forearm(this.build.forearms.far));
  }

  farUpperArm(): Limb {
    return this.limb('farUpperArm', this.build.farUpperArm());
  }

  /** Lets a thing, where it has been placed, go along with a part of the figure: it breathes with it, and turns as it does. */
  along<N extends string>(member: Member, thing: Part<N>): Limb<N> {
    const ofHead = ['firstEye', 'secondEye', 'hair', 'mouth', 'face'].includes(member);
    const { neck, places } = this.build;
    return new Limb(member, thing, ofHead ? { neck, face: [places.face.x!, places.face.y!] } : undefined);
  }

  private limb(member: keyof Places, look: Part): Limb {
    return this.along(member, look.at(this.build.places[member]));
  }
}

const standingPlaces: Places = {
  firstEye: { x: -57.6, y: -49.7, scale: [0.907, 0.967], skew: [-9.1, -6.2] },
  secondEye: { x: 17.4, y: -51.7, scale: [1.043, 1.017], skew: [1.9, -178.1] },
  hair: { x: -5.2, y: -99.5, scale: [1.082, 0.938], skew: [-8.2, 172.2], reg: [0.2, 0.1] },
  mouth: { x: -19.2, y: -9.7, scale: [1.403, 1.232], skew: [16.9, -165] },
  face: { x: -1.5, y: -73.6, scale: [1.56, 1.52], turn: 1.5 },
  nearPaw: { x: 43.5, y: 114.3, scale: [1.204, 1.173], skew: [18.9, -161.1], reg: [-0.5, -13.5] },
  nearForearm: { x: 56, y: 71.1, scale: [1.094, 1.211], skew: [9.1, -170.1], reg: [-0.2, -24.9] },
  nearUpperArm: { x: 33.9, y: 28.8, scale: [1.082, 1.229], skew: [-17.9, 162.1], reg: [-0.1, -26.8] },
  farPaw: { x: -69, y: 103.1, scale: 1.144, skew: [8.5, -171.5], reg: [-10.2, -10.9] },
  farForearm: { x: -43.7, y: 74.9, scale: [0.994, 0.973], skew: [36.3, -142.9], reg: [-1.9, -25.4] },
  farUpperArm: { x: -33.6, y: 30, scale: [0.942, 1.063], skew: [16.8, 11.2], reg: [0.1, -25.4] },
};

// Bodies stand on the middle of their lower edge: a stretch lifts the shoulders, a turn leans her over her feet

export const standing = new Figure({
  neck: [-12, 12],
  places: standingPlaces,
  talkingMouth: { x: -19.8, y: -6, scale: 1.051 },
  bodies: {
    plain: () => pemmaBody.at({ x: -6.1, y: 253.1, reg: [72, 259] }),
    apron: () => pemmaBodyInApron.at({ x: -5.7, y: 253.1, reg: [71.8, 259] }),
  },
  forearms: { near: 'near', far: 'far' },
  farPaw: 'farAtRest',
  farUpperArm: () => show(pemmaFarUpperArm),
});

export const sitting = new Figure({
  neck: [-12, 12],
  places: {
    ...standingPlaces,
    farPaw: { x: -68.2, y: 103.9, scale: 1.143, skew: [13.6, -166.4], reg: [-10.1, -10.8] },
    farForearm: { x: -40.4, y: 77.9, scale: [0.994, 0.973], skew: [41.4, -137.8], reg: [-1.9, -25.4] },
    farUpperArm: { x: -30.8, y: 30.2, scale: [0.942, 1.117], skew: [15.3, 9.8], reg: [-0.1, -25.5] },
  },
  talkingMouth: { x: -19.8, y: -6, scale: 1.051 },
  bodies: {
    plain: () => pemmaBodySeated.at({ x: -7.4, y: 241.5, scale: [1, 1.004], skew: [-1.2, 0], reg: [76, 247] }),
    apron: () => pemmaBodySeatedInApron.at({ x: -7.4, y: 241.5, scale: [1, 1.004], skew: [-1.2, 0], reg: [77.5, 247] }),
  },
  forearms: { near: 'near', far: 'far' },
  farPaw: 'farAtRest',
  farUpperArm: upperArm,
});

export const byBasket = new Figure({
  neck: [11, 28],
  places: {
    firstEye: { x: -18.7, y: -14.2, scale: [0.582, 0.62], skew: [-13.1, -10.3] },
    secondEye: { x: 29.2, y: -18.9, scale: [0.669, 0.652], skew: [-2.1, 177.9] },
    hair: { x: 12.6, y: -48.4, scale: [0.694, 0.601], skew: [-12.2, 168.2] },
    mouth: { x: 7.7, y: 9.7, scale: [0.856, 0.752], skew: [12.9, -169] },
    face: { x: 16.1, y: -32, scale: [1, 0.974], turn: -2.5 },
    nearPaw: { x: 42, y: 84.4, scale: 0.772, skew: [18.9, -161.1], reg: [-0.5, -13.5] },
    nearForearm: { x: 56.1, y: 57.4, scale: [0.654, 0.777], skew: [20.5, -159.5], reg: [-0.2, -23.8] },
    nearUpperArm: { x: 42.7, y: 31.8, scale: [0.694, 0.666], skew: [-22, 158], reg: [-0.1, -26.8] },
    farPaw: { x: -22.1, y: 78.5, scale: 0.733, skew: [8.5, -171.5], reg: [-8, -12] },
    farForearm: { x: -5.8, y: 60.7, scale: [0.637, 0.624], skew: [38, -142], reg: [0, -23.8] },
    farUpperArm: { x: -0.8, y: 33.7, scale: [0.604, 0.796], skew: [14, 9], reg: [0.1, -25.4] },
  },
  talkingMouth: { x: 7.5, y: 12, scale: 0.642, turn: -4 },
  bodies: { plain: () => pemmaBodyKneeling.at({ x: 19.3, y: 146.9, reg: [52.3, 135.5] }) },
  forearms: { near: 'atBasket', far: 'atBasket' },
  farPaw: 'softlyClosed',
  farUpperArm: () => show(pemmaFarUpperArm),
});
