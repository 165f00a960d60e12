/** The photo album in Mom's hands. Frames: 0 open, 1 with the photo in it, 2 a page turns, 3 closing, 4 closed. */
import { picture } from '../../art/words.ts';
import { stop } from '../../game/scripts.ts';
import { frames, symbol } from '../../stage/index.ts';
import { albumPage, grannyPhotoInAlbum } from './cutouts.ts';

/**
 * The pages come before the cover because earlier entries in a list are drawn in front of later
 * ones.
 */
const open = () => [
  picture('living-room/photo-album-pages-open').at({ x: -30.5, y: -24, scale: 0.17 }),
  picture('living-room/photo-album-cover-open').at({ x: -35, y: -22, scale: 0.17 }),
];
/**
 * Left without a place, since each frame sets its own: frames 0 and 1 lay the page flat at the
 * same spot, and frame 2 skews it upright in mid-turn.
 */
const page = () => picture('living-room/photo-album-page-turning');
/** The page with the window in which photos are. */
const windowPage = () => albumPage.at({});
const shadow = (y: number) => picture('shadows/photo-album-soft-shadow').at({ x: -18, y, scale: [0.38, 0.32] });
/**
 * Listed after the window page, so it lies behind it and shows through the window. Frames 1 and 2
 * use the same place, so the photo stays still while the page turns.
 */
const photo = () => grannyPhotoInAlbum.at({ x: 15.4, y: -3.1, scale: 0.284 });

/**
 * The order within a frame is its depth. In frame 2 the turning page moves to the head of the
 * list, so that it passes in front of the window page and the photo.
 */
export const album = symbol('album', {
  frames: 5,
  layers: frames({
    0: [windowPage(), page().at({ x: -29, y: -25.5, scale: [0.085, 0.152] }), ...open()],
    1: [windowPage(), photo(), page().at({ x: -29, y: -25.5, scale: [0.085, 0.152] }), ...open()],
    2: [page().at({ x: 3, y: -33, scale: [0.078, 0.16], skew: [-8, -14] }), windowPage(), photo(), ...open()],
    3: [picture('living-room/photo-album-cover-closing').at({ x: -8, y: -29, scale: 0.2 }), shadow(-28)],
    4: [picture('living-room/photo-album-cover-closed').at({ x: -7, y: -23, scale: [0.15, 0.17] }), shadow(-26)],
  }),
  scripts: { 0: stop },
});
