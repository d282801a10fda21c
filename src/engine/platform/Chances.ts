type Wait = () => Promise<unknown>;

/**
 * When work that waits may go on: with the next frame. Where the graphics chip keeps that waiting, the thread has nothing
 * else to do until it comes, and the work may go on at once.
 */
export class Chances {
  private isFree = false;

  constructor(
    private readonly nextFrame: Wait,
    private readonly nextTask: Wait,
    /** Takes longer than any thread rests whose frames come in time. */
    private readonly longRest: Wait,
  ) {}

  async next(): Promise<void> {
    // What still runs is no rest.
    await this.nextTask();
    if (this.isFree) return;
    const frame = this.nextFrame();
    this.isFree = await Promise.race([frame.then(() => false), this.longRest().then(() => true)]);
    if (this.isFree) frame.then(() => (this.isFree = false));
  }
}
