import { engine, type Node, type TapRule } from '#engine';
import type { PacketOut } from './packets';
import { Questions } from './Questions';

/** Seconds after which an answer is no longer waited for, if the server answers no signs of life. */
const PATIENCE_SECONDS = 5;
/** Seconds after a tap, and after its answer, in which the next one is a slip: that finger has not seen the answer. */
const SLIP = 0.3;

/** What was tapped. A list's cell shows other entries later, under other names. */
interface Thing {
  readonly node: Node;
  readonly path: string;
}

interface Tap {
  readonly thing?: Thing;
  readonly rule: TapRule;
}

interface Request {
  readonly packet: PacketOut;
  readonly until: number;
  readonly thing: Thing | undefined;
}

/**
 * What taps have sent and the server has not done yet. A button, icon or cell is deaf as long as something of its last
 * tap is among it, and whatever else is tapped does not send the same again.
 *
 * Many requests are answered under another name, or not at all. But the server keeps their order, so the answer to a
 * sign of life that goes out behind them says that it is done with them.
 */
export class Requests {
  /** Sends a sign of life. */
  sendHeartbeat: () => void = () => {};
  readonly questions = new Questions(() => this.sendHeartbeat());
  /** Up to each sign of life, and since the last one. */
  private batches: Request[][] = [[]];
  private tap: Tap | undefined;
  /** The latest tap that has sent something. */
  private latest: { readonly thing: Thing | undefined; time: number } | undefined;

  /** The server has not done all yet that taps have asked for. */
  get areOpen(): boolean {
    return this.underWay.length > 0;
  }

  /** Runs what a tap does, unless it has to wait. */
  onTap(node: Node, act: () => void, rule: TapRule): void {
    const thing = { node, path: node.path };
    if (rule === 'once' && this.ignoresTapOn(thing)) return;
    this.run(act, { thing, rule });
  }

  /** Runs what sends, but not what is on its way already. */
  askOnce(send: () => void): void {
    this.run(send, { rule: 'choice' });
  }

  /** Whether a packet may leave, which is on its way then. */
  admits(packet: PacketOut): boolean {
    const { tap } = this;
    if (!tap) return true;
    if (tap.rule !== 'each' && this.isUnderWay(packet)) return false;
    const until = engine.steadyClock.now + PATIENCE_SECONDS;
    this.batches.at(-1)!.push({ packet, until, thing: tap.thing });
    this.latest = { thing: tap.thing, time: engine.steadyClock.now };
    return true;
  }

  /** A sign of life has left. */
  onHeartbeatSent(): void {
    this.batches.push([]);
    this.questions.onHeartbeatSent();
  }

  onHeartbeatAnswered(): void {
    const done = this.batches.length > 1 ? this.batches.shift()! : [];
    const { latest } = this;
    if (latest && done.some(({ thing }) => thing === latest.thing)) latest.time = engine.steadyClock.now;
    this.questions.onHeartbeatAnswered();
  }

  /** The line is lost, and all answers with it. */
  clear(): void {
    this.batches = [[]];
    this.questions.onDisconnected();
  }

  /** The server hears the new line from now on: what was sent on it before may never be answered. */
  onReconnected(): void {
    this.batches = [[]];
    this.questions.onReconnected();
  }

  private run(act: () => void, tap: Tap): void {
    const outer = this.tap;
    this.tap = tap;
    try {
      act();
    } finally {
      this.tap = outer;
    }
    // What is part of another tap is signed for at its end.
    if (!outer && this.batches.at(-1)!.length > 0) this.sendHeartbeat();
  }

  private ignoresTapOn({ node, path }: Thing): boolean {
    const isSame = (other: Thing | undefined) => other?.node === node && other.path === path;
    const { latest } = this;
    if (latest && engine.steadyClock.now - latest.time < SLIP && isSame(latest.thing)) return true;
    return this.underWay.some(request => isSame(request.thing));
  }

  /** Unless something else of its kind was asked for since. */
  private isUnderWay({ packetID, content }: PacketOut): boolean {
    const latest = this.underWay.findLast(({ packet }) => packet.packetID === packetID)?.packet.content;
    return latest?.length === content.length && latest.every((byte, index) => byte === content[index]);
  }

  private get underWay(): readonly Request[] {
    const { now } = engine.steadyClock;
    return this.batches.flat().filter(({ until }) => this.questions.answersHeartbeats || until > now);
  }
}
