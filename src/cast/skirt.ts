/** Bodies that stand: the skirt swings about the belt, the legs stay where they are. */
import { catalogue, type PictureName } from '../art/catalogue.ts';
import { picture, type Plain } from '../art/words.ts';
import { group, symbol, within } from '../stage/index.ts';

interface Skirt {
  /** In the pixels of the picture: the belt, the hem at its sides and in its middle, and the left and right edge of the legs. */
  readonly belt: number;
  readonly hem: readonly [sides: number, middle: number];
  readonly legs: readonly [left: number, right: number];
}

export function bodyWithSkirt(
  symbolName: string,
  look: PictureName,
  { belt, hem: [sides, middle], legs: [left, right] }: Skirt,
): Plain {
  const [, width, height] = catalogue[look];
  const skirt = `M0 ${belt}H${width}V${sides}Q${width / 2} ${2 * middle - sides} 0 ${sides}Z`;
  // The legs begin a little above the hem, because it lifts off them on one side as it swings
  const rest = `M0 0H${width}V${belt + 1}H0ZM${left} ${middle - 20}H${right}V${middle + 20}H${width}V${height}H0V${middle + 20}H${left}Z`;
  const swinging = group({ layers: within(skirt, [picture(look)]) }).at({});
  const body = group({
    layers: [swinging.hanging({ from: [0, belt], to: [0, middle], bends: 0.15 }), within(rest, [picture(look)])],
  });
  return symbol(symbolName, { layers: [body.at({ scale: 0.5 })] });
}
