/** Music, which plays on from screen to screen: one piece at a time. */
import { handles, playSound, stopSounds } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { tween } from '../stage/index.ts';

type Music = 'welcome' | 'win' | `ingame${1 | 2 | 3 | 4}`;

export function stopOtherMusic(): void {
  stopSounds('ingame1MSC', 'ingame2MSC', 'ingame3MSC', 'ingame4MSC', 'winMSC', 'welcomeMSC');
}

/** Loops that somebody's mood has started. */
export function stopLoopSFX(): void {
  stopSounds('crySND', 'laughSND');
}

export function playMusic(music: Music, id: string): void {
  stopOtherMusic();
  handles[`${music}MSC`] = playSound(id, -1);
}

/** So softly that everybody can be heard. */
const softly = 0.5;

const level = () => state.currentLevel as 1 | 2 | 3 | 4;
const levelMusic = () => handles[`ingame${level()}MSC`];

/** A level's music begins with its card and goes on through the level. */
export function decideMusic(): void {
  stopLoopSFX();
  playMusic(`ingame${level()}`, `ingameSound${level()}`);
  const music = levelMusic();
  if (music) music.volume = softly;
}

/** The jingle is in another musical key, so the level's music is silent under it, and then comes back. */
export function playJingle(): void {
  handles.levelupSND = playSound('levelUpSound');
  const music = levelMusic();
  if (music) tween(music).to({ volume: 0 }, 150).wait(1600).to({ volume: softly }, 1000);
}
