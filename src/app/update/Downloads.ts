import type { ManifestFile } from './Manifest';

/** Brings one file; `onProgress` is told the bytes that have come. */
type Bring = (file: ManifestFile, onProgress: (loaded: number) => void) => Promise<void>;

/** Brings many files, some of them side by side. */
export class Downloads {
  downloadedFiles = 0;
  downloadedBytes = 0;
  readonly totalBytes: number;
  failed: ManifestFile[] = [];
  private _queue: ManifestFile[] = [];
  private _running = 0;
  private _maxConcurrentTask = 1;
  private _done: (() => void) | undefined;

  constructor(
    readonly files: readonly ManifestFile[],
    private readonly bring: Bring,
    private readonly onProgress: () => void,
  ) {
    this.totalBytes = files.reduce((sum, { size }) => sum + size, 0);
  }

  setMaxConcurrentTask(count: number): void {
    this._maxConcurrentTask = count;
    this.pump();
  }

  /** Completes when each of the files has come or failed. */
  run(files: readonly ManifestFile[]): Promise<void> {
    this._queue = [...files];
    this.failed = [];
    return new Promise(resolve => {
      this._done = resolve;
      this.pump();
    });
  }

  /** Begins no further file. Those on their way still come, but `run` never completes. */
  stop(): void {
    this._done = undefined;
    this._queue = [];
  }

  private pump(): void {
    while (this._running < this._maxConcurrentTask && this._queue.length > 0) this.take(this._queue.shift()!);
    if (this._running === 0) this._done?.();
  }

  private async take(file: ManifestFile): Promise<void> {
    this._running++;
    let counted = 0;
    const count = (loaded: number) => {
      this.downloadedBytes += loaded - counted;
      counted = loaded;
      this.onProgress();
    };
    try {
      await this.bring(file, count);
      this.downloadedFiles++;
      count(file.size);
    } catch {
      this.failed.push(file);
      count(0);
    }
    this._running--;
    this.pump();
  }
}
