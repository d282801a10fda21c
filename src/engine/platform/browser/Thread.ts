/** A worker that answers orders one after the other. Where it cannot run or has failed, it declines them all. */
export class Thread<Order, Result> {
  private worker: Worker | undefined;
  private readonly waiting: ((result: Result | undefined) => void)[] = [];
  private hasFailed = false;

  /** The worker starts with the first order. */
  constructor(private readonly start: () => Worker) {}

  /** Gives nothing for an order that is declined: the caller then does the work itself. */
  ask(order: Order): Promise<Result | undefined> {
    if (this.hasFailed) return Promise.resolve(undefined);
    return new Promise(resolve => {
      this.waiting.push(resolve);
      try {
        this.worker ??= this.listenTo(this.start());
        this.worker.postMessage(order);
      } catch (error) {
        this.giveUp(error);
      }
    });
  }

  private listenTo(worker: Worker): Worker {
    worker.onmessage = ({ data }) => this.waiting.shift()?.(data);
    worker.onerror = event => {
      event.preventDefault();
      this.giveUp(event.message);
    };
    return worker;
  }

  private giveUp(reason: unknown): void {
    // All orders that it was sent may report the failure: only the first report counts.
    if (this.hasFailed) return;
    console.warn('A worker has failed, and the main thread takes over:', reason);
    this.hasFailed = true;
    this.worker?.terminate();
    for (const answer of this.waiting.splice(0)) answer(undefined);
  }
}
