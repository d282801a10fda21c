import type { Engine } from './Engine';
import { distance, type Vec2 } from './scene/geometry';
import type { Node } from './scene/Node';

/** Seconds for which the screen stays as it is, at most: for what is new and large, and for what a tap has changed. */
const STILL_SECONDS = { scene: 1, changes: 0.3 };
/** Seconds after a tap in which what changes is seen as its answer. */
const ANSWER_SECONDS = 1;
/** Seconds in which a finger that is on its way down can't be called back. */
const SURPRISE_SECONDS = 0.5;
/** Within this time and distance a second tap repeats the first one. */
const SLIP = { seconds: 0.25, distance: 60 };

/** What has come, and is not whole yet. */
interface Coming {
  readonly node: Node;
  /** When the steady clock ends the wait. */
  readonly end: number;
  /** It was just laid out. */
  isNew: boolean;
  readonly takesTaps: boolean;
}

/**
 * Nobody sees a screen in pieces, or taps at what he does not see yet: the old picture stays until what comes is whole.
 * For a new window, tab or part it stays a second at most, and no tap counts; what comes meanwhile shares that second.
 * For what a tap or its answer has changed it stays a moment, and taps count. A fight stands still for new windows
 * only, a test for nothing. And no tap counts whose finger was on its way when something came unasked, or went away.
 */
export class Standstill {
  /** While true, the screen shows at once what a tap has changed, whole or not: a fight must not stand still. */
  isFluent = false;
  /** @internal What is on its way, for which nodes: a scene with one of them is not whole. */
  readonly unready = new Set<{ readonly node: Node }>();
  private coming: Coming | undefined;
  /** The last wait has used up its time: until the next tap, no answer is waited for. */
  private isTired = false;
  /** The screen has lost the picture that could stay. */
  private isBlank = false;
  private hasShown = false;
  /** Where and when a finger was lifted last, and whether this has taken something away. */
  private lifted = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, hasUncovered: false };
  private tappedAt = Number.NEGATIVE_INFINITY;
  private surprisedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly engine: Engine) {}

  // What comes

  /**
   * For what is new and large: all of it is seen at once, after so many seconds at the latest. If laying it out has used
   * up this frame's time, it is drawn from the next one on.
   */
  showWhole(node: Node, seconds = STILL_SECONDS.scene): void {
    if (!this.engine.spreadsWork) return;
    // Scenes that come over each other share one wait.
    const shared = this.ignoresTaps ? this.coming : undefined;
    const isInside = shared !== undefined && node.isChildOf(shared.node);
    this.coming = {
      node: isInside ? shared.node : node,
      end: shared?.end ?? this.now + seconds,
      isNew: true,
      takesTaps: false,
    };
  }

  /** For a part or a popup: it waits with what is still to come, and does not hold a fight. */
  showPartWhole(node: Node): void {
    if (!this.ignoresTaps && !this.isFluent) this.showWhole(node);
  }

  /** For what has changed here and there. */
  showChanges(): void {
    if (this.isStill || this.isFluent || !this.engine.spreadsWork) return;
    const node = this.engine.stage.root;
    this.coming = { node, end: this.now + STILL_SECONDS.changes, isNew: false, takesTaps: true };
  }

  /** For what may be the answer to a tap: the same again, unless the last wait was in vain. */
  showAnswer(): void {
    const isAnswer = this.engine.input.isIdle && this.now - this.tappedAt < ANSWER_SECONDS;
    if (isAnswer && !this.isTired) this.showChanges();
  }

  /** For what covers the whole screen while something large is made ready. */
  showNow(): void {
    this.coming = undefined;
  }

  /** The scene that comes need not wait for this part of it, which appears later by itself. */
  showWithout(node: Node): void {
    if (this.coming && node.isChildOf(this.coming.node)) this.showNow();
  }

  /** Until a work is done, a scene with this node is not whole. */
  awaitContent<T>(node: Node, work: Promise<T>): Promise<T> {
    const content = { node };
    this.unready.add(content);
    return work.finally(() => this.unready.delete(content));
  }

  /**
   * For what is still loading. What a tap opens comes when it can; what follows another window, or an answer, leaves no
   * gap before it: until the call that this gives, the screen lacks something.
   */
  leaveNoGap(): () => void {
    let end = () => {};
    if (this.isAnswering && !this.lifted.hasUncovered) return end;
    void this.awaitContent(this.engine.stage.root, new Promise<void>(resolve => (end = resolve)));
    return end;
  }

  // Whether the screen stays as it is

  /** Whether it still shows what was there before. */
  get isStill(): boolean {
    return this.coming !== undefined && this.coming.node.stage !== undefined && this.now < this.coming.end;
  }

  /** @internal Whether what comes is not even looked at in this frame: there is no time left to draw it. */
  putsOff(): boolean {
    const isNew = this.coming?.isNew ?? false;
    if (this.coming) this.coming.isNew = false;
    return isNew && this.engine.isLate;
  }

  /** @internal Whether this frame keeps the old picture. The wait ends once all that has come can be seen. */
  holds(canBeSeen: (node: Node) => boolean): boolean {
    if (!this.coming) return false;
    const { isStill } = this;
    const { node } = this.coming;
    if (isStill && !this.isBlank && (this.lacksContent(node) || !canBeSeen(node))) return true;
    this.isTired = !isStill;
    this.coming = undefined;
    return false;
  }

  /** @internal The screen has a new picture. */
  noteShown(): void {
    this.hasShown = true;
    this.isBlank = false;
  }

  /** @internal The screen has lost its picture: there is nothing that could stay. */
  noteLost(): void {
    this.isBlank = this.hasShown;
  }

  private lacksContent(scene: Node): boolean {
    return [...this.unready].some(({ node }) => node.activeInHierarchy && (node === scene || node.isChildOf(scene)));
  }

  // Whether a tap counts

  /** @internal Whether the player sees what he would tap at. */
  get takesTaps(): boolean {
    return !this.ignoresTaps && !this.isSurprised;
  }

  /** @internal Whether a touch only repeats the one that has taken something away here. */
  isSlip(place: Vec2): boolean {
    const { lifted } = this;
    // What has gone may still be seen.
    const isSoon = lifted.hasUncovered && (this.isStill || this.now - lifted.time < SLIP.seconds);
    return isSoon && distance(place, lifted) < SLIP.distance;
  }

  /** What happens now answers a tap: a finger was lifted since the last frame. */
  get isAnswering(): boolean {
    return this.lifted.time === this.now;
  }

  /**
   * Something that covered others has gone. If it was tapped away, the second tap of an impatient finger is not meant
   * for what lay below.
   */
  noteUncovered(): void {
    this.lifted.hasUncovered = true;
  }

  /** Something has come unasked: the next moment's taps are meant for what it covers. */
  noteSurprise(): void {
    this.surprisedAt = this.now;
  }

  /** @internal A finger was lifted, and nobody has heard of it yet. */
  noteLifted({ x, y }: Vec2): void {
    this.lifted = { x, y, time: this.now, hasUncovered: false };
  }

  /** @internal It was a tap, and has done what it does. */
  noteTap(): void {
    this.tappedAt = this.now;
    this.isTired = false;
    this.showChanges();
  }

  /** @internal What has come unasked surprises nobody before it is seen. */
  advance(): void {
    if (this.ignoresTaps && this.isSurprised) this.noteSurprise();
  }

  private get ignoresTaps(): boolean {
    return this.isStill && !this.coming!.takesTaps;
  }

  private get isSurprised(): boolean {
    return this.now - this.surprisedAt < SURPRISE_SECONDS;
  }

  private get now(): number {
    return this.engine.steadyClock.now;
  }
}
