/**
 * The sound player. A browser gives no sound before the page has been touched: music that is asked for until then starts
 * with the first touch, while a clap or a click that nobody could hear is over and done with.
 */
import loops from '../../sounds/loops.json' with { type: 'json' };
import type { Sound, SoundPlayer } from '../game/sounds.ts';
import { last } from '../stage/index.ts';

/** Where a turn of a looped sound starts and ends, in samples; the files hold a little more on both sides. */
const turns: Record<string, { start: number; end: number } | undefined> = loops;
const samplesPerSecond = 44100;

/** Seconds in which a sound fades that is cut off; any faster, and one hears a click. */
const fade = 0.03;

/** Where two people laugh over the music, the sum is more than a loudspeaker can do. This keeps it from rattling. */
const limit = { threshold: -5, knee: 0, ratio: 20, attack: 0.001, release: 0.1 };

/** How often one sound may play at once. An endless one has the place to itself: nobody could stop the one before. */
const places = { once: 4, endless: 1 };

/** A click, a hop or a sob that comes again and again is a little higher or lower each time, as in life. A tune never is. */
const shades = [1, 1.03, 0.97, 1.015, 0.985];
const isTune = (id: string): boolean => /^(ingame|welcome|win|levelUp)/.test(id);

class PlayingSound implements Sound {
  private readonly source: AudioBufferSourceNode;
  private readonly gain: GainNode;

  constructor(
    readonly id: string,
    readonly isEndless: boolean,
    buffer: AudioBuffer,
    shade: number,
    private readonly context: AudioContext,
    master: AudioNode,
    private readonly onEnd: (sound: PlayingSound) => void,
  ) {
    this.gain = new GainNode(context);
    this.gain.connect(master);
    const turn = turns[id];
    this.source = new AudioBufferSourceNode(context, {
      buffer,
      loop: isEndless,
      loopStart: (turn?.start ?? 0) / samplesPerSecond,
      loopEnd: (turn?.end ?? 0) / samplesPerSecond,
      playbackRate: shade,
    });
    this.source.connect(this.gain);
    this.source.onended = () => {
      this.gain.disconnect();
      this.onEnd(this);
    };
    this.source.start();
  }

  get volume(): number {
    return this.gain.gain.value;
  }
  set volume(value: number) {
    this.gain.gain.value = value;
  }

  stop(): void {
    const { currentTime, state } = this.context;
    // Time stands still before the first touch, and a fade would only be heard after it
    if (state !== 'running') this.gain.disconnect();
    this.gain.gain.setValueAtTime(this.volume, currentTime).linearRampToValueAtTime(0, currentTime + fade);
    this.source.stop(currentTime + fade);
    this.onEnd(this);
  }
}

export class WebSoundPlayer implements SoundPlayer {
  private readonly context = new AudioContext({ latencyHint: 'interactive' });
  private readonly master = new GainNode(this.context);
  private readonly buffers = new Map<string, AudioBuffer>();
  private readonly times = new Map<string, number>();
  private playing: PlayingSound[] = [];
  private loudness = 1;
  private isMuted = false;

  constructor() {
    this.master.connect(new DynamicsCompressorNode(this.context, limit)).connect(this.context.destination);
    const wake = () => {
      if (this.context.state !== 'running') void this.context.resume();
    };
    for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown']) addEventListener(touch, wake, { capture: true });
  }

  /** Takes in a sound file. */
  async register(id: string, file: ArrayBuffer): Promise<void> {
    this.buffers.set(id, await this.context.decodeAudioData(file));
  }

  play(id: string, endless: boolean): Sound | null {
    const buffer = this.buffers.get(id);
    if (!buffer) return null;
    if (!endless && (this.isMuted || !this.isAwake)) return { id, volume: 1, stop() {} };
    const same = this.playing.filter((sound) => sound.id === id && sound.isEndless === endless);
    if (same.length >= (endless ? places.endless : places.once)) last(same)!.stop();
    const times = this.times.get(id) ?? 0;
    this.times.set(id, times + 1);
    const shade = isTune(id) ? 1 : shades[times % shades.length]!;
    const sound = new PlayingSound(id, endless, buffer, shade, this.context, this.master, (ended) => {
      this.playing = this.playing.filter((other) => other !== ended);
    });
    this.playing.push(sound);
    return sound;
  }

  /** Also in the moment of the first touch, when the sound is about to come on. */
  private get isAwake(): boolean {
    return this.context.state === 'running' || navigator.userActivation?.isActive;
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(value: number) {
    this.loudness = value;
    this.setMaster();
  }

  get muted(): boolean {
    return this.isMuted;
  }
  set muted(value: boolean) {
    this.isMuted = value;
    this.setMaster();
    if (!value) void this.context.resume();
    // Once all is quiet, it rests
    else setTimeout(() => this.isMuted && void this.context.suspend(), 1000 * fade);
  }

  private setMaster(): void {
    this.master.gain.setTargetAtTime(this.isMuted ? 0 : this.loudness, this.context.currentTime, fade / 4);
  }
}
