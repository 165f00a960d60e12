/** What plays on from screen to screen: one music at a time. */
import { handles, hush, playSound } from '../game/sounds.ts';
import { state } from '../game/state.ts';

type Music = 'welcome' | 'win' | `ingame${1 | 2 | 3 | 4}`;

export function stopOtherMusic(): void {
  hush('ingame1MSC', 'ingame2MSC', 'ingame3MSC', 'ingame4MSC', 'winMSC', 'welcomeMSC');
}

/** Loops that somebody's mood has started. */
export function stopLoopSFX(): void {
  hush('crySND', 'laughSND');
}

export function playMusic(music: Music, id: string): void {
  stopOtherMusic();
  handles[`${music}MSC`] = playSound(id, -1);
}

/** It begins with the level's card and goes on through the level, softly, so that everybody can be heard. */
export function decideMusic(): void {
  const level = state.currentLevel as 1 | 2 | 3 | 4;
  stopLoopSFX();
  playMusic(`ingame${level}`, `ingameSound${level}`);
  const music = handles[`ingame${level}MSC`];
  if (music) music.volume = 0.5;
}
