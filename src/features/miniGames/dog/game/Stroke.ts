import { distance, type Vec2 } from '#engine';
import { MiniGameDogHeadConfig } from '../level';
import { ahead, headingTo } from './vectors';

const { lineLen } = MiniGameDogHeadConfig;
export const THICKNESS = 10;
/** The ink lasts for this number of strokes of the length `lineLen`. */
const MOST_STROKES = 70;
/** Where a stroke is tested, as shares of its length, and in which directions from there. */
const SAMPLES = [0.25, 0.5, 0.75, 1];
const SIDES = [0, 0.5, 1, 1.5].map(halfTurns => halfTurns * Math.PI);

/** The line while it is drawn. It follows the finger in equal steps, and waits where something is in the way. */
export class Stroke {
  readonly points: Vec2[] = [];

  constructor(private readonly isFree: (point: Vec2) => boolean) {}

  get isLine(): boolean {
    return this.points.length > 1;
  }

  /** From 1 to 0. */
  get inkLeft(): number {
    return 1 - Math.max(this.points.length - 1, 0) / MOST_STROKES;
  }

  follow(finger: Vec2): void {
    if (this.points.length === 0 && this.fits(finger)) this.points.push(finger);
    let last = this.points.at(-1);
    while (last && this.inkLeft > 0 && distance(last, finger) >= lineLen) {
      last = this.stepFrom(last, headingTo(last, finger));
      if (last) this.points.push(last);
    }
  }

  private stepFrom(point: Vec2, heading: number): Vec2 | undefined {
    const samples = SAMPLES.map(share => ahead(point, heading, share * lineLen));
    return samples.every(sample => this.fits(sample)) ? samples.at(-1) : undefined;
  }

  private fits(point: Vec2): boolean {
    return SIDES.every(side => this.isFree(ahead(point, side, THICKNESS / 2)));
  }
}
