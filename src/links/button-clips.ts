/** The faces of the five link buttons, and the row in which every screen and level shows them. */
import { picture } from '../art/words.ts';
import { touchedAsOne } from '../game/scripts.ts';
import { fullScreenFace, leaveFullScreenFace } from '../props/cutouts.ts';
import { filled, frames, show, symbol } from '../stage/index.ts';

/**
 * `paint` in buttons.ts lays a loaded picture over this one at the same place and almost the same
 * scale. If this picture is moved, the place given there must move too, and the same holds for the
 * film button below.
 */
const bubbleButton = symbol('MC_BtnFacebook', {
  layers: [picture('buttons/smiling-bubble-button').at({ x: -30.5, y: -29.7, scale: 0.401 })],
  scripts: { 0: touchedAsOne },
});

const filmButton = symbol('MC_BtnYouTube', {
  layers: [picture('buttons/film-camera-button').at({ x: -31.1, y: -30.3, scale: 0.41 })],
  scripts: { 0: touchedAsOne },
});

/**
 * `toogleFullScreenBtn` finds the two icons by these names and assumes that they exist, so
 * renaming one here would make it throw on a desktop.
 */
const fullScreenButton = symbol('MC_fullScreenBtn', {
  layers: [
    fullScreenFace.named('fullScreen1').at({ x: 0.1, y: 0.2 }),
    leaveFullScreenFace.named('fullScreen2').at({ x: -0.5, y: 0.3 }),
  ],
  scripts: { 0: touchedAsOne },
});

/**
 * It has no `touchedAsOne` script, unlike the three above. `setUp` in buttons.ts turns off
 * `mouseChildren` when the button takes input.
 */
const moreGamesButton = symbol('MC_moreBtn', {
  layers: [picture('buttons/more-games-button').at({ x: -65.5, y: -73.4, scale: 0.462 })],
});

/** Four thin points, 20 pixels from tip to tip. */
const star = filled('M0 -10L1.3 -1.3L10 0L1.3 1.3L0 10L-1.3 1.3L-10 0L-1.3 -1.3Z', '#FFFFFF');

/** Each star flies from its place to another, shrinks and turns: x, y, width, height, then the same at the end, and the turn. */
const flights = [
  [-26.5, 13.2, 37.9, 42.1, -52.6, -19.1, 6.7, 7.3, -47],
  [30.3, -29.9, 21.1, 21.5, 41.2, -36.4, 8.3, 7.5, 28],
  [3.2, -5.3, 21.3, 23.7, -8, -45, 12.3, 12.1, 58],
  [7.5, 29.4, 27.8, 28.9, -16.5, 5.1, 5.3, 4.9, -60],
  [42.2, -2.2, 22.6, 25.1, 94.2, 10.6, 6, 5.4, 31],
  [48.3, 41.1, 39.1, 43.5, 90, 87.1, 8.5, 7.4, 17],
  [-9.5, 61.8, 22.1, 22.1, -34.9, 91.1, 4.3, 4.3, 10],
  [19.5, 54.7, 22.5, 25.1, 23.8, 89.4, 4.7, 5.1, 65],
] as const;

/**
 * The star is 20 pixels across, so a wanted size divided by 20 is its scale: the first flight
 * starts 37.9 wide, at 1.895, and ends 6.7 wide, at 0.335. All the stars set off together and
 * arrive on frame 13, the last of the 14.
 */
const starBurst = symbol('mcParticleInternal_linknw', {
  frames: 14,
  layers: flights.map(([x, y, width, height, toX, toY, toWidth, toHeight, turn]) =>
    show(star)
      .at({ x, y, scale: [width / 20, height / 20] })
      .to(13, { x: toX, y: toY, scale: [toWidth / 20, toHeight / 20], turn }),
  ),
});

/** The burst sweeps across the logo and back. */
const sparkle = symbol('Mc_logoTotal_Linkcopynw', {
  frames: 57,
  layers: [
    starBurst
      .at({ x: -127, y: -3.4, scale: 0.618, turn: 11.2, reg: [-0.1, -0.1] })
      .to(26, { x: 173.8, y: -9.4 })
      .to(56, { x: -127, y: -3.4 }),
  ],
});

/**
 * Makes a new picture at each call, as three frames of the button below need one.
 */
const plainLogo = () => picture('buttons/maker-logo-plain').at({ x: -161.5, y: -36.5 });

/**
 * The frames are the button's states, and only frame 1 differs, with the lit logo and the sparkle.
 * The lit picture sits half a pixel further left and up than the plain one.
 */
const makerButton = symbol('MC_BtnRuvo', {
  frames: 4,
  layers: [
    frames({
      0: plainLogo(),
      1: [sparkle.at({ x: -56.3, y: -2, reg: [-12, 5.9] }), picture('buttons/maker-logo-lit').at({ x: -162, y: -37 })],
      2: plainLogo(),
      3: plainLogo(),
    }),
  ],
});

/**
 * The names are what the rest of the code goes by: `allBtnName` looks the buttons up on the
 * screen, and `allBtnLinks` compares the clicked name with `fullScreenBtn`. A name that differs
 * from the list in buttons.ts causes no error there; that button is simply skipped and never set
 * up.
 */
export const linkButtons = [
  fullScreenButton.named('fullScreenBtn').at({ x: 190.3, y: 35 }),
  makerButton
    .named('BtnRuvo')
    .at({ x: 650.1, y: 35.1, scale: 0.9, reg: [0.1, 0.1] })
    .button(),
  filmButton.named('BtnYouTube').at({ x: 114.6, y: 35 }),
  bubbleButton.named('BtnFacebook').at({ x: 38.8, y: 35 }),
  moreGamesButton.named('moreBtn').at({ x: 48.8, y: 433.8, scale: [0.741, 0.733] }),
] as const;
