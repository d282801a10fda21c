/*
 * Starts a separate playback for each clip and holds it in one set until its end removes it, so
 * that stopping, pausing and resuming reach the sounds still held.
 */
import type { Audio, Clip, Playback } from '../platform/Platform';

/** Short sounds that play over one another. */
export class Shots {
  private readonly playing = new Set<Playback>();

  constructor(private readonly audio: Audio) {}

  play(clip: Clip, volume = 1): void {
    const playback = this.audio.play(clip, { loop: false, volume });
    playback.onEnd = () => this.playing.delete(playback);
    this.playing.add(playback);
  }

  stop(): void {
    // A Set may lose entries while it is walked.
    for (const playback of this.playing) playback.stop();
    this.playing.clear();
  }

  pause(): void {
    for (const playback of this.playing) playback.paused = true;
  }

  resume(): void {
    for (const playback of this.playing) playback.paused = false;
  }
}
