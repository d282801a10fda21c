import { engine } from '../../current';
import type { Timer } from '../../scene/Clock';
import { lengthOf } from '../../sound/synthesize';
import type { Audio, Clip, Playback, SoundNotes } from '../Platform';

const FILE_LENGTH = 1;

/** A sound that nobody hears: it ends after its length on the engine's clock. */
export class MemoryPlayback implements Playback {
  onEnd: Playback['onEnd'];
  private timer: Timer | undefined;
  private left: number;
  private since = 0;
  private isPaused = false;

  constructor(
    private readonly audio: MemoryAudio,
    readonly clip: Clip,
    readonly loop: boolean,
    public volume: number,
  ) {
    this.left = clip.length;
  }

  get path(): string {
    return this.clip.path;
  }

  get paused(): boolean {
    return this.isPaused;
  }
  set paused(value: boolean) {
    if (value === this.isPaused) return;
    this.isPaused = value;
    if (value) this.hold();
    else this.run();
  }

  stop(): void {
    this.timer?.stop();
    this.audio.playing = this.audio.playing.filter(other => other !== this);
  }

  private hold(): void {
    this.left -= engine.clock.now - this.since;
    this.timer?.stop();
  }

  /** @internal */
  run(): void {
    if (this.loop || !this.audio.playing.includes(this)) return;
    this.since = engine.clock.now;
    this.timer = engine.clock.after(this.left, () => {
      this.stop();
      this.onEnd?.();
    });
  }
}

export class MemoryAudio implements Audio {
  /** What could be heard now. */
  playing: readonly MemoryPlayback[] = [];
  /** The paths of everything that was played, in order. */
  readonly played: string[] = [];

  prepare(path: string, source: Uint8Array | SoundNotes): Promise<Clip> {
    return Promise.resolve({ path, length: source instanceof Uint8Array ? FILE_LENGTH : lengthOf(source) });
  }

  play(clip: Clip, options: { loop: boolean; volume: number }): Playback {
    const playback = new MemoryPlayback(this, clip, options.loop, options.volume);
    this.playing = [...this.playing, playback];
    this.played.push(clip.path);
    playback.run();
    return playback;
  }
}
