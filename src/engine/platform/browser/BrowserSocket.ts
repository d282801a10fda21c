import type { Socket } from '../Platform';

export class BrowserSocket implements Socket {
  onOpen: Socket['onOpen'];
  onMessage: Socket['onMessage'];
  onClose: Socket['onClose'];
  private readonly socket: WebSocket;

  constructor(address: string) {
    this.socket = new WebSocket(address);
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = () => this.onOpen?.();
    this.socket.onmessage = event => {
      if (event.data instanceof ArrayBuffer) this.onMessage?.(new Uint8Array(event.data));
      else console.warn(`${address} sent a text, which the game does not speak`);
    };
    this.socket.onclose = ({ code, reason }) => this.onClose?.({ code, reason });
  }

  send(bytes: Uint8Array): void {
    if (this.socket.readyState === WebSocket.OPEN) this.socket.send(bytes as Uint8Array<ArrayBuffer>);
  }

  close(): void {
    this.socket.close();
  }
}
