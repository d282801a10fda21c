import { engine } from '#engine';
import { Event1 } from '../Event';

/** Seconds that a loaded resource outlives its last user. */
const TIME_TO_LIVE = 5;

/** A resource that loads when it is first wanted and ends some time after its last user has gone. */
export abstract class ReferenceableAssetBase<Options = unknown> {
  /** Passes the error of a load that failed. */
  readonly loadComplete = new Event1<Error | undefined>(this);
  protected _pauseRelease = false;
  private _referenceCount = 0;
  private _lastActiveTick = 0;
  private _loaded = false;
  private _loading: Promise<boolean> | undefined;

  constructor(
    private readonly _url: string,
    protected readonly _options?: Options,
  ) {}

  get referenceCount(): number {
    return this._referenceCount;
  }
  get url(): string {
    return this._url;
  }
  get loaded(): boolean {
    return this._loaded;
  }

  /** Loads the resource and answers whether that worked. */
  protected abstract onLoad(): Promise<boolean>;
  protected abstract onDispose(): void;

  /** Keeps it for this many seconds beyond the usual time. */
  makeActive(seconds: number): void {
    this._lastActiveTick = engine.clock.now + seconds;
  }

  addRef(): void {
    this._referenceCount++;
  }

  decRef(): void {
    this._referenceCount--;
    this._lastActiveTick = engine.clock.now;
  }

  /** Calls that come while it loads wait for the same load. */
  load(): Promise<boolean> {
    this._loading ??= this.run();
    return this._loading;
  }

  dispose(): void {
    this.onDispose();
    this._loaded = false;
  }

  /** Ends it if nobody has used it for a while; answers whether it did. */
  checkAndRelease(now: number): boolean {
    if (!this._loaded || this._loading || this._pauseRelease) return false;
    if (this._referenceCount < 0) console.warn(`需要检查引用计数逻辑 ${this._url}`);
    if (this._referenceCount > 0 || now - this._lastActiveTick <= TIME_TO_LIVE) return false;
    this.dispose();
    return true;
  }

  private async run(): Promise<boolean> {
    const success = await this.onLoad().catch(() => false);
    this._loading = undefined;
    this._loaded = success;
    this.loadComplete.trigger(success ? undefined : new Error('load fail'));
    return success;
  }
}
