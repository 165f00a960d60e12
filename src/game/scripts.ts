/** Frame scripts: what clips do when they enter certain frames. */
import type { Clip } from '../stage/index.ts';
import { report } from './reports.ts';
import { startEffect, stopSounds, type Effect, type Handle } from './sounds.ts';

export type Script = (clip: Clip) => void;

/** Several things at once, in order. */
export const all =
  (...scripts: Script[]): Script =>
  (clip) =>
    scripts.forEach((script) => script(clip));

export const stop: Script = (clip) => clip.stop();

/** A press anywhere on the clip counts as one on the clip itself, not on a part of it. */
export const touchedAsOne: Script = (clip) => {
  clip.mouseChildren = false;
};

/** Presses go through it to what lies below. */
export const untouchable: Script = (clip) => {
  clip.mouseEnabled = clip.mouseChildren = false;
};

/** A thing that stands still, on the frame that the rules choose, and is touched as a whole. */
export const stopAsOne = all(stop, touchedAsOne);

/** Reports to the rules what has happened. */
export const reporting =
  (what: string): Script =>
  () =>
    report(what);

/** For the last frame of an action: the clip stops there, and the rules go on. */
export const done = (what: string): Script => all(stop, reporting(what));

/** For the last frame of a clip that plays several times before the rules go on. */
export const afterPasses =
  (passes: number, what: string): Script =>
  (clip) => {
    if (clip.loopCount + 1 >= passes) done(what)(clip);
  };

/** The same functions, typed so that they take only what a room's clips report. */
export const reportFunctions = <Report extends string>() =>
  ({ report, reporting, done, afterPasses }) as {
    report(what: Report): void;
    reporting(what: Report): Script;
    done(what: Report): Script;
    afterPasses(passes: number, what: Report): Script;
  };

/** Plays a sound once. Other code can stop it. */
export const playingSound =
  (name: Effect): Script =>
  () =>
    void startEffect(name);

/** Plays a sound over and over until other code stops it. */
export const loopingSound =
  (name: Effect, volume = 1): Script =>
  () => {
    const sound = startEffect(name, -1);
    if (sound) sound.volume = volume;
  };

export const stoppingSounds =
  (...names: Handle[]): Script =>
  () =>
    stopSounds(...names);

/** The voice that goes with a sentence, from one frame to another. */
export const speaks = (from: number, to: number): Record<number, Script> => ({
  [from]: loopingSound('talk'),
  [to]: stoppingSounds('talkSND'),
});
