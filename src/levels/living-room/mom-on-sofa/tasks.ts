/** What Mom does on the sofa: she cools the room, drinks her juice, takes the photo and puts it into the album. */
import { seatedEyesAhead, seatedEyesAside, seatedEyesAheadPale, seatedEyesUp } from '../../../cast/mom/eyes.ts';
import { lipSync, mouthing } from '../../../cast/mom/mouth.ts';
import { momBodyOnSofa as body } from '../../../cast/mom/parts.ts';
import { seated, type SeatedPose } from '../../../cast/mom/seated.ts';
import { fadeIn, putBack } from '../../../game/put-back.ts';
import { placeWithin, sequence, symbol } from '../../../stage/index.ts';
import { album } from '../album.ts';
import { albumPage } from '../cutouts.ts';
import { drinkingScripts, glassInMomHand } from '../juice.ts';
import { momOnSofaPlace } from '../places.ts';
import { remoteControl } from '../props.ts';
import { done } from '../reports.ts';
import { find, setParts, shown } from '../words.ts';
import { albumOnLap, holdingPhoto, photo, photoInHand, withAlbum } from './waiting.ts';

/** She draws the remote to her, points with it, and presses. */
const aiming: SeatedPose = { head: -1, lean: 1, tall: 0.99, far: { wrist: [-40, -14], hand: 'offering' } };
const pointing: SeatedPose = { head: 4, lean: -1.5, tall: 1.01, far: { wrist: [-48, -34], hand: 'offering' } };
/**
 * Held from 17 to 19; the button in the room changes on 17, just as she gets here. The wrist goes
 * 6 further out than in pointing, and returns there afterwards.
 */
const pressing: SeatedPose = { head: 5, lean: -3, tall: 1.005, far: { wrist: [-54, -36], hand: 'offering', bend: -10 } };
/**
 * She starts and ends the task with this pose. On its second use, at 28, the remote leaves her
 * hand and the arm sinks back to rest by 34.
 */
const lowering: SeatedPose = { far: { wrist: [-44, -2], hand: 'offering' } };
/**
 * Used twice: for the remote drawn in her hand, and for working out where the room's own remote
 * has to appear. Change it here and both stay together.
 */
const remoteInHand = { x: -56, y: 6, turn: 20 } as const;

/**
 * Turns the place in her hand into a place in the room, so that the room's remote takes over just
 * where the drawn one was. It runs on 28, and the drawn one shows up to 27, so the two don't
 * overlap.
 */
function putRemoteBack(): void {
  const { x, y } = placeWithin(momOnSofaPlace, remoteInHand);
  putBack(find('remote'), { x, y, scale: momOnSofaPlace.scale, turn: remoteInHand.turn });
}

/** She looks up to where the air comes from. */
export const momCoolsRoom = symbol('Mom_sitingacon', {
  frames: 35,
  layers: seated({
    body,
    eyes: sequence({
      0: seatedEyesAhead.inStepOnce(2),
      8: seatedEyesUp.atFrame(0),
      22: seatedEyesUp.inStepOnce(1),
      29: seatedEyesAhead.atFrame(0),
      34: seatedEyesAhead.at({}),
    }),
    mouth: mouthing({ 0: 'smiling', 8: 'crooked', 29: 'smiling' }),
    poses: { 0: lowering, 5: aiming, 13: pointing, 17: pressing, 19: pressing, 22: pointing, 28: lowering, 34: {} },
    held: remoteControl.atFrame(0).at(remoteInHand).onFrames(0, 27),
  }),
  scripts: { 17: () => setParts({ ac_btn: 1 }), 28: putRemoteBack, 34: done('acDone') },
});

/**
 * The glass starts here and comes back here at 71, when the room's glass takes over at the same
 * spot.
 */
const glassInHand = { x: -22, y: -24 } as const;
const withGlass: SeatedPose = { far: { wrist: [-36, -4], hand: 'gripping', turn: 108 } };
/** She bends her head back as the glass is emptied, and rises a little with each gulp. */
const atLips = (drunk: number, gulps = false): SeatedPose => ({
  head: 3 * drunk + (gulps ? 1 : 0),
  tall: gulps ? 1.012 : 1,
  grin: gulps ? 0.75 : 1,
  far: { wrist: [-12 - 8 * drunk, -44 - 5 * drunk], hand: 'gripping', turn: 124 + 16 * drunk },
});
/**
 * The share drunk grows from 6/47, about 0.13, on frame 17 to 47/47 = 1 on frame 58. Even entries
 * (17, 29, 41, 53) are gulps, in which she rises; in the odd ones she settles. The last is odd and
 * so equals atLips(1), the pose at 64, which keeps her still until the glass comes down.
 */
const gulps = [17, 23, 29, 35, 41, 47, 53, 58].map((frame, i) => [frame, atLips((frame - 11) / 47, i % 2 === 0)] as const);
/** That was good. */
const refreshed: SeatedPose = { ...withGlass, head: -3, tall: 0.985 };

/**
 * The glass goes by its own keys, which must agree with the arm's: at her lips on 11, tipped
 * furthest on 58, held until 64 and down on 71. drinkingScripts gets the same 11 and 64. Between
 * those keys the hand carries it, so changing a pose's frame means changing the glass's frame too.
 */
export const momDrinksJuice = symbol('Mom_sitingjuice', {
  frames: 85,
  layers: seated(
    {
      body,
      eyes: seatedEyesAheadPale,
      mouth: mouthing({ 0: 'smiling', 6: 'laughing', 11: 'drinking', 64: 'laughing', 71: 'smiling' }),
      poses: {
        0: withGlass,
        11: atLips(0),
        ...Object.fromEntries(gulps),
        64: atLips(1),
        71: refreshed,
        77: refreshed,
        84: {},
      },
    },
    ({ head, near, far, body, hair }) => [
      far.hand,
      far.carries(
        glassInMomHand
          .inStepOnce(0)
          .at(glassInHand)
          .to(11, { x: 3, y: -63, turn: 20 })
          .to(58, { x: 6, y: -71, turn: 44 })
          .stayUntil(64)
          .to(71, { ...glassInHand, turn: 0 })
          .onFrames(0, 70),
      ),
      near.all,
      [head[1]!, head[0]!],
      [far.forearm, head[2]!, body, far.upperArm, hair],
    ],
  ),
  scripts: {
    ...drinkingScripts(11, 64),
    // The glass in her hand shows up to 70, so the room's glass becomes visible on the very next
    // frame. It needs no turn, since the drawn one has come back to 0 by now.
    71() {
      setParts({ glass2: [shown, 0], Dglass2: 0 });
      const { x, y } = placeWithin(momOnSofaPlace, glassInHand);
      putBack(find('glass2'), { x, y, scale: 1.05 });
    },
    84: done('juiceDoneM'),
  },
});

/** She bends down to her. */
const toPemma: SeatedPose = { head: -4, lean: -3, tall: 0.985, far: { wrist: [-48, 54], hand: 'offering', turn: -52 } };
/** Where the photo goes from Pemma's hands into hers. */
export const photoHandedOver = { x: -62, y: 28, scale: 0.84, turn: -8 } as const;

/**
 * The photo shows from frame 8, once she has reached down, and waits at the handover place until
 * 11. Then it travels with her arm and arrives at 18 in photoInHand, as her pose becomes
 * holdingPhoto, from which the waiting and talking clips go on.
 */
export const momTakesPhoto = symbol('Mom_sitingtakephoto', {
  frames: 19,
  layers: seated({
    body,
    eyes: sequence({ 0: seatedEyesAhead.inStepOnce(2), 7: seatedEyesAside.atFrame(0), 18: seatedEyesAside.inStepOnce(2) }),
    mouth: lipSync.atFrame(0),
    poses: { 0: {}, 7: toPemma, 11: toPemma, 18: holdingPhoto },
    held: photo().at(photoHandedOver).stayUntil(11).to(18, photoInHand).onFrames(8).shadow('rgba(0, 0, 0, 0.25)', 1, 2),
  }),
  scripts: { 18: done('momTookPhoto') },
});

/** She holds the photo aside until the album lies in her lap, and bends over that as she slides it in from above. */
const besideAlbum: SeatedPose = {
  head: -1,
  near: withAlbum.near,
  far: { wrist: [-44, -2], hand: 'offering', elbowUp: true },
};
/**
 * The near hand is the one from withAlbum, so it stays still under the album from 0 to 20 while
 * the far one brings the photo.
 */
const intoAlbum: SeatedPose = {
  head: -5,
  nod: 3,
  lean: -2,
  tall: 0.98,
  near: withAlbum.near,
  far: { wrist: [-24, -8], hand: 'offering', elbowUp: true },
};
const closing: SeatedPose = {
  head: -3,
  tall: 0.99,
  near: { wrist: [4, 8], hand: 'resting' },
  far: { wrist: [-34, 10], hand: 'offering' },
};
/** The closed album under her hand. */
const onAlbum: SeatedPose = { head: 2, near: { wrist: [13, 26], hand: 'resting' } };
/**
 * The album comes to rest here at the end of one clip and fades from here in the next, so there is
 * no jump between them.
 */
const closedAlbum = { x: -16, y: 22, turn: -4 } as const;

/**
 * Photo and page show up to 15, and the album's next picture comes on 16, so the photo is gone
 * just as the album begins to close. It shrinks from 0.84 to 0.32 on the way in. The album stays
 * in her lap until 22, the last frame of the arm's copy on top; after that the arm is behind it.
 */
export const momPutsPhotoIntoAlbum = symbol('Mom_sitingplacingphoto', {
  frames: 33,
  layers: seated(
    {
      body,
      eyes: seatedEyesAheadPale,
      poses: { 0: withAlbum, 8: besideAlbum, 15: intoAlbum, 20: intoAlbum, 26: closing, 32: onAlbum },
    },
    ({ head, near, far, body, hair }) => [
      near.hand,
      // Until she closes the album, this arm is over it
      [far.hand, far.forearm].map((part) => part.copy().onFrames(0, 22)),
      // The photo slides in behind the window
      albumPage.at(albumOnLap).onFrames(0, 15).brought(),
      far.carries(
        photo()
          .to(8, { x: -58, y: 2, scale: 0.76, turn: -12 })
          .to(15, { x: 2, y: 12, scale: 0.32, turn: -6 })
          .onFrames(0, 15)
          .shadow('rgba(0, 0, 0, 0.25)', 1, 2),
      ),
      sequence({ 0: album.atFrame(0), 16: album.atFrame(1), 19: album.atFrame(2), 22: album.atFrame(3), 27: album.atFrame(4) })
        .at(albumOnLap)
        .stayUntil(22)
        .to(32, closedAlbum)
        .brought(),
      [near.forearm, near.upperArm],
      [head[1]!, head[0]!, head[2]!],
      [far.hand, far.forearm, body, far.upperArm, hair],
    ],
  ),
  scripts: {
    // Without the stop, the clip could start over before the rig changes state. The next clip
    // begins in onAlbum, the pose reached here.
    32(clip) {
      clip.stop();
      setParts({ mom1: 'album_dissappear' });
    },
  },
});

/**
 * The album in her lap has faded out by 7, and the one in the room fades in from 8, so they aren't
 * seen together. Her hand stays put until then, and albumDone is reported once she sits at rest.
 */
export const momLetsAlbumGo = symbol('Mom_sitingalbumdisappear', {
  frames: 16,
  layers: seated({
    body,
    eyes: sequence({ 0: seatedEyesAheadPale.atFrame(0), 8: seatedEyesAheadPale.inStepOnce(1), 15: seatedEyesAhead.atFrame(0) }),
    poses: { 0: onAlbum, 8: onAlbum, 15: {} },
    onLap: album.atFrame(4).at(closedAlbum).to(7, { alpha: 0 }).onFrames(0, 7),
  }),
  scripts: { 8: () => fadeIn(find('album1')), 15: done('albumDone') },
});
