/**
 * The sound player. Browsers play no sound before the first touch: endless sounds, such as music, that are started before then
 * begin with that touch, and others, such as a clap or a click, are dropped.
 */
import loops from '../../sounds/loops.json' with { type: 'json' };
import type { Sound, SoundPlayer } from '../game/sounds.ts';
import { last } from '../stage/index.ts';

/** Where the loop of an endless sound starts and ends, in samples; the files contain a little more on both sides. */
const loopBounds: Record<string, { start: number; end: number } | undefined> = loops;
const samplesPerSecond = 44100;

/** Seconds over which a stopped sound fades out; if it were faster, one would hear a click. */
const fadeTime = 0.03;

/** A limiter: two people who laugh over the music would overload the output and sound distorted. */
const limiter = { threshold: -5, knee: 0, ratio: 20, attack: 0.001, release: 0.1 };

/** How many times a sound may play at once. An endless one only once: nobody would have a handle to stop the earlier one. */
const maxPlaying = { once: 4, endless: 1 };

/** Playback rates: a repeated click, hop or sob sounds a little higher or lower each time, as in life. Music never does. */
const playbackRates = [1, 1.03, 0.97, 1.015, 0.985];
const isMusic = (id: string): boolean => /^(ingame|welcome|win|levelUp)/.test(id);

class PlayingSound implements Sound {
  private readonly source: AudioBufferSourceNode;
  private readonly gain: GainNode;

  constructor(
    readonly id: string,
    readonly isEndless: boolean,
    buffer: AudioBuffer,
    playbackRate: number,
    private readonly context: AudioContext,
    master: AudioNode,
    private readonly onEnd: (sound: PlayingSound) => void,
  ) {
    this.gain = new GainNode(context);
    this.gain.connect(master);
    const bounds = loopBounds[id];
    this.source = new AudioBufferSourceNode(context, {
      buffer,
      loop: isEndless,
      loopStart: (bounds?.start ?? 0) / samplesPerSecond,
      loopEnd: (bounds?.end ?? 0) / samplesPerSecond,
      playbackRate,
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
    // The context's clock only starts with the first touch, and the fade would be heard then
    if (state !== 'running') this.gain.disconnect();
    this.gain.gain.setValueAtTime(this.volume, currentTime).linearRampToValueAtTime(0, currentTime + fadeTime);
    this.source.stop(currentTime + fadeTime);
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
    this.master.connect(new DynamicsCompressorNode(this.context, limiter)).connect(this.context.destination);
    const wake = () => {
      if (this.context.state !== 'running') void this.context.resume();
    };
    for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown']) addEventListener(touch, wake, { capture: true });
  }

  /** Decodes a sound file and keeps it. */
  async register(id: string, file: ArrayBuffer): Promise<void> {
    this.buffers.set(id, await this.context.decodeAudioData(file));
  }

  play(id: string, endless: boolean): Sound | null {
    const buffer = this.buffers.get(id);
    if (!buffer) return null;
    if (!endless && (this.isMuted || !this.isAwake)) return { id, volume: 1, stop() {} };
    const same = this.playing.filter((sound) => sound.id === id && sound.isEndless === endless);
    if (same.length >= (endless ? maxPlaying.endless : maxPlaying.once)) last(same)!.stop();
    const times = this.times.get(id) ?? 0;
    this.times.set(id, times + 1);
    const playbackRate = isMusic(id) ? 1 : playbackRates[times % playbackRates.length]!;
    const sound = new PlayingSound(id, endless, buffer, playbackRate, this.context, this.master, (ended) => {
      this.playing = this.playing.filter((other) => other !== ended);
    });
    this.playing.push(sound);
    return sound;
  }

  /** Already true during the first touch, when the context is about to start. */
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
    // Suspends the context once the sound has faded out
    else setTimeout(() => this.isMuted && void this.context.suspend(), 1000 * fadeTime);
  }

  private setMaster(): void {
    this.master.gain.setTargetAtTime(this.isMuted ? 0 : this.loudness, this.context.currentTime, fadeTime / 4);
  }
}
