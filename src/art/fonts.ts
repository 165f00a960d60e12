/**
 * The fonts of the game's texts, all under the SIL Open Font License. Text that is drawn before its font has loaded appears in
 * another one, so all of them load before the first screen is shown.
 */
export interface Font {
  readonly family: string;
  readonly weight: number;
  /** Its path in `node_modules`; the package's folder contains the licence. */
  readonly file: string;
  /** The height of its lower-case letters at a font size of one pixel. */
  readonly xHeight: number;
}

/** What Pemma and Mom say, and headings. */
export const roundFont: Font = {
  family: 'Fredoka',
  weight: 600,
  file: '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2',
  xHeight: 0.52,
};

/** Whatever is longer than a sentence. */
export const plainFont: Font = {
  family: 'Quicksand',
  weight: 700,
  file: '@fontsource/quicksand/files/quicksand-latin-700-normal.woff2',
  xHeight: 0.55,
};

/** The names of the levels. */
export const swashFont: Font = {
  family: 'Oleo Script Swash Caps',
  weight: 700,
  file: '@fontsource/oleo-script-swash-caps/files/oleo-script-swash-caps-latin-700-normal.woff2',
  xHeight: 0.455,
};

export const fonts: readonly Font[] = [roundFont, plainFont, swashFont];
