/** Functions with which clips show pictures. A picture is named by what it shows, as in the art folder. */
import { show, symbol, type ClipSymbol, type Part, type Place } from '../stage/index.ts';
import { catalogue, type PictureName } from './catalogue.ts';
import { pictureNamed } from './pictures.ts';

/** A picture as a part of a clip. */
export const picture = (name: PictureName): Part => show(pictureNamed(name));

/** A picture that is placed by its centre. */
export function centred(name: PictureName, scale: number): Part {
  const [, width, height] = catalogue[name];
  return picture(name).at({ scale, reg: [width / 2, height / 2] });
}

const shown = (look: PictureName | ClipSymbol, place: Place): Part =>
  (typeof look === 'string' ? picture(look) : show(look)).at(place);

/** A clip without labels and without named parts. */
export type Plain = ClipSymbol<never, never>;

/** A clip that shows one picture or clip with an origin, a size and a rotation, so that other clips only have to place it. */
export const cutout = (symbolName: string, look: PictureName | ClipSymbol, place: Place = {}): Plain =>
  symbol(symbolName, { layers: [shown(look, place)] });

/** The same picture or clip twice, for parts that both eyes have. */
export const pair = (symbolName: string, look: PictureName | ClipSymbol, first: Place, second: Place): Plain =>
  symbol(symbolName, { layers: [shown(look, first), shown(look, second)] });

/** The same clip under a second name. */
export const alias = <N extends string, L extends string>(symbolName: string, first: ClipSymbol<N, L>): ClipSymbol<N, L> =>
  symbol(symbolName, first.definition) as ClipSymbol<N, L>;

/** A cutout on the first of several frames; the others are empty. Clips show it with `atFrame(0)`. */
export const cutoutOnFirst = (frames: number, symbolName: string, name: PictureName, place: Place): Plain =>
  symbol(symbolName, { frames, layers: [picture(name).at(place).onFrames(0, 0)] });
