/**
 * Sounds by name. The player behind them is set once by the page; without one (in tests and tools) the game is silent
 * and everything else goes on as usual.
 */

/** A sound that was started and can be stopped. */
export interface Sound {
  readonly id: string;
  volume: number;
  stop(): void;
}

export interface SoundPlayer {
  /** Starts a sound; null where the player has none of that name. */
  play(id: string, endless: boolean): Sound | null;
  /** One of the master volumes in `volume.ts`. */
  volume: number;
  muted: boolean;
}

const silence: SoundPlayer = {
  play: (id) => ({ id, volume: 1, stop() {} }),
  volume: 1,
  muted: false,
};

let player = silence;

export function useSoundPlayer(next: SoundPlayer): void {
  player = next;
}

export const sound = {
  get volume() {
    return player.volume;
  },
  set volume(value: number) {
    player.volume = value;
  },
  get muted() {
    return player.muted;
  },
  set muted(value: boolean) {
    player.muted = value;
  },
};

const effects = [
  'appear', 'bat', 'bird', 'broom', 'clap', 'cry', 'doorClose', 'doorOpen', 'drink', 'drinkGlass', 'drop', 'dustbin',
  'eat', 'fishJump', 'hurray', 'juiceDrop', 'jump', 'laugh', 'levelup', 'milkC', 'momLaugh', 'noH', 'okH', 'sobbing',
  'sorryH', 'spray', 'swing', 'talk', 'tap', 'tensed', 'thankUH', 'vcleaner', 'watch',
] as const; // prettier-ignore
const music = ['ingame1', 'ingame2', 'ingame3', 'ingame4', 'welcome', 'win'] as const;

/** Those that have a sound of the same name, which `startEffect` can play. */
export type Effect = Exclude<(typeof effects)[number], 'cry' | 'levelup'>;
export type Handle = `${(typeof effects)[number]}SND` | `${(typeof music)[number]}MSC`;

/** Sounds that other code may want to stop, each under its own name. */
export const handles = Object.fromEntries([
  ...effects.map((name) => [`${name}SND`, null]),
  ...music.map((name) => [`${name}MSC`, null]),
]) as Record<Handle, Sound | null>;

/** Plays a sound once, or without end when `loop` is given. */
export function playSound(id: string, loop?: unknown): Sound | null {
  return player.play(id, Boolean(loop));
}

export function stopSound(sound: Sound | null | undefined): void {
  sound?.stop();
}

/** Starts an effect and keeps it in `handles`, where other code can stop it. */
export function startEffect(name: Effect, loop?: unknown): Sound | null {
  return (handles[`${name}SND`] = playSound(`${name}Sound`, loop));
}

/** Stops what these handles hold and empties them. */
export function stopSounds(...names: Handle[]): void {
  for (const name of names) {
    if (!handles[name]) continue;
    stopSound(handles[name]);
    handles[name] = null;
  }
}
