/** Writes the catalogue of pictures. The game's code imports it, so this has to run first. */
import { readDrawings } from './art-folder.ts';
import { writeCatalogue } from './pictures.ts';

writeCatalogue(readDrawings());
