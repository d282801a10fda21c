import { Event, Event1 } from '../Event';
import type { Connection } from './Connection';
import { PacketHandlers } from './PacketHandlers';
import type { PacketKey, PacketOut } from './packets';
import { Requests } from './Requests';
import { type CloseEvent, type OpenSocket, SocketClient, type SocketEventHandler } from './SocketClient';

/** The code with which sockets report a connection that was cut or never opened. */
const LOST = 1006;

/**
 * The connection to the game server. A reconnect replaces only the socket: handlers, and with them the services and
 * their listeners, stay for the whole login. What is sent while no socket is open is dropped, except for requests that
 * are safe to repeat: `Questions` keeps them for the next socket.
 */
export class Server extends PacketHandlers implements Connection, SocketEventHandler {
  readonly evtConnect = new Event(this);
  readonly evtClose = new Event1<CloseEvent>(this);
  /** The server could not be reached; `evtClose` follows. */
  readonly evtError = new Event1<CloseEvent>(this);
  readonly requests = new Requests();
  transcribe: Connection['transcribe'];
  /** Masks what is sent from now on. */
  requestKey: PacketKey;
  /**
   * Number of packets received, over all sockets. A reconnect names it, so that the server can repeat lost messages
   * about rewards.
   */
  heard = 0;
  /** The packet that was sent last, or dropped because no socket was open. */
  lastSent: PacketOut | undefined;
  private readonly responseKey: PacketKey;
  private _wsURL = '';
  private socketClient: SocketClient | undefined;

  constructor(
    private readonly openSocket: OpenSocket,
    keys: { readonly request: PacketKey; readonly response: PacketKey },
  ) {
    super();
    this.requestKey = keys.request;
    this.responseKey = keys.response;
  }

  get wsURL(): string {
    return this._wsURL;
  }

  get connected(): boolean {
    return this.socketClient?.state === 'open';
  }

  /** Returns whether the server was reached. If a socket is open or being opened already, returns its result. */
  connect(address: string): Promise<boolean> {
    if (this.socketClient && this.socketClient.state !== 'closed') return this.socketClient.opened;
    this._wsURL = address;
    try {
      this.socketClient = new SocketClient(this.openSocket(address), this);
      return this.socketClient.opened;
    } catch (error) {
      // A malformed address, or an unencrypted connection from an encrypted page: browsers refuse these at once.
      console.error(`${address} cannot be connected to:`, error);
      const event = { code: LOST, reason: String(error) };
      this.onClientError(event);
      this.onClientClose(event);
      return Promise.resolve(false);
    }
  }

  /** Opens a new socket to the same address, unless one is open or being opened. */
  reconnect(): Promise<boolean> {
    return this.connect(this._wsURL);
  }

  /** No close event follows. */
  disconnect(): void {
    this.socketClient?.close();
    this.socketClient = undefined;
  }

  /**
   * Closes a connection on which the server has stopped answering, and reports it as lost: platforms may take minutes
   * to notice that.
   */
  giveUp(): void {
    this.disconnect();
    this.onClientClose({ code: LOST, reason: 'no answer' });
  }

  send(packet: PacketOut): void {
    if (this.connected && !this.requests.admits(packet)) return;
    if (packet.isRepeatable) this.requests.questions.note(packet, this.connected);
    this.lastSent = packet;
    this.socketClient?.send(packet.bytes(this.requestKey));
  }

  /** Repeats the requests that a lost connection has left unanswered. Called once the reconnect is complete. */
  askAgain(): void {
    for (const packet of this.requests.questions.missed) this.send(packet);
  }

  onClientConnect(): void {
    this.evtConnect.trigger();
  }

  onClientReceive(frame: Uint8Array): void {
    this.heard++;
    this.receive(frame, this.responseKey);
  }

  onClientError(event: CloseEvent): void {
    this.evtError.trigger(event);
  }

  onClientClose(event: CloseEvent): void {
    this.requests.clear();
    this.evtClose.trigger(event);
  }
}
