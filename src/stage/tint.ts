/** Colour changes of a whole picture: factors and offsets for each channel, and the four sliders of a picture editor. */
import { canRead, type Context } from './canvas.ts';
import type { Tint } from './part.ts';

/** Four rows of five: red, green, blue, alpha and one constant. */
type Matrix = readonly number[];

/** The share of red, green and blue in how bright a colour looks. */
const [red, green, blue] = [0.3086, 0.6094, 0.082];

const times = (left: Matrix, right: Matrix): Matrix =>
  left.map((_, at) => {
    const row = at - (at % 5);
    const column = at % 5;
    const sum = [0, 1, 2, 3].reduce((total, i) => total + left[row + i]! * right[i * 5 + column]!, 0);
    return column === 4 ? sum + left[row + 4]! : sum;
  });

const brighter = (by: number): Matrix => [1, 0, 0, 0, by, 0, 1, 0, 0, by, 0, 0, 1, 0, by, 0, 0, 0, 1, 0];

/** Scales the distance from middle grey. From 0 to 100 the factor grows ever faster, up to 11. */
function contrasted(by: number): Matrix {
  const factor = by < 0 ? 1 + by / 100 : 1 + 10 * (by / 100) ** 2.7;
  const rest = 127 * (1 - factor);
  return [factor, 0, 0, 0, rest, 0, factor, 0, 0, rest, 0, 0, factor, 0, rest, 0, 0, 0, 1, 0];
}

function saturated(by: number): Matrix {
  const s = 1 + (by > 0 ? 3 * by : by) / 100;
  const [r, g, b] = [(1 - s) * red, (1 - s) * green, (1 - s) * blue];
  return [r + s, g, b, 0, 0, r, g + s, b, 0, 0, r, g, b + s, 0, 0, 0, 0, 0, 1, 0];
}

/** Rotates all colours about the grey axis, which leaves their brightness as it was. */
function turned(degrees: number): Matrix {
  const cos = Math.cos((degrees * Math.PI) / 180);
  const sin = Math.sin((degrees * Math.PI) / 180);
  const [r, g, b] = [0.213, 0.715, 0.072];
  // prettier-ignore
  return [
    r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b), 0, 0,
    r - cos * r + sin * 0.143, g + cos * (1 - g) + sin * 0.14, b - cos * b - sin * 0.283, 0, 0,
    r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b, 0, 0,
    0, 0, 0, 1, 0,
  ];
}

/** Where pixels cannot be read, they stay as they are. */
export function tintPixels(context: Context, width: number, height: number, { transform, adjust }: Tint): void {
  if (!canRead()) return;
  const image = context.getImageData(0, 0, width, height);
  const { data } = image;
  if (transform) apply(data, fromTransform(transform));
  if (adjust) {
    const { brightness = 0, contrast = 0, saturation = 0, hue = 0 } = adjust;
    apply(
      data,
      [contrasted(contrast), saturated(saturation), turned(hue)].reduceRight(
        (sum, next) => times(sum, next),
        brighter(brightness),
      ),
    );
  }
  context.putImageData(image, 0, 0);
}

// prettier-ignore
const fromTransform = ([r, g, b, a, R, G, B, A]: NonNullable<Tint['transform']>): Matrix => [
  r, 0, 0, 0, R,
  0, g, 0, 0, G,
  0, 0, b, 0, B,
  0, 0, 0, a, A,
];

function apply(data: Uint8ClampedArray, m: Matrix): void {
  for (let i = 0; i < data.length; i += 4) {
    const [r, g, b, a] = [data[i]!, data[i + 1]!, data[i + 2]!, data[i + 3]!];
    for (let row = 0; row < 4; row++) {
      const at = row * 5;
      data[i + row] = m[at]! * r + m[at + 1]! * g + m[at + 2]! * b + m[at + 3]! * a + m[at + 4]!;
    }
  }
}
