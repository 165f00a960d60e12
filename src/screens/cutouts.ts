/** The small things of the screens: one picture each, with its middle, size and turn. */
import { cutout } from '../art/words.ts';

// The welcome screen
export const welcomeDoor = cutout('doorr', 'bedroom/bedroom-door', { x: -60, y: -109.4, scale: 0.529 });
export const welcomeWindow = cutout('pipee', 'bedroom/bedroom-window', { x: -126.3, y: -69.5, scale: 0.339 });
export const soundOnFace = cutout('Symbol81', 'buttons/sound-on-button', { x: -44.8, y: -43.1, scale: 0.397 });
export const soundOffFace = cutout('Symbol82', 'buttons/sound-off-button', { x: -45, y: -43.2, scale: 0.398 });
export const musicNoteDouble = cutout('s1', 'effects/music-note-double', { x: -4.5, y: -5.4, scale: 0.09 });
export const musicNoteSingle = cutout('s2', 'effects/music-note-single', { x: -3, y: -4.7, scale: [0.126, 0.135] });

// The level card
export const pinkCushion = cutout('pillow', 'living-room/sofa-cushion-pink', { x: -41.7, y: -35.3, scale: [0.227, 0.226] });
