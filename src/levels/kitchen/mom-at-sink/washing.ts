/** Mom washes up: she scrubs, rinses, and puts the piece into the wet rack. */
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import type { Point } from '../../../cast/spots.ts';
import { strokes } from '../../../cast/strokes.ts';
import type { Script } from '../../../game/scripts.ts';
import { placeWithin, symbol, type Place } from '../../../stage/index.ts';
import { soapySponge, wetCup, wetPlate, wetSpoon } from '../cutouts.ts';
import { inSinkClip, spongePlace, wetRackPlace } from '../places.ts';
import { wetPlaces } from '../racks.ts';
import { calm, piece, sponge } from './waiting.ts';
import { dishes } from '../memory.ts';
import { afterPasses, done, report } from '../reports.ts';
import { spongeInHand } from '../sink-things.ts';
import { setParts } from '../words.ts';

export const scrubbing: SinkPose = { ...calm, head: 6, near: { wrist: [75, 22], hand: 'flat', bend: 20 } };

/** Her posture, the hand with the sponge, and the hand with the piece, which gives way and turns. */
const stroke = (rest: SinkPose, sponge: Point, piece: Point, turned: number): SinkPose => ({
  ...scrubbing,
  ...rest,
  near: { ...scrubbing.near!, wrist: sponge },
  far: { wrist: piece, bend: scrubbing.far!.bend! + turned },
});

/** Up along the piece with her weight behind it, and back more lightly. */
export const scrubbingStrokes = strokes(20, [
  scrubbing,
  stroke({ head: 10, lean: 2.4, tall: 0.985 }, [87, 25], [88, 31], 5),
  stroke({ head: 11, lean: 3.4, tall: 0.99 }, [95, 14], [90, 28], 8),
  stroke({ head: 7, lean: 1.2, tall: 1.004 }, [81, 11], [86, 26], -4),
]);

/** Scrubbing and rinsing take the same strokes. What a stroke leads to depends on how many pieces she has had. */
const strokingClip = (name: string, afterStroke: Readonly<Record<number, Script>>) =>
  symbol(name, {
    frames: 21,
    layers: atSink({ poses: scrubbingStrokes, held: piece(), tool: sponge() }),
    scripts: { 20: (clip) => afterStroke[dishes.momUCnt]?.(clip) },
  });

const reportScrubbed = afterPasses(3, 'momWashUDone');
export const momScrubbing = strokingClip('Momsidenormalcopy', {
  1: reportScrubbed,
  // Pemma asks whether she may help. Mom goes on until she does
  2() {
    if (dishes.talkB1) return;
    dishes.talkB1 = true;
    setParts({ baby1: 'look_mom' });
  },
  3: reportScrubbed,
});

/** Pemma, who is drying, waits for this. */
const letPemmaStopDrying: Script = () => {
  dishes.baby2U1Cnt = true;
};
export const momRinsing = strokingClip('Momsidenormal', {
  1: afterPasses(3, 'utensilCleaned'),
  2: letPemmaStopDrying,
  3: letPemmaStopDrying,
});

const lifting: SinkPose = { ...calm, head: 7, lean: 1.5, tall: 0.985, near: { wrist: [76, 4], hand: 'flat', bend: 20 } };
const above: SinkPose = { ...lifting, head: -2, lean: -2, tall: 1.015, far: { wrist: [76, -28], bend: 20 } };
const atRack: SinkPose = { ...above, head: 2, lean: -2.5, tall: 1, far: { wrist: [56, -16], bend: 20 } };
/** She bends to put the sponge back beside the sink. */
const besideSink: SinkPose = { ...calm, head: 9, lean: 9, tall: 0.96, near: { wrist: [126, 50], hand: 'flat' } };

/** Each piece, now clean and wet: as it lies in her hand, and its place in the rack. */
const wetPieces = {
  m_dishB1: [wetPlate.at({ x: 108, y: 24, scale: [0.5, 1], turn: 55 }), wetPlaces.d1],
  m_dishB2: [wetPlate.at({ x: 108, y: 24, scale: [0.5, 1], turn: 55 }), wetPlaces.d2],
  m_cupB: [wetCup.at({ x: 112, y: 26, skew: [180, 360] }), wetPlaces.c1],
  m_spoonB: [wetSpoon.at({ x: 109, y: 25, turn: 62 }), wetPlaces.spoon],
} as const;
const wishes = Object.keys(wetPieces) as (keyof typeof wetPieces)[];

/** The sponge slides out of her hand to where the scene has its own. */
const spongeLetGoPlace: Place = { x: 154, y: 60, scale: 1.2, turn: 0 };
const spongeBySinkPlace = placeWithin(inSinkClip(spongePlace), { scale: 1.25 });

/** A piece leaves her hand in the frame in which the scene shows it in the rack, and in the same place. */
export const momFillingRack = symbol('Momsidedroprack', {
  frames: 37,
  layers: atSink({
    poses: {
      0: scrubbing,
      6: lifting,
      8: lifting,
      14: above,
      20: atRack,
      21: atRack,
      24: { ...lifting, head: 7, far: { wrist: [54, 0] } },
      29: besideSink,
      31: besideSink,
      36: calm,
    },
    held: [
      piece().onFrames(0, 20),
      ...wishes.map((wish) => {
        const [inHand, inRack] = wetPieces[wish];
        return inHand
          .named(wish)
          .to(20, inSinkClip(placeWithin(wetRackPlace, inRack)))
          .onFrames(8, 20);
      }),
    ],
    tool: sponge().stayUntil(24).to(29, spongeLetGoPlace).onFrames(0, 30),
    over: [
      soapySponge.at(spongeLetGoPlace).stayUntil(31).to(33, spongeBySinkPlace).to(36, { alpha: 0 }).onFrames(31),
      spongeInHand.at(inSinkClip(spongePlace)).onFrames(33),
    ],
  }),
  scripts: {
    8(mom) {
      mom.child('utensil').visible = false;
      for (const wish of wishes) mom.child(wish).visible = wish === dishes.currentUtensil;
    },
    21(mom) {
      mom.child('utensil').visible = true;
      report('dropInWetRack');
    },
    36: done('washUComplete'),
  },
});
