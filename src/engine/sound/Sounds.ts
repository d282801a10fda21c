import type { Audio } from '../platform/Platform';
import { Shots } from './Shots';
import { Track } from './Track';

/** What can be heard: short sounds over one another, and one piece of music. */
export class Sounds {
  readonly shots: Shots;
  readonly track: Track;

  constructor(audio: Audio) {
    this.shots = new Shots(audio);
    this.track = new Track(audio);
  }

  /** @internal */
  end(): void {
    this.shots.stop();
    this.track.stop();
  }
}
