/** Mom waits on the sofa: with empty hands, or with the photo that Pemma has found. */
import { breathing, calmSeated, merrySeated, tenseSeated } from '../../../cast/mom/breath.ts';
import { seatedEyesAside } from '../../../cast/mom/eyes.ts';
import { momBodyOnSofa as body } from '../../../cast/mom/parts.ts';
import { seated, type SeatedPose } from '../../../cast/mom/seated.ts';
import { grannyPhoto } from '../props.ts';

/**
 * The body comes after the spread, so the one for the sofa wins over any in the breathing
 * settings.
 */
export const momWaiting = breathing('Mom_sitingnormalcopy', seated, { ...calmSeated, body });
export const momLaughing = breathing('Mom_sitinghappycopy', seated, { ...merrySeated, body });
export const momWorried = breathing('Mom_sitingtensecopy', seated, { ...tenseSeated, body });

/** How she holds things. Other clips start from these poses. */
export const holdingPhoto: SeatedPose = { far: { wrist: [-18, 15], hand: 'offering', turn: -50, length: 0.8 } };
export const photoInHand = { x: -32, y: -11, scale: 0.84, turn: -6 } as const;
/**
 * Makes a new part on each call, because clips add their own moves to it; a shared one would carry
 * the moves of one clip into another.
 */
export const photo = () => grannyPhoto.atFrame(0).at(photoInHand);
export const withPhoto = () => ({ body, pose: holdingPhoto, held: photo() });
/**
 * The eyes are set last, so that she looks aside at Pemma whatever the calm settings say.
 */
export const momWithPhoto = breathing('Mom_sitingnormalphoto', seated, { ...calmSeated, ...withPhoto(), eyes: seatedEyesAside });
export const momWorriedWithPhoto = breathing('Mom_sitingtensephoto', seated, { ...tenseSeated, ...withPhoto() });

/**
 * The far arm stays as in holdingPhoto, so she can take the album in her near hand without moving
 * the photo.
 */
export const withAlbum: SeatedPose = { ...holdingPhoto, near: { wrist: [14, 30], hand: 'offering' } };
/**
 * Shared by the album and its page, which have to lie exactly on each other.
 */
export const albumOnLap = { x: -14, y: 20, turn: -6 } as const;
