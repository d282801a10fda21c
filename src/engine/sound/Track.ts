import type { Audio, Clip, Playback } from '../platform/Platform';

/** Plays one sound at a time: a voice, or the music. The next one takes its place. */
export class Track {
  /** What was started last, even if it has ended. */
  clip: Clip | undefined;
  private playback: Playback | undefined;

  constructor(private readonly audio: Audio) {}

  get state(): 'playing' | 'paused' | 'stopped' {
    if (!this.playback) return 'stopped';
    return this.playback.paused ? 'paused' : 'playing';
  }

  /** Of the sound that plays; the next one brings its own. */
  get volume(): number {
    return this.playback?.volume ?? 0;
  }
  set volume(value: number) {
    if (this.playback) this.playback.volume = value;
  }

  play(clip: Clip, { loop = false, volume = 1 } = {}): void {
    this.stop();
    const playback = this.audio.play(clip, { loop, volume });
    playback.onEnd = () => {
      if (this.playback === playback) this.playback = undefined;
    };
    this.clip = clip;
    this.playback = playback;
  }

  stop(): void {
    this.playback?.stop();
    this.playback = undefined;
  }

  pause(): void {
    if (this.playback) this.playback.paused = true;
  }

  resume(): void {
    if (this.playback) this.playback.paused = false;
  }
}
