/** Every symbol of the game. Who imports this has the whole library. */
export { library } from './stage/index.ts';
