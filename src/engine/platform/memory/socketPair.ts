import type { Socket } from '../Platform';

class MemorySocket implements Socket {
  onOpen: Socket['onOpen'];
  onMessage: Socket['onMessage'];
  onClose: Socket['onClose'];
  peer!: MemorySocket;
  private isOpen = true;
  private isDead = false;

  send(bytes: Uint8Array): void {
    if (!this.isOpen || this.isDead) return;
    const copy = bytes.slice();
    queueMicrotask(() => this.peer.isOpen && this.peer.onMessage?.(copy));
  }

  close(code = 1000, reason = ''): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    // What was sent before the closing still arrives first.
    const ends = this.isDead ? [this] : [this, this.peer];
    for (const end of ends) queueMicrotask(() => end.closed(code, reason));
  }

  die(): void {
    for (const end of [this, this.peer]) end.isDead = true;
  }

  opened(): void {
    if (this.isOpen) this.onOpen?.();
  }

  private closed(code: number, reason: string): void {
    this.isOpen = false;
    this.onClose?.({ code, reason });
  }
}

export interface MemoryConnection extends Socket {
  /** A code other than 1000 means a lost connection. */
  close(code?: number, reason?: string): void;
  /** As in a tunnel: what either end sends from now on is lost, and neither is told. */
  die(): void;
}

/** Two sockets joined in memory: what one sends, the other hears in the next turn. Both open by themselves. */
export function socketPair(): [MemoryConnection, MemoryConnection] {
  const pair: [MemorySocket, MemorySocket] = [new MemorySocket(), new MemorySocket()];
  pair[0].peer = pair[1];
  pair[1].peer = pair[0];
  for (const end of pair) queueMicrotask(() => end.opened());
  return pair;
}
