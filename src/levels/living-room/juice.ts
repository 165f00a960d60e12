/** Juice: the jug, a glass for Pemma and one for Mom, and how it is poured and drunk. It stays level in whatever is tipped. */
import { picture } from '../../art/words.ts';
import { playingSound, stop, stopAsOne, stoppingSounds, type Script } from '../../game/scripts.ts';
import { playSound, stopSound, type Sound } from '../../game/sounds.ts';
import { touchArea } from '../../props/unseen.ts';
import { frames, group, relativeTo, sequence, symbol, within, type Clip, type Part, type Place } from '../../stage/index.ts';
import { glassBack, glassFront, jugBack, jugFront, juiceFilling, juiceStream, juiceSurface } from './cutouts.ts';
import { jugPlace, momGlassPlace, pemmaGlassPlace } from './places.ts';
import { report } from './reports.ts';
import { find } from './words.ts';

/** Where the juice stands in a vessel, how wide it is there, and how far the vessel is tipped to the left. */
interface JuiceLevel {
  /**
   * The middle of the surface, 0 if left out. The jug needs -2, as its outline runs from -18.6 to
   * 14.6.
   */
  readonly x?: number;
  readonly y: number;
  /**
   * A scale for the surface picture, not a length. It may reach a little past the walls, since the
   * outline cuts off the rest.
   */
  readonly width: number;
  /**
   * In degrees, 0 if left out; negative when the vessel is tipped to the right. The juice is
   * turned by this much against the vessel, which keeps it level.
   */
  readonly tilt?: number;
}

/** The juice inside an outline, by frames. */
function juice(inside: string, { 0: first, ...later }: Readonly<Record<number, JuiceLevel>>): readonly Part[] {
  // In a tipped vessel the surface is drawn flatter, at 0.7 of its usual height.
  const surface = ({ x = 0, y, width, tilt = 0 }: JuiceLevel): Place => ({
    x,
    y,
    scale: tilt ? [width, width * 0.7] : width,
    turn: tilt,
  });
  // Hangs the filling from the surface, along the tilted axis. When tipped it is doubled both ways
  // so that it still covers the corners, and its middle moves from 21 to 42 units below. For x -2,
  // y -13, tilt 48 that gives x -2 - 42 × 0.743 = -33.2 and y -13 + 42 × 0.669 = 15.1.
  const filling = ({ x = 0, y, width, tilt = 0 }: JuiceLevel): Place => {
    const turn = (tilt * Math.PI) / 180;
    const deep = tilt ? 2 : 1;
    const below = 21 * deep;
    return { x: x - below * Math.sin(turn), y: y + below * Math.cos(turn), scale: [width * deep, deep], turn: tilt };
  };
  // Frame 0 must be given: the type does not demand it, and without it this line throws.
  const [top, below] = [juiceSurface.at(surface(first!)), juiceFilling.at(filling(first!))];
  // Number keys come out in ascending order however they were written, so the movements are added
  // in the order of time.
  for (const [frame, level] of Object.entries(later)) {
    top.to(Number(frame), surface(level));
    below.to(Number(frame), filling(level));
  }
  return within(inside, [top, below]);
}

// The jug

const insideJug =
  'M-16.8 -20C-15.5 -13 -18.6 -4 -18.6 8C-18.6 19 -13 25.6 -2 25.6C9 25.6 14.6 19 14.6 8C14.6 -4 11.5 -13 12.8 -20Z';
/**
 * The juice is a list inside this list; whoever treats the parts one by one has to flatten it
 * first.
 */
const jugWith = (levels: Readonly<Record<number, JuiceLevel>>) => [jugFront.at({}), juice(insideJug, levels), jugBack.at({})];

const full: JuiceLevel = { x: -2, y: -14, width: 0.93 };
const afterPour: JuiceLevel = { x: -2, y: -9, width: 0.93 };
const tipped: JuiceLevel = { x: -2, y: -13, width: 1.6, tilt: 48 };

const fullJug = symbol('juice', { layers: jugWith({ 0: full }) });
const jugAfterPour = symbol('juice2', { layers: jugWith({ 0: afterPour }) });

/** Frames: 0 full, 1 after a pour. */
export const juiceJug = symbol('Mc_juicejug', {
  frames: 3,
  layers: [
    frames({ 0: fullJug.at({}), 1: jugAfterPour.at({}) }),
    picture('shadows/floor-shadow-oval')
      .at({ x: -28, y: 21, scale: [0.079, 0.1] })
      .onFrames(0, 1),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The tilts 44 and 48 at frames 9 and 16 mirror the jug's own skews in `pouringJug`; change them
 * together or the juice will slant. The parts are shown only up to frame 36.
 */
const jugTipping = symbol('juicedrop', {
  frames: 46,
  layers: jugWith({ 0: full, 9: { ...tipped, tilt: 44 }, 16: tipped, 36: { ...tipped, y: -4 } })
    .flat()
    .map((part) => part.onFrames(0, 36)),
});
/**
 * Starts with the level and tilt at which the tipping ended and comes to rest as `afterPour`, the
 * level of the jug's frame 1.
 */
const jugComingUp = group({ frames: 8, layers: jugWith({ 0: { ...tipped, y: -4 }, 7: afterPour }) });

// The glasses

const insideGlass = 'M-9.3 -13L-7.2 13Q-6.8 15.2 0 15.2Q6.8 15.2 7.2 13L9.3 -13Z';
const inGlass: JuiceLevel = { y: -9, width: 0.49 };
const shadow = () =>
  picture('shadows/floor-shadow-oval')
    .at({ x: -16, y: 12, scale: [0.048, 0.067] })
    .named('shadow');

const emptyGlass = symbol('glass_mt', { layers: [glassFront.at({}), glassBack.at({}), shadow()] });
const fullGlass = symbol('glass_juice', {
  layers: [glassFront.at({}), juice(insideGlass, { 0: inGlass }), glassBack.at({}), shadow()],
});

/** The jug comes over from its place on the table, pours, and goes back there. */
function pouringJug(glassPlace: Place) {
  // The jug moves inside the glass's symbol, so its place on the table has to be converted to the
  // glass's coordinates.
  const onTable = relativeTo(glassPlace, jugPlace);
  // Frame 34 is held from 37 to 46, because the tipping clip shows nothing after 36. The jug is
  // back on the table at 53 and vanishes at 54.
  const jug = sequence({ 0: jugTipping.inStepOnce(), 37: jugTipping.atFrame(34), 47: jugComingUp.inStepOnce() })
    .at(onTable)
    .to(9, { x: 38, y: -27, skew: [-44, -44] }, [0, 0])
    .to(16, { skew: [-48, -48] })
    .stayUntil(47)
    .to(53, onTable, [0, 0])
    .cut(54, { alpha: 0 });
  return group({ frames: 55, layers: [jug] });
}

/**
 * The same filling clip serves both glasses, so it learns which one it is in by comparing its
 * parent with the scene's glasses. In neither, the result is undefined.
 */
const glassNameOf = (clip: Clip) => (['glass1', 'glass2'] as const).find((name) => find(name) === clip.parent);

/**
 * The stream starts at 9, when the jug has arrived. The juice waits at y 17, below the glass's
 * bottom at 15.2, until 16 and then rises to -9 by 37. That is the level of the full glass, so the
 * change to it shows no jump.
 */
const glassFilling = symbol('glass_juicedrop', {
  frames: 55,
  layers: [
    glassFront.at({}),
    juiceStream
      .at({ x: 0.5, y: -26, scale: [1, 0.05] })
      .stayUntil(9)
      .to(16, { scale: [1, 1.65] })
      .to(37, { scale: [1, 0.8] })
      .to(45, { y: -9, scale: [0.6, 0.02] })
      .onFrames(9, 45),
    pouringJug(pemmaGlassPlace).inStepOnce().named('toGlass1'),
    pouringJug(momGlassPlace).inStepOnce().named('toGlass2'),
    juice(insideGlass, { 0: { ...inGlass, y: 17 }, 16: { ...inGlass, y: 17 }, 37: inGlass }),
    glassBack.at({}),
    shadow(),
  ],
  scripts: {
    // Both jugs are built in, each with the path from the table to its glass; only the matching
    // one may be seen.
    0(clip) {
      clip.child('toGlass1').visible = glassNameOf(clip) === 'glass1';
      clip.child('toGlass2').visible = glassNameOf(clip) === 'glass2';
    },
    9: playingSound('juiceDrop'),
    37: stoppingSounds('juiceDropSND'),
    // Stopped first, as a loop would pour again and report a second time. The report is
    // `glass1Filled` or `glass2Filled`.
    54(clip) {
      clip.stop();
      const glass = glassNameOf(clip);
      if (glass) report(`${glass}Filled`);
    },
  },
});

export const juiceGlass = symbol('Mcglass', {
  frames: 3,
  labels: { Mt: 0, drop: 1, 'juice glass': 2 },
  // As wide as the other glass leaves room for
  layers: [touchArea(-16, -30, 32, 60), frames({ 0: emptyGlass.at({}), 1: glassFilling.at({}), 2: fullGlass.at({}) })],
  scripts: { 0: stopAsOne },
});

/** Frames: 0 empty, 1 full. */
export const carriedGlass = symbol('glass_juice_p', {
  frames: 2,
  layers: [glassFront.at({}), juice(insideGlass, { 0: inGlass }).map((part) => part.onFrames(1)), glassBack.at({})],
  scripts: { 0: stop },
});

/** They may drink at the same time, so each clip stops its own sound. */
export function drinkingScripts(from: number, to: number): Readonly<Record<number, Script>> {
  // Belongs to one call of this function, so each drinker needs a call of their own; a shared one
  // would overwrite the first sound with the second.
  let own: Sound | null = null;
  return {
    [from]() {
      own = playSound('drinkGlassSound');
    },
    [to]() {
      stopSound(own);
    },
  };
}

// While they drink. The juice lies level if the glass is turned to the left by the degrees given as `tilt`

export const pemmaGlassTilts = { 8: 30, 44: 62, 53: 80 } as const;
/**
 * The level sinks from -9 to 24, past the bottom at 15.2, so the glass is drained by frame 53,
 * after which the juice is hidden.
 */
export const glassInPemmaHand = symbol('glass_juicecopy2', {
  frames: 55,
  layers: [
    glassFront.at({}),
    juice(insideGlass, {
      0: inGlass,
      8: { y: -6, width: 0.6, tilt: pemmaGlassTilts[8] },
      44: { y: 7, width: 0.7, tilt: pemmaGlassTilts[44] },
      53: { y: 24, width: 0.7, tilt: pemmaGlassTilts[53] },
    }).map((part) => part.onFrames(0, 53)),
    glassBack.at({}),
  ],
});

const insideMomGlass = 'M-11.3 -16.3L-9.2 14Q-9 16.6 0 16.6Q9 16.6 9.2 14L11.3 -16.3Z';
const inMomGlass: JuiceLevel = { y: -10, width: 0.58 };
/**
 * The tilts are negative because Mom's glass tips to the right. Up to frame 11 only the tilt
 * changes; then the level sinks to 20, below the bottom at 16.6.
 */
export const glassInMomHand = symbol('glass_juicecopy', {
  frames: 65,
  layers: [
    picture('drinks/tall-juice-glass-front').at({ x: -13.1, y: -19.5, scale: [0.2, 0.148] }),
    juice(insideMomGlass, {
      0: inMomGlass,
      11: { ...inMomGlass, tilt: -20 },
      40: { y: 5, width: 0.6, tilt: -35 },
      63: { y: 20, width: 0.6, tilt: -44 },
    }).map((part) => part.onFrames(0, 63)),
    picture('drinks/tall-juice-glass-rim').at({ x: -12.9, y: -21.5, scale: 0.133 }),
  ],
});
