/** A completion that is settled from outside, once; afterwards its `promise` is gone. */
export class DeferPromise<T> {
  promise: Promise<T> | undefined;
  private _resolve: ((value: T) => void) | undefined;
  private _reject: ((reason: unknown) => void) | undefined;

  constructor() {
    this.promise = new Promise((resolve, reject) => {
      this._resolve = resolve;
      this._reject = reject;
    });
  }

  resolve(value: T): void {
    this._resolve?.(value);
    this.clear();
  }

  reject(reason: unknown): void {
    this._reject?.(reason);
    this.clear();
  }

  private clear(): void {
    this.promise = undefined;
    this._resolve = undefined;
    this._reject = undefined;
  }
}
