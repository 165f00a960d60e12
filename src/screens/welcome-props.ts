/** What moves or stands only on the welcome screen: the star on the title, and the music box with its notes. */
import { picture } from '../art/words.ts';
import { symbol, type ClipSymbol, type Part, type Place } from '../stage/index.ts';
import { musicNoteDouble, musicNoteSingle } from './cutouts.ts';

const stars = symbol('starring', {
  layers: [
    picture('effects/star-small').at({ x: -17.7, y: -16.7, scale: [0.158, 0.16] }),
    picture('effects/star-large').at({ x: -49.6, y: -50.7, scale: 0.25 }),
  ],
});

export const turningStar = symbol('starwin', {
  frames: 60,
  layers: [stars.inStep().at({ x: -1.6, y: 0.1, scale: 0.489, turn: 90 }).to(29, { x: -1.7, y: 0.2, turn: 180 }).back(59)],
});

export const musicBox = symbol('mc_musicboxprayerstop', {
  layers: [
    picture('bedroom/music-box').at({ x: 28.8, y: -25.3, scale: 0.198, mirrored: true }),
    picture('shadows/music-box-shadow').at({ x: -28.5, y: 7.4, scale: [0.131, 0.133] }),
  ],
});

type Path = readonly (readonly [x: number, y: number, alpha: number])[];

const high: Path = [
  [4.7, 0.7, 1], [10, -8, 0.91], [26, -8, 0.82], [38, 0, 0.73], [51, 4.5, 0.64], [64, 0.6, 0.55], [78, -10.6, 0.45],
  [94, -16.8, 0.36], [106, -11, 0.27], [118, -3.7, 0.18], [132, -4.4, 0.09], [148.2, -13, 0],
]; // prettier-ignore
const low: Path = [
  [2.7, 2.9, 1], [12, -6, 1], [25, -2, 1], [34, 8.6, 1], [45, 17, 1], [55, 18.1, 1], [64, 13.8, 1], [75, 5.3, 1],
  [91, 2.8, 0.95], [102, 11.4, 0.91], [114, 23, 0.87], [125, 24.6, 0.58], [135, 21.5, 0.29], [144.7, 16.9, 0],
]; // prettier-ignore

/** A note drifts away, fades out, and starts again. On frame 0 it is at `first`; on the frames `ends` it has faded out. */
function drifting(note: ClipSymbol, path: Path, first: Place, ends: readonly [number, number]): Part {
  const part = note.at(first);
  // A high note hurries out of the box and then takes its time
  const pace = (t: number) => (path === high ? t * t : t);
  const passes = [
    [ends[1] - 105, ends[0]],
    [ends[0] + 1, ends[1]],
    [ends[1] + 1, ends[0] + 106],
  ] as const;
  for (const [start, end] of passes)
    path.forEach(([x, y, alpha], step) => {
      const frame = Math.round(start + (end - start) * pace(step / (path.length - 1)));
      if (frame <= 0 || frame >= 105) return;
      if (step === 0) part.cut(frame, { x, y, alpha });
      else part.to(frame, { x, y, alpha });
    });
  return ends[1] < 105 ? part.to(105, first) : part.to(105, { alpha: 0 });
}

export const musicNotes = symbol('music', {
  frames: 106,
  layers: [
    drifting(musicNoteSingle, high, { x: 76.4, y: -9.2, alpha: 0.488 }, [44, 92]),
    drifting(musicNoteSingle, high, { x: 105, y: -12, alpha: 0.43 }, [25, 80]),
    drifting(musicNoteSingle, high, { x: 137.4, y: -6.6, alpha: 0.352 }, [9, 67]),
    drifting(musicNoteDouble, low, { x: 83.7, y: 2, alpha: 0.801 }, [22, 75]),
    drifting(musicNoteDouble, low, { x: 2.7, y: 2.9 }, [52, 105]),
  ],
});
