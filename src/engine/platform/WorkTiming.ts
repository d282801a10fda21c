type Wait = () => Promise<unknown>;

/** Frames for which a GPU counts as behind, once it has been late with one. */
const FRAMES_BEHIND = 4;

/**
 * Tells waiting work when it may go on: with the next frame, or at once while the GPU holds that frame up, since the
 * thread has nothing else to do until it comes.
 */
export class WorkTiming {
  private isGpuBehind = false;

  constructor(
    private readonly nextFrame: Wait,
    private readonly nextTask: Wait,
    /** Takes longer than a thread ever rests while its frames come in time. */
    private readonly longRest: Wait,
  ) {}

  async next(): Promise<void> {
    // Ask for the frame first: where frames fill the thread, the next task comes only after one.
    const frame = this.nextFrame();
    // Wait for what still runs: only then does the thread rest.
    await this.nextTask();
    if (this.isGpuBehind) return;
    const isHeldUp = await Promise.race([frame.then(() => false), this.longRest().then(() => true)]);
    if (isHeldUp && !this.isGpuBehind) void this.noteGpuBehind(frame);
  }

  private async noteGpuBehind(frame: Promise<unknown>): Promise<void> {
    this.isGpuBehind = true;
    await frame;
    for (let more = 1; more < FRAMES_BEHIND; more++) await this.nextFrame();
    this.isGpuBehind = false;
  }
}
