import type { Socket } from '#engine/platform/Platform';

/** Opens a socket to an address; the platform provides it. */
export type OpenSocket = (address: string) => Socket;

export interface CloseEvent {
  readonly code: number;
  readonly reason: string;
}

export interface SocketEventHandler {
  onClientConnect(): void;
  onClientReceive(frame: Uint8Array): void;
  /** The socket could not be opened; its close follows. */
  onClientError(event: CloseEvent): void;
  onClientClose(event: CloseEvent): void;
}

/** One socket, from the attempt to open it to its end. */
export class SocketClient {
  state: 'opening' | 'open' | 'closed' = 'opening';
  private answer!: (opened: boolean) => void;
  /** Completes when the attempt is over, with whether it succeeded. */
  readonly opened = new Promise<boolean>(resolve => {
    this.answer = resolve;
  });

  constructor(
    private readonly socket: Socket,
    handler: SocketEventHandler,
  ) {
    socket.onOpen = () => {
      this.state = 'open';
      handler.onClientConnect();
      this.answer(true);
    };
    socket.onMessage = frame => handler.onClientReceive(frame);
    socket.onClose = event => {
      const failed = this.state === 'opening';
      this.state = 'closed';
      if (failed) handler.onClientError(event);
      handler.onClientClose(event);
      this.answer(false);
    };
  }

  send(frame: Uint8Array): void {
    if (this.state === 'open') this.socket.send(frame);
  }

  /** The handler hears nothing of this close. */
  close(): void {
    this.state = 'closed';
    this.socket.onOpen = undefined;
    this.socket.onMessage = undefined;
    this.socket.onClose = undefined;
    this.socket.close();
    this.answer(false);
  }
}
