import { Steepness } from '#content/stage/pace';

/**
 * How fast a computer-run player gets on in the campaign, whose stages grow harder and harder. A reach is a stage, with
 * the part of the way to the next one.
 */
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

  /**
   * The day on which somebody came to a reach, with the part of that day. It is below 0 for what lay behind at the
   * start.
   */
  dayOf(reach: number): number {
    return (reach ** Steepness - this.start ** Steepness) / this.firstDay ** Steepness;
  }
}
