import type { PacketOut } from './packets';

/** A server may hang up on whoever asks it something: after so many lost lines it is let be. */
const MOST_LOSSES = 3;

interface Question {
  readonly packet: PacketOut;
  /** Lines that were lost before it was answered. */
  losses: number;
}

const keyOf = ({ packetID, content }: PacketOut) => `${packetID} ${content}`;

/**
 * What only asks or sets a whole value, and has no answer yet. A lost line takes the answers along: the next one has to
 * be asked again, in the same order, so that the latest choice is answered last, and stays.
 */
export class Questions {
  private readonly open = new Map<string, Question>();
  /** Those that this line was asked: up to each sign of life, and since the last one. */
  private batches: string[][] = [[]];
  /** On a server that answers no signs of life, nobody could tell what is still open. */
  answersHeartbeats = false;

  constructor(private readonly sendHeartbeat: () => void) {}

  get areOpen(): boolean {
    return this.open.size > 0;
  }

  /** Those that the present line was not asked. */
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
    // One sign for all that a window asks as it opens; a tap may have asked for it by then.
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

  /** What the new line was asked before may have gone unheard. */
  onReconnected(): void {
    this.batches = [[]];
  }
}
