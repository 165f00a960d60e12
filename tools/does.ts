/** Lists what the scripts of a clip do. The clip plays alone, and everything that it asks of the rest of the game is logged. */
import { answers } from '../src/game/reports.ts';
import { handles, useSoundPlayer, type Handle } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';

let logged: string[] = [];
const names = Object.keys(handles) as Handle[];

/** Stands in for any part of a scene, and logs what the clip does to it. */
function fakeClip(path: string): Clip {
  const clip = new Clip(new ClipSymbol(path, {}));
  clip.child = (name: string) => fakeClip(`${path}.${name}`);
  clip.goToAndStop = (to) => logged.push(`sends ${path} to ${to}`);
  clip.goToAndPlay = (to) => logged.push(`lets ${path} play from ${to}`);
  return new Proxy(clip, {
    set(target, key, value) {
      logged.push(`sets ${path}.${String(key)} to ${value}`);
      return Reflect.set(target, key, value);
    },
  });
}

function logCalls(): void {
  useSoundPlayer({
    volume: 1,
    muted: false,
    play(id, endless) {
      logged.push(`plays ${id}${endless ? ' in a loop' : ''}`);
      return { id, volume: 1, stop() {} };
    },
  });
  const answer = (_: object, what: string | symbol) => () => logged.push(`reports ${String(what)}`);
  Object.setPrototypeOf(answers, new Proxy({}, { get: answer }));
  const scene = fakeClip('scene');
  scene.child = fakeClip;
  state.currentStep = scene;
}

/** Describes what happens while `act` runs, including changes to the clip itself. */
function logWhile(clip: Clip, act: () => void): string {
  logged = [];
  const flags = ['playing', 'visible', 'mouseEnabled', 'mouseChildren'] as const;
  const before = flags.map((flag) => clip[flag]);
  // All sounds seem to play, so that stopping one is logged
  for (const name of names) handles[name] = { id: name, volume: 1, stop: () => logged.push(`stops ${name}`) };
  act();
  const changed = flags.filter((flag, i) => clip[flag] !== before[i]).map((flag) => `${flag} = ${clip[flag]}`);
  const held = names.filter((name) => handles[name] && handles[name].id !== name);
  return [...logged, ...changed, ...held.map((name) => `${name} = ${handles[name]!.id}`)].join('; ');
}

/** A line for each time something happens while the clip plays, then for frames that do something only when it is sent there. */
export function scriptEffects(symbol: ClipSymbol<string>): string[] {
  logCalls();
  const lines: string[] = [];
  const clip = new Clip(symbol);
  const stage = new Stage(clip);
  const idle = new Set(Object.keys(symbol.definition.scripts ?? {}).map(Number));
  const addLine = (done: string, when: string) => {
    if (done) lines.push(`frame ${clip.frame}${when}: ${done}`);
    if (done) idle.delete(clip.frame);
  };
  // Some clips play several rounds before they move on
  for (let tick = 0; tick < 5 * symbol.frames && clip.playing; tick++)
    addLine(
      logWhile(clip, () => stage.tick()),
      clip.loopCount ? `, round ${clip.loopCount + 1}` : '',
    );
  clip.stop();
  for (const frame of [...idle])
    addLine(
      logWhile(clip, () => clip.goToAndStop(frame)),
      ', when sent there',
    );
  if (idle.size) lines.push(`scripts that do nothing at the start of a game: frames ${[...idle].join(', ')}`);
  return lines;
}
