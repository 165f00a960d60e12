/** Mom waits on the sofa, with empty hands or with the photo that Pemma has found. */
import { breathing, calmSeated, merrySeated, tenseSeated } from '../../../cast/mom/breath.ts';
import { seatedEyesAside } from '../../../cast/mom/eyes.ts';
import { momBodyOnSofa } from '../../../cast/mom/parts.ts';
import { seated } from '../../../cast/mom/seated.ts';
import { grannyPhoto } from '../props.ts';

const onSofa = { body: momBodyOnSofa };

export const momOnSofa = breathing('Mom_sitingnormalcopy', seated, { ...calmSeated, ...onSofa });
export const momLaughingOnSofa = breathing('Mom_sitinghappycopy', seated, { ...merrySeated, ...onSofa });
export const momWorriedOnSofa = breathing('Mom_sitingtensecopy', seated, { ...tenseSeated, ...onSofa });

/** How she holds the photo up; other clips begin where these leave off. */
export const holdingPhoto = { far: { wrist: [-42, -20], hand: 'offering' } } as const;
const withPhoto = () => ({ ...onSofa, pose: holdingPhoto, held: grannyPhoto.at({ x: -63, y: -31, scale: 0.84, turn: -8 }) });

export const momWithPhoto = breathing('Mom_sitingnormalphoto', seated, { ...calmSeated, ...withPhoto(), eyes: seatedEyesAside });
export const momWorriedWithPhoto = breathing('Mom_sitingtensephoto', seated, { ...tenseSeated, ...withPhoto() });
