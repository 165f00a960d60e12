/** The cookie that Pemma eats: whole on frame 0, and with one more bite taken on each further frame. */
import { picture } from '../../art/words.ts';
import { symbol, within } from '../../stage/index.ts';

export const bittenCookie = symbol('cookiescopy', {
  frames: 5,
  layers: [
    within(
      {
        0: null,
        1: 'M-45 -25H4A11 7 0 0 0 17 -12A11 7 0 0 0 33 -8A9 6 0 0 0 45 -1V25H-45Z',
        2: 'M-45 -25H-10A11 7 0 0 0 2 -13A12 7.5 0 0 0 16 -2A12 7.5 0 0 0 28 9A11 7 0 0 0 40 19V25H-45Z',
        3: 'M-45 -25H-26A11 7 0 0 0 -17 -13A12 7.5 0 0 0 -8 0A12 7.5 0 0 0 -2 13A11 7 0 0 0 6 25H-45Z',
        4: 'M-45 -20A11 7 0 0 0 -36 -10A12 7.5 0 0 0 -26 0A12 7.5 0 0 0 -20 12A11 7 0 0 0 -14 25H-45Z',
      },
      [picture('food/cookie-being-eaten').at({ x: -41, y: -20.9, scale: 0.67 })],
    ),
  ],
});
