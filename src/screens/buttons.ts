import { picture } from '../art/words.ts';
import type { PictureName } from '../art/catalogue.ts';
import { touchedAsOne } from '../game/scripts.ts';
import { symbol, type ClipSymbol, type Place } from '../stage/index.ts';

/** A button of a screen: one picture about its middle. All buttons answer a press in the same way: see `controller/press.ts`. */
export const button = (symbolName: string, look: PictureName, place: Place): ClipSymbol =>
  symbol(symbolName, { layers: [picture(look).at(place)], scripts: { 0: touchedAsOne } });
