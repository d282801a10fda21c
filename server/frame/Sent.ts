import type { PacketOut } from '#core/net/packets';
import { gainIn } from './gainMessages';

/** Whoever has lost the line asks for nothing more, so a client that comes back has missed very few. */
const MOST_KEPT = 10;

/**
 * What a player was sent since the login. The client counts the packets that it hears, and names the count when it comes
 * back: of those after it, the ones that show a gain are sent again.
 */
export class Sent {
  private readonly gains: { readonly number: number; readonly packet: PacketOut }[] = [];

  /** Begins behind as many as the client has heard. */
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
