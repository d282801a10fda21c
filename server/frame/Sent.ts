import type { PacketOut } from '#core/net/packets';
import { gainIn } from './gainMessages';

/**
 * Maximum number of messages to keep. A client without a connection asks for nothing more, so it has missed very few.
 */
const MOST_KEPT = 10;

/**
 * Remembers what a player was sent since the login. The client counts the packets that it receives, and sends the count
 * when it reconnects. Packets after it that show a gain are then sent again.
 */
export class Sent {
  private readonly gains: { readonly number: number; readonly packet: PacketOut }[] = [];

  /** `count` is the number of packets that the client has received before. */
  constructor(private count = 0) {}

  note(packet: PacketOut): void {
    this.count++;
    const gain = gainIn(packet);
    if (!gain) return;
    this.gains.push({ number: this.count, packet: gain });
    if (this.gains.length > MOST_KEPT) this.gains.shift();
  }

  gainsAfter(heard: number): PacketOut[] {
    return this.gains.filter(({ number }) => number > heard).map(({ packet }) => packet);
  }
}
