/** Lists the pictures by name, for whoever imports the game's code after it. */
import { readDrawings } from './art-folder.ts';
import { writeCatalogue } from './pictures.ts';

writeCatalogue(readDrawings());
