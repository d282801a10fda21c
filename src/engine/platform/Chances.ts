type Wait = () => Promise<unknown>;

/** A graphics chip that is behind with one frame is so with the next ones, too. */
const FRAMES_BEHIND = 4;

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
    // Asked for at once: where frames fill the thread, the next task comes only after one.
    const frame = this.nextFrame();
    // What still runs is no rest.
    await this.nextTask();
    if (this.isFree) return;
    const isHeldUp = await Promise.race([frame.then(() => false), this.longRest().then(() => true)]);
    if (isHeldUp && !this.isFree) void this.beFree(frame);
  }

  private async beFree(frame: Promise<unknown>): Promise<void> {
    this.isFree = true;
    await frame;
    for (let more = 1; more < FRAMES_BEHIND; more++) await this.nextFrame();
    this.isFree = false;
  }
}
