import { mix } from '#art/svg';
import { color } from '#art/theme';
import { type Node, type Tween, tween } from '#engine';
import { speedNum } from '../scene/Waits';
import type { Figure } from './Figure';

/** Seconds in which the light on somebody changes. */
const TURN = 0.1;
/** The colour of the shade, and how many times faster it dims the light behind a body than that on it. */
const [DUSK, HALO_LOSS] = [0x24405c, 5];

/** The light on a fighter: that of its place, less the shade that it stands in. */
export class FighterLight {
  private place: number = color.white;
  private _shade = 0;
  /** The shade at the end of the running change. */
  private coming = 0;
  private turning: Tween | undefined;

  /** `air` is the light behind the body. */
  constructor(
    private readonly figure: Figure,
    private readonly air: Node,
  ) {}

  get isValid(): boolean {
    return this.figure.isValid;
  }

  get shade(): number {
    return this._shade;
  }
  set shade(shade: number) {
    this._shade = shade;
    this.figure.skeleton.tint = mix(this.place, DUSK, shade);
    this.air.opacity = 255 * Math.max(1 - HALO_LOSS * shade, 0);
  }

  standIn(place: number): void {
    this.place = place;
    this.shade = 0;
  }

  /** Into the shade, or at 0 back into the light. */
  stepBack(shade: number): void {
    if (shade === this.coming) return;
    this.coming = shade;
    this.turning?.stop();
    this.turning = tween<FighterLight>(this)
      .to(TURN / speedNum(), { shade })
      .start();
  }
}
