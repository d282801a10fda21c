import type { PacketOut } from './packets';

/** Number of lost connections after which a request is dropped: it may be the reason why the server hangs up. */
const MOST_LOSSES = 3;

interface Question {
  readonly packet: PacketOut;
  /** Connections that were lost before it was answered. */
  losses: number;
}

const keyOf = ({ packetID, content }: PacketOut) => `${packetID} ${content}`;

/**
 * Repeatable requests without an answer. After a lost connection they are sent again on the next one, in the same order,
 * so that the latest choice is answered last, and stays.
 */
export class Questions {
  private readonly open = new Map<string, Question>();
  /**
   * Keys of the requests sent on this connection: a list for each heartbeat that is still unanswered, and a last one
   * for those sent since.
   */
  private batches: string[][] = [[]];
  /** Whether the server answers heartbeats. If not, nobody knows which requests are still open, and none are noted. */
  answersHeartbeats = false;

  constructor(private readonly sendHeartbeat: () => void) {}

  get areOpen(): boolean {
    return this.open.size > 0;
  }

  /** Open requests that were not sent on the present connection. */
  get missed(): readonly PacketOut[] {
    const asked = new Set(this.batches.flat());
    return [...this.open].flatMap(([key, { packet }]) => (asked.has(key) ? [] : packet));
  }

  note(packet: PacketOut, isConnected: boolean): void {
    if (!this.answersHeartbeats) return;
    const key = keyOf(packet);
    const { losses = 0 } = this.open.get(key) ?? {};
    this.open.delete(key);
    this.open.set(key, { packet, losses });
    if (!isConnected) return;
    this.batches.at(-1)!.push(key);
    // One heartbeat for all requests that a window sends as it opens, unless a tap has sent one by then.
    Promise.resolve().then(() => this.batches.at(-1)!.length > 0 && this.sendHeartbeat());
  }

  onHeartbeatSent(): void {
    this.batches.push([]);
  }

  onHeartbeatAnswered(): void {
    this.answersHeartbeats = true;
    const answered = this.batches.length > 1 ? this.batches.shift()! : [];
    const askedSince = this.batches.flat();
    for (const key of answered) if (!askedSince.includes(key)) this.open.delete(key);
  }

  onDisconnected(): void {
    for (const key of new Set(this.batches.flat())) {
      const question = this.open.get(key)!;
      if (++question.losses === MOST_LOSSES) this.open.delete(key);
    }
    this.batches = [[]];
  }

  /** Reconnected. What was sent before this may never have been processed, so it counts as unsent. */
  onReconnected(): void {
    this.batches = [[]];
  }
}
