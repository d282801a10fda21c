import { engine, type Node, type TapRule } from '#engine';
import type { PacketOut } from './packets';
import { Questions } from './Questions';

/** Seconds to wait for an answer if the server does not answer heartbeats. */
const PATIENCE_SECONDS = 5;
/**
 * Seconds after a tap, and after its answer, in which another tap on the same thing is ignored: that finger was on its
 * way before the answer could be seen.
 */
const SLIP = 0.3;

/** What was tapped. The path belongs to it, since a list's cell later shows other entries, under other names. */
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
 * Requests that taps have sent and the server has not processed yet. Until then, the tapped button, icon or cell
 * ignores further taps, and taps on anything else do not send the same request again.
 *
 * Many requests are answered by a message of another name, or not at all. But the server processes them in order: when
 * it answers a heartbeat, it is done with everything that was sent before it.
 */
export class Requests {
  /** Set by the session. */
  sendHeartbeat: () => void = () => {};
  readonly questions = new Questions(() => this.sendHeartbeat());
  /** A list for each heartbeat that is still unanswered, and a last one for the requests sent since. */
  private batches: Request[][] = [[]];
  private tap: Tap | undefined;
  /** The latest tap that has sent something. */
  private latest: { readonly thing: Thing | undefined; time: number } | undefined;

  /** Whether the server still has requests of taps to process. */
  get areOpen(): boolean {
    return this.underWay.length > 0;
  }

  /**
   * Runs the action of a tap. With the rule `once`, ignores the tap if the last one on this thing is still being
   * processed, or was answered only just now.
   */
  onTap(node: Node, act: () => void, rule: TapRule): void {
    const thing = { node, path: node.path };
    if (rule === 'once' && this.ignoresTapOn(thing)) return;
    this.run(act, { thing, rule });
  }

  /** Runs `send`, but holds back requests that are on their way already. */
  askOnce(send: () => void): void {
    this.run(send, { rule: 'choice' });
  }

  /** Whether a packet may be sent. If a tap sends it, it is noted as on its way. */
  admits(packet: PacketOut): boolean {
    const { tap } = this;
    if (!tap) return true;
    if (tap.rule !== 'each' && this.isUnderWay(packet)) return false;
    const until = engine.steadyClock.now + PATIENCE_SECONDS;
    this.batches.at(-1)!.push({ packet, until, thing: tap.thing });
    this.latest = { thing: tap.thing, time: engine.steadyClock.now };
    return true;
  }

  /** A heartbeat was sent. Its answer confirms all requests before it. */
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

  /** The connection is lost, and with it all answers that were still to come. */
  clear(): void {
    this.batches = [[]];
    this.questions.onDisconnected();
  }

  /** The server has accepted the new connection. What was sent on it before this may never be answered. */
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
    // Inside the action of another tap, the heartbeat waits for the end of that action.
    if (!outer && this.batches.at(-1)!.length > 0) this.sendHeartbeat();
  }

  private ignoresTapOn({ node, path }: Thing): boolean {
    const isSame = (other: Thing | undefined) => other?.node === node && other.path === path;
    const { latest } = this;
    if (latest && engine.steadyClock.now - latest.time < SLIP && isSame(latest.thing)) return true;
    return this.underWay.some(request => isSame(request.thing));
  }

  /**
   * Whether the latest open request with this id has the same content. An older one does not count: the player has
   * chosen something else since, and may want to change back.
   */
  private isUnderWay({ packetID, content }: PacketOut): boolean {
    const latest = this.underWay.findLast(({ packet }) => packet.packetID === packetID)?.packet.content;
    return latest?.length === content.length && latest.every((byte, index) => byte === content[index]);
  }

  private get underWay(): readonly Request[] {
    const { now } = engine.steadyClock;
    return this.batches.flat().filter(({ until }) => this.questions.answersHeartbeats || until > now);
  }
}
