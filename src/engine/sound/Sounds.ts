import type { Assets } from '../assets/Assets';
import type { Audio } from '../platform/Platform';
import { Shots } from './Shots';
import { type PlayOptions, Track } from './Track';

/** The game's music and its short sounds, by path. */
export class Sounds {
  readonly track: Track;
  readonly shots: Shots;
  private lastRequest = 0;

  constructor(
    audio: Audio,
    private readonly assets: Assets,
  ) {
    this.track = new Track(audio);
    this.shots = new Shots(audio);
  }

  /** Plays a sound once. */
  async play(path: string, volume = 1): Promise<void> {
    const clip = await this.assets.load('sound', '', path);
    if (clip) this.shots.play(clip, volume);
  }

  /** Changes the music. Of several requests the last one wins, whichever file comes first. */
  async music(path: string, options: PlayOptions = {}): Promise<void> {
    const request = ++this.lastRequest;
    const clip = await this.assets.load('sound', '', path);
    if (clip && request === this.lastRequest) this.track.play(clip, { loop: true, ...options });
  }

  stopMusic(fade = 0): void {
    this.lastRequest++;
    this.track.stop(fade);
  }

  /** @internal */
  end(): void {
    this.stopMusic();
    this.shots.stop();
  }
}
