import { clamp } from '../scene/geometry';
import { Sprite } from './Sprite';

/** A picture that is shown only as far as the progress has come. The track behind it is a sprite of its own. */
export class ProgressBar extends Sprite {
  private _progress = 0;
  private _reverse = false;

  constructor() {
    super();
    this.mode = 'filled';
    this.fillRange = 0;
  }

  /** From 0 to 1. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    this._progress = clamp(value || 0, 0, 1);
    this.fill();
  }

  /** Grows from the right, from the top, or clockwise. */
  get reverse(): boolean {
    return this._reverse;
  }
  set reverse(value: boolean) {
    this._reverse = value;
    this.fill();
  }

  private fill(): void {
    if (this.fillType !== 'radial') this.fillStart = this._reverse ? 1 : 0;
    this.fillRange = this._reverse ? -this._progress : this._progress;
  }
}
