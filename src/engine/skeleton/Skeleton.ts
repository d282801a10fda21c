import { engine } from '../current';
import type { Sized } from '../layout/Sized';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { Puppet } from './Puppet';
import type { SkeletonAnimation, SkeletonData } from './SkeletonData';

/** What plays where a skeleton is missing: nothing to see, but it ends as callers expect. */
const MISSING: SkeletonData = { parts: [], animations: { '*': { length: 0.5, tracks: {} } } };
const SHORTEST = 1 / 60;
/** An animation may end this much early, so that rounding errors never cost a frame. */
const TOLERANCE = 1e-6;

interface Run {
  readonly name: string;
  readonly loop: boolean;
  /** Seconds within the animation. */
  time: number;
  /** The number of events that were reported in this round. */
  told: number;
  isDone: boolean;
}

const fresh = { time: 0, told: 0, isDone: false };

/**
 * Plays the named animations of a skeleton. What is asked for before the skeleton has come plays once it is there; a
 * missing skeleton or animation shows nothing but completes all the same.
 */
export class Skeleton extends Component implements Sized {
  static override readonly single = true;
  /** The bundle that the skeleton is loaded from, if it has one. */
  bundle = '';
  timeScale = 1;
  paused = false;
  /** Seconds in which one animation passes into the next. */
  mix = 0;
  /** Called when an animation that does not loop has ended. */
  onComplete: ((animation: string) => unknown) | undefined;
  onEvent: ((event: string, animation: string) => unknown) | undefined;

  private _path = '';
  private _mirrored = false;
  private _tint = 0xffffff;
  private _isWorn = false;
  private _data: SkeletonData | undefined;
  private _puppet: Puppet | undefined;
  /** Whether all pictures have come. Until then nothing is seen: a figure does not stand there without its head. */
  private _isWhole = true;
  private _run: Run | undefined;
  private _waiting: Run[] = [];
  private _isCleared = false;
  private _mixed = 0;
  private _lastRequest = 0;

  get path(): string {
    return this._path;
  }
  set path(value: string) {
    if (value !== this._path) this.load(value);
  }

  /** Shows another skeleton; settles with whether it is there. Of several calls the last one counts. */
  async load(path: string): Promise<boolean> {
    const request = ++this._lastRequest;
    this._path = path;
    this.show(undefined);
    // The bundle may be set right after the path.
    await undefined;
    if (request !== this._lastRequest) return false;
    const { assets, standstill } = engine;
    const data = path
      ? await standstill.awaitContent(this.node, assets.load('skeleton', this.bundle, path))
      : undefined;
    if (!this.isValid || request !== this._lastRequest) return false;
    try {
      this.show(data ?? MISSING);
      return data !== undefined;
    } catch (error) {
      console.error(`The skeleton "${path}" cannot be shown:`, error);
      this.show(MISSING);
      return false;
    }
  }

  /** The node that holds its parts, once they have come. */
  get figure(): Node | undefined {
    return this._puppet?.node;
  }

  /** The animations by name; none before the skeleton has come. */
  get names(): string[] {
    return Object.keys(this._data?.animations ?? {}).filter(name => name !== '*');
  }

  /** The animation that plays or has played last. */
  get animation(): string {
    return this._run?.name ?? '';
  }

  get isPlaying(): boolean {
    return this._run?.isDone === false;
  }

  /** Whether this animation plays, and goes on for ever. */
  isLooping(name: string): boolean {
    return this._run?.loop === true && this._run.name === name && this._waiting.length === 0;
  }

  /** A looping animation is ornament: a figure that only breathes. */
  override get isOrnament(): boolean {
    return this._run?.loop === true;
  }

  get mirrored(): boolean {
    return this._mirrored;
  }
  set mirrored(value: boolean) {
    this._mirrored = value;
    if (this._puppet) this._puppet.node.scaleX = value ? -1 : 1;
  }

  /** Multiplies the colours of all parts: white leaves them as they are. */
  get tint(): number {
    return this._tint;
  }
  set tint(value: number) {
    this._tint = value;
    this._puppet?.dye(value);
  }

  /** Shows the marks of wear that some parts have. */
  get isWorn(): boolean {
    return this._isWorn;
  }
  set isWorn(value: boolean) {
    if (value === this._isWorn) return;
    this._isWorn = value;
    this._puppet?.wear(value);
  }

  /** Plays an animation from its beginning, in place of the running one and of all that waits. */
  play(name: string, loop = false): void {
    this._waiting = [];
    this.begin({ name, loop, ...fresh });
  }

  /** Plays an animation after those before it; one that loops ends with its present round. */
  queue(name: string, loop = false): void {
    if (this.isPlaying) this._waiting.push({ name, loop, ...fresh });
    else this.play(name, loop);
  }

  /** Plays nothing any more and hides the skeleton until the next animation, also one that is yet to come. */
  clear(): void {
    this._waiting = [];
    this._run = undefined;
    this._isCleared = true;
    this.pose();
  }

  naturalWidth(): number {
    return this._data?.width ?? 0;
  }

  naturalHeight(): number {
    return this._data?.height ?? 0;
  }

  protected override update(dt: number): void {
    if (!this._isWhole) this.awaitParts();
    if (this.paused || !this._data || (this._run?.isDone && this._mixed >= this.mix)) return;
    let left = dt * this.timeScale;
    while (left > 0 && this.isValid && this._run && !this._run.isDone) left = this.advance(this._run, left);
    this._mixed += dt;
    this.pose();
  }

  protected override onDestroy(): void {
    this.show(undefined);
  }

  /** Moves on to the end of the animation at most; gives the seconds left over. */
  private advance(run: Run, seconds: number): number {
    const { length, events = [] } = this.find(run.name);
    const end = Math.max(length, SHORTEST);
    const rest = run.time + seconds - end;
    const isOver = rest >= -TOLERANCE;
    run.time = Math.min(run.time + seconds, end);
    while (run.told < events.length && (isOver || events[run.told][0] <= run.time + TOLERANCE)) {
      const [, event] = events[run.told++];
      this.onEvent?.(event, run.name);
      if (this._run !== run) return 0;
    }
    if (!isOver) return 0;
    this.finish(run);
    return Math.max(rest, 0);
  }

  private finish(run: Run): void {
    const next = this._waiting.shift();
    if (next) this.begin(next);
    else if (run.loop) Object.assign(run, fresh);
    else run.isDone = true;
    if (!run.loop) this.onComplete?.(run.name);
  }

  private begin(run: Run): void {
    this._puppet?.keepPose();
    this._mixed = this._run ? 0 : this.mix;
    this._run = run;
    this._isCleared = false;
    this.pose();
  }

  private pose(): void {
    const { _run: run, _puppet: puppet } = this;
    if (!puppet) return;
    puppet.node.active = !this._isCleared && this._isWhole;
    if (run) puppet.take(this.find(run.name), run.time, this._mixed < this.mix ? this._mixed / this.mix : 1);
  }

  /** Asks for all pictures each time, not only for the missing ones: asking is what keeps those that are ready. */
  private awaitParts(): void {
    const missing = [...(this._puppet?.pictures ?? [])].filter(picture => !engine.assets.makeReady(picture));
    this._isWhole = missing.length === 0;
    this.noteReady(this._isWhole);
    this.pose();
  }

  private noteReady(isReady: boolean): void {
    const { unready } = engine.standstill;
    if (isReady) unready.delete(this);
    // Only a component that was loaded gets `onDestroy`, which takes it out again.
    else if (this.isLoaded) unready.add(this);
  }

  private find(name: string): SkeletonAnimation {
    const animations = this._data?.animations ?? MISSING.animations;
    return animations[name] ?? animations['*'] ?? MISSING.animations['*'];
  }

  private show(data: SkeletonData | undefined): void {
    this._puppet?.node.destroy();
    this._puppet = undefined;
    this._data = data;
    this.noteReady(true);
    if (!data) return;
    this._puppet = new Puppet(this._path, data);
    this.node.addChild(this._puppet.node, 0);
    this.mirrored = this._mirrored;
    this.tint = this._tint;
    if (this._isWorn) this._puppet.wear(true);
    this.node.relayout();
    this.awaitParts();
  }
}
