/**
 * The typefaces in which the game's words are set, all under the SIL Open Font License. A text that is drawn before its
 * typeface has arrived is drawn in another one, so whoever shows the first screen waits for these.
 */
export interface Font {
  readonly family: string;
  readonly weight: number;
  /** Within the installed packages; the package's own folder holds the licence. */
  readonly file: string;
  /** How high its small letters are at a size of one pixel. */
  readonly xHeight: number;
}

/** What Pemma and Mom say, and headings. */
export const round: Font = {
  family: 'Fredoka',
  weight: 600,
  file: '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2',
  xHeight: 0.52,
};

/** Whatever is longer than a sentence. */
export const plain: Font = {
  family: 'Quicksand',
  weight: 700,
  file: '@fontsource/quicksand/files/quicksand-latin-700-normal.woff2',
  xHeight: 0.55,
};

/** The names of the levels. */
export const swash: Font = {
  family: 'Oleo Script Swash Caps',
  weight: 700,
  file: '@fontsource/oleo-script-swash-caps/files/oleo-script-swash-caps-latin-700-normal.woff2',
  xHeight: 0.455,
};

export const fonts: readonly Font[] = [round, plain, swash];
