/**
 * The game's only global, `tidora`: the shared state and the functions under their own names, so that a console, the app
 * container and an automated player can reach the running game.
 */
import { handles } from './sounds.ts';
import { state } from './state.ts';

export const gameName = 'pemma-tidora';

export const tidora: Record<string, unknown> = {};

export function expose<T extends object>(part: T): void {
  for (const name of Object.keys(part) as (keyof T & string)[])
    Object.defineProperty(tidora, name, {
      get: () => part[name],
      set: (value) => (part[name] = value),
      enumerable: true,
      configurable: true,
    });
}

expose(state);
expose(handles);
// During an update a page may load scripts of both versions, and each brings a `tidora`: the game runs with the first
if (!('tidora' in globalThis)) Object.assign(globalThis, { tidora });
