import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { GameServer, ServerSocket } from '../frame/GameServer';
import { LARGEST_MESSAGE, SOCKET_PATH } from './answer';
import type { Door } from './Door';

const CONNECTION_LOST = 1006;
/** Bytes that may wait for a client to read them: many times the whole state of a player. */
const LARGEST_BACKLOG = 8_000_000;
/** Bytes that a waiting message takes beside its own. */
const ENVELOPE = 500;

/** A player's WebSocket. A client that asks and does not read loses it, before the answers fill the memory. */
class PlayerSocket implements ServerSocket {
  onMessage: ServerSocket['onMessage'];
  onClose: ServerSocket['onClose'];
  private backlog = 0;
  private isLost = false;

  constructor(private readonly socket: WebSocket) {
    socket.binaryType = 'arraybuffer';
    socket.on('message', (data, isBinary) => {
      if (isBinary && !this.isLost) this.onMessage?.(new Uint8Array(data as ArrayBuffer));
    });
    socket.on('ping', data => this.write(data, onWritten => socket.pong(data, false, onWritten)));
    socket.on('close', (code, reason) => this.onClose?.({ code, reason: String(reason) }));
    // A broken frame closes the connection, which is all there is to do.
    socket.on('error', () => {});
  }

  send(bytes: Uint8Array): void {
    this.write(bytes, onWritten => this.socket.send(bytes, onWritten));
  }

  close(code?: number): void {
    if (code === CONNECTION_LOST) this.lose();
    else this.socket.close();
  }

  private write({ byteLength }: Uint8Array, send: (onWritten: () => void) => void): void {
    if (this.backlog > LARGEST_BACKLOG) this.lose();
    if (this.isLost) return;
    const size = byteLength + ENVELOPE;
    this.backlog += size;
    send(() => {
      this.backlog -= size;
    });
  }

  private lose(): void {
    this.isLost = true;
    this.socket.terminate();
  }
}

/** Hands the WebSockets that the door lets in to the game server. */
export function acceptSockets(http: Server, server: GameServer, door: Door): void {
  const sockets = new WebSocketServer({
    server: http,
    path: SOCKET_PATH,
    maxPayload: LARGEST_MESSAGE,
    // Connections take turns, one message each, however many one of them has sent.
    allowSynchronousEvents: false,
    // Answers to pings count towards the backlog, too.
    autoPong: false,
    verifyClient: ({ req }, decide) => {
      const objection = door.objection(req);
      decide(objection === undefined, 403, objection);
    },
  });
  sockets.on('connection', socket => server.accept(new PlayerSocket(socket)));
}
