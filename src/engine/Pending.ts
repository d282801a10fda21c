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

  /**
   * Completes when all work that runs now has ended, whatever its outcome. With a `beginning`, waits only for work
   * whose name starts with it.
   */
  async settle(beginning = ''): Promise<void> {
    const works = [...this.running].filter(([, name]) => name.startsWith(beginning));
    await Promise.allSettled(works.map(([work]) => work));
  }
}
