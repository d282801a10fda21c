/** Counts what is on its way (files, scripts, requests), so that a test can wait until nothing is. */
export class Pending {
  private readonly running = new Map<Promise<unknown>, string>();

  track<T>(name: string, work: Promise<T>): Promise<T> {
    const done = () => this.running.delete(work);
    this.running.set(work, name);
    work.then(done, done);
    return work;
  }

  get names(): string[] {
    return [...this.running.values()];
  }

  get count(): number {
    return this.running.size;
  }

  /** Completes when everything that runs now, or all of it whose name has a beginning, has ended, whatever its outcome. */
  async settle(beginning = ''): Promise<void> {
    const works = [...this.running].filter(([, name]) => name.startsWith(beginning));
    await Promise.allSettled(works.map(([work]) => work));
  }
}
