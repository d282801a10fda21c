import { Steepness } from '#content/stage/pace';

/** How somebody gets on along a road that grows steeper. A reach is a stage and the way made towards the next. */
export class Pace {
  constructor(
    /** The reach on the day when the realm opens. */
    private readonly start: number,
    /** The reach that one day of this pace brings from the very beginning. */
    private readonly firstDay: number,
  ) {}

  reachOn(day: number): number {
    return (this.start ** Steepness + day * this.firstDay ** Steepness) ** (1 / Steepness);
  }

  /** With the part of the day; below 0 for what lay behind at the start. */
  dayOf(reach: number): number {
    return (reach ** Steepness - this.start ** Steepness) / this.firstDay ** Steepness;
  }
}
