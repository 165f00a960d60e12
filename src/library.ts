/** Every symbol of the game: the main stage brings its screens and rooms, and they bring all others. */
import './controller/main-stage.ts';

export { library } from './stage/index.ts';
