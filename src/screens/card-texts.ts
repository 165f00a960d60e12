/** The texts of the card before each level, by the card's frames: the level's name, and what Pemma and Mom are about to do. */
import { plainFont, swashFont } from '../art/fonts.ts';
import { textDrawing } from '../art/text.ts';
import { frames, show, type Part } from '../stage/index.ts';

/**
 * Stretches the letters to 1.43 times their width but leaves their height alone. With the text
 * aligned left, the headings all begin at x 335.5, however long they are.
 */
const heading = (text: string): Part =>
  show(textDrawing(text, { font: swashFont, color: '#CC00CC', xHeight: 15, align: 'left' })).at({
    x: 335.5,
    y: 166.4,
    scale: [1.43, 1],
  });

export const cardHeadings = frames({
  0: heading('Level 1'),
  1: heading('Level 2'),
  2: heading('Level 3'),
  3: heading('Level 4'),
});

/**
 * The edges and the baseline are measured on the finished card, after `scale` has been applied.
 */
interface Block {
  readonly left: number;
  readonly right: number;
  /** The baseline of the first line. */
  readonly y: number;
  readonly color?: string;
  /** The letters of the first card are wider than the others' and a little lower. */
  readonly scale?: readonly [across: number, down: number];
}

/**
 * The text is justified before it is scaled, so the width is divided by the scale across to bring
 * it back to the wanted edges. On the first card, 663.4 - 154.2 is 509.2; set at 509.2 / 1.21,
 * about 420.8, and stretched by 1.21, it fills 509.2 again. The line height is not corrected in
 * this way: there, 25.65 becomes about 24.
 */
const story = (text: string, { left, right, y, color = '#000000', scale = [0.93, 1] }: Block): Part =>
  show(textDrawing(text, { font: plainFont, color, xHeight: 9.8, lineHeight: 25.65, justified: (right - left) / scale[0] })).at({
    x: left,
    y,
    scale,
  });

/**
 * The frame numbers must match those of `cardHeadings`, or a level gets another's story. The line
 * breaks are part of the text, so the lines start at the margin: indenting them would put spaces
 * into the story.
 */
export const cardStories = frames({
  0: story(
    `Pemma is playing with her kitchen set. It
looks like she wants to help Mom in cleaning
utensils.  Does Mom allow her little girl to do all
these tasks? How did Pemma help Mom in
kitchen? Let’s play and check it out.`,
    { left: 154.2, right: 663.4, y: 206.6, color: '#003333', scale: [1.21, 0.936] },
  ),
  1: story(
    `So Yummy!  After ice-cream treat, Mom is in for bed room
cleaning. Our naughty little girl keeps messing up the entire
home with toys and other stuffs. But today, it looks like
Pemma wants to help her Mom in bed room cleaning too. Be with
her and fulfill her needs on time to clean the bedroom.  Make
sure mom feels proud of her daughter for all help she received.`,
    { left: 146.4, right: 665.3, y: 208.1 },
  ),
  2: story(
    `Mom and Pemma have done so much of work since morning.
Now they want to relax in the living room. As there are many
chores pending, help Mom and Pemma to make the living room
clean and tidy by keeping everything in its place. Keep them
happy by fulfilling their needs on time.`,
    { left: 146.1, right: 665.5, y: 207.1 },
  ),
  3: story(
    `Mom and Pemma have completed indoor cleaning tasks. Now
they are at the backyard. Help Mom to dry cloths and then
help Pemma to wash her toys and hang them for drying. Fulfill
their demands while they clean the backyard and set it up for
spring season.`,
    { left: 144, right: 667.4, y: 208.1 },
  ),
});
