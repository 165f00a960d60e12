/** What a clip does at its frames, besides what it shows: it plays alone, and whatever it asks of others is written down. */
import { answers } from '../src/game/reports.ts';
import { handles, useSoundPlayer, type Handle } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';

let asked: string[] = [];
const names = Object.keys(handles) as Handle[];

/** Any part of any scene. */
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
      asked.push(`plays ${id}${endless ? ' over and over' : ''}`);
      return { id, volume: 1, stop() {} };
    },
  });
  const answer = (_: object, what: string | symbol) => () => asked.push(`reports ${String(what)}`);
  Object.setPrototypeOf(answers, new Proxy({}, { get: answer }));
  const scene = anybody('scene');
  scene.child = anybody;
  state.currentStep = scene;
}

/** What happens while `act` runs, also to the clip itself. */
function during(clip: Clip, act: () => void): string {
  asked = [];
  const flags = ['playing', 'visible', 'mouseEnabled', 'mouseChildren'] as const;
  const before = flags.map((flag) => clip[flag]);
  // Every sound that could be stopped is there to be stopped
  for (const name of names) handles[name] = { id: name, volume: 1, stop: () => asked.push(`stops ${name}`) };
  act();
  const changed = flags.filter((flag, i) => clip[flag] !== before[i]).map((flag) => `${flag} = ${clip[flag]}`);
  const held = names.filter((name) => handles[name] && handles[name].id !== name);
  return [...asked, ...changed, ...held.map((name) => `${name} = ${handles[name]!.id}`)].join('; ');
}

/** A line for each time when something happens; then for the frames that it comes to only when it is sent there. */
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
  // Some play several times before they go on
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
  if (idle.size) lines.push(`their scripts have nothing to do when a play begins: frames ${[...idle].join(', ')}`);
  return lines;
}
