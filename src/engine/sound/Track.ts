import type { Audio, Clip, Playback } from '../platform/Platform';
import { stopTweens, tween } from '../tween/Tween';

export interface PlayOptions {
  readonly loop?: boolean;
  readonly volume?: number;
  /** Seconds in which the old sound fades out and the new one in. */
  readonly fade?: number;
}

/** Plays one sound at a time: a voice, or the music. The next one takes its place. */
export class Track {
  private playback: Playback | undefined;
  private held = false;
  private _clip: Clip | undefined;
  private _volume = 1;

  constructor(private readonly audio: Audio) {}

  /** What was started last, even if it has ended. */
  get clip(): Clip | undefined {
    return this._clip;
  }

  get state(): 'playing' | 'paused' | 'stopped' {
    if (!this.playback) return 'stopped';
    return this.held ? 'paused' : 'playing';
  }

  get volume(): number {
    return this._volume;
  }
  set volume(value: number) {
    this._volume = value;
    if (!this.playback) return;
    stopTweens(this.playback);
    this.playback.volume = value;
  }

  play(clip: Clip, { loop = false, volume = 1, fade = 0 }: PlayOptions = {}): void {
    this.stop(fade);
    const playback = this.audio.play(clip, { loop, volume: fade > 0 ? 0 : volume });
    if (fade > 0) tween(playback).to(fade, { volume }).start();
    playback.onEnd = () => {
      if (this.playback === playback) this.playback = undefined;
    };
    this._clip = clip;
    this._volume = volume;
    this.playback = playback;
    this.held = false;
  }

  stop(fade = 0): void {
    const { playback } = this;
    if (!playback) return;
    this.playback = undefined;
    stopTweens(playback);
    if (fade > 0 && !playback.paused) {
      const fading = tween(playback).to(fade, { volume: 0 }).start();
      fading.finished.then(() => playback.stop());
    } else playback.stop();
  }

  pause(): void {
    if (!this.playback) return;
    this.held = true;
    this.playback.paused = true;
  }

  resume(): void {
    if (!this.playback) return;
    this.held = false;
    this.playback.paused = false;
  }
}
