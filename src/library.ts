/** Every symbol of the game: the main stage imports the screens and rooms, and these import all others. */
import './controller/main-stage.ts';

export { library } from './stage/index.ts';
