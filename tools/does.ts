/** Lists what the scripts of a clip do. The clip plays alone, and everything that it asks of the rest of the game is logged. */
import { answers } from '../src/game/reports.ts';
import { handles, useSoundPlayer, type Handle } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';

let asked: string[] = [];
const names = Object.keys(handles) as Handle[];

/** Stands in for any part of a scene, and logs what the clip does to it. */
function anybody(path: string): Clip {
  const clip = new Clip(new ClipSymbol(path, {}));
  clip.child = (name: string) => anybody(`${path}.${name}`);
  clip.goToAndStop = (to) => asked.push(`sends ${path} to ${to}`);
  clip.goToAndPlay = (to) => asked.push(`lets ${path} play from ${to}`);
  return new Proxy(clip, {
    set(target, key, value) {
      asked.push(`sets ${path}.${String(key)} to ${value}`);
      return Reflect.set(target, key, value);
    },
  });
}

function listen(): void {
  useSoundPlayer({
    volume: 1,
    muted: false,
    play(id, endless) {
      asked.push(`plays ${id}${endless ? ' in a loop' : ''}`);
      return { id, volume: 1, stop() {} };
    },
  });
  const answer = (_: object, what: string | symbol) => () => asked.push(`reports ${String(what)}`);
  Object.setPrototypeOf(answers, new Proxy({}, { get: answer }));
  const scene = anybody('scene');
  scene.child = anybody;
  state.currentStep = scene;
}

/** Describes what happens while `act` runs, including changes to the clip itself. */
function during(clip: Clip, act: () => void): string {
  asked = [];
  const flags = ['playing', 'visible', 'mouseEnabled', 'mouseChildren'] as const;
  const before = flags.map((flag) => clip[flag]);
  // All sounds seem to play, so that stopping one is logged
  for (const name of names) handles[name] = { id: name, volume: 1, stop: () => asked.push(`stops ${name}`) };
  act();
  const changed = flags.filter((flag, i) => clip[flag] !== before[i]).map((flag) => `${flag} = ${clip[flag]}`);
  const held = names.filter((name) => handles[name] && handles[name].id !== name);
  return [...asked, ...changed, ...held.map((name) => `${name} = ${handles[name]!.id}`)].join('; ');
}

/** A line for each time something happens while the clip plays, then for frames that do something only when it is sent there. */
export function does(symbol: ClipSymbol<string>): string[] {
  listen();
  const lines: string[] = [];
  const clip = new Clip(symbol);
  const stage = new Stage(clip);
  const idle = new Set(Object.keys(symbol.telling.scripts ?? {}).map(Number));
  const tellOf = (done: string, when: string) => {
    if (done) lines.push(`frame ${clip.frame}${when}: ${done}`);
    if (done) idle.delete(clip.frame);
  };
  // Some clips play several rounds before they move on
  for (let tick = 0; tick < 5 * symbol.frames && clip.playing; tick++)
    tellOf(
      during(clip, () => stage.tick()),
      clip.rounds ? `, round ${clip.rounds + 1}` : '',
    );
  clip.stop();
  for (const frame of [...idle])
    tellOf(
      during(clip, () => clip.goToAndStop(frame)),
      ', when sent there',
    );
  if (idle.size) lines.push(`scripts that do nothing at the start of a game: frames ${[...idle].join(', ')}`);
  return lines;
}
