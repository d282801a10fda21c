import type { Connection, PacketHandler } from '#core/net/Connection';
import { PacketHandlers } from '#core/net/PacketHandlers';
import type { PacketOut } from '#core/net/packets';
import { remembered } from '#core/util/remembered';
import { ErrorCode } from '#enums';
import { GeneralService } from '#protocol/general';
import { LoginService } from '#protocol/login';
import { isComputerRunId } from '../people/ids';
import type { Realm } from '../realms';
import type { Push, PushOccasion } from './Feature';
import type { GameServer, ServerSocket } from './GameServer';
import { Refusal } from './Refusal';
import { Sent } from './Sent';
import { type ServerEnd, serverEnd } from './serverEnd';

/** The heartbeat, which all clients send every few seconds. It asks for nothing that a new day would change. */
const [HEARTBEAT_ID] = LoginService.rows.send.HeartBeatRequest;

/** A player of a realm, here or away. Features answer from the login until the connection is lost. */
export class Player implements Connection {
  private socket: ServerSocket | undefined;
  private handlers = new PacketHandlers();
  private readonly services = new Map<object, unknown>();
  private pushes: readonly Push[] = [];
  /**
   * Whether the state of a login is being sent. The connection joins only once the login is saved, but the player
   * already counts as here.
   */
  private isArriving = false;
  private sent = new Sent();

  constructor(
    readonly server: GameServer,
    readonly id: number,
    readonly realm: Realm,
  ) {}

  get isComputerRun(): boolean {
    return isComputerRunId(this.id);
  }

  get isHere(): boolean {
    return this.isArriving || this.socket !== undefined;
  }

  /**
   * The server's end of a service: `player.service(MailService).on('ReadMailRequest', …)`. What it sends to a player who
   * is away is lost, since the next login brings the whole state.
   */
  service<Service extends object>(of: Service): ServerEnd<Service> {
    return remembered(this.services, of, () => new (serverEnd(of))(this)) as ServerEnd<Service>;
  }

  /** Each request is kept whole or refused whole. A fault is a refusal too, so that no screen waits for ever. */
  registerHandler(id: number, callback: PacketHandler): void {
    this.handlers.registerHandler(id, content => {
      try {
        if (id !== HEARTBEAT_ID) this.server.calendar.visit(this);
        this.server.run(() => callback(content));
      } catch (fault) {
        const code = fault instanceof Refusal ? fault.code : ErrorCode.UNKNOW_EXCEPTION;
        this.server.run(() => this.service(GeneralService).ErrorCodeMsg({ code, msgId: id }));
        if (!(fault instanceof Refusal)) throw fault;
      }
    });
  }

  send(packet: PacketOut): void {
    if (this.isComputerRun) return;
    this.server.onceSaved(() => {
      // Also while there is no connection: a player who pays in another app comes back to the answer.
      this.sent.note(packet);
      if (this.socket) this.server.send(this.socket, packet);
    });
  }

  /**
   * Connects the player. An older connection is told and closed. After a reconnect, `heard` is the number of packets
   * that the client has received since its login.
   */
  join(socket: ServerSocket, heard = 0): void {
    this.leave(ErrorCode.OTHER_LOGIN);
    this.server.onceSaved(() => {
      this.sent = new Sent(heard);
      this.listenTo(socket);
    });
    if (this.pushes.length > 0) return;
    const pushes = this.server.features.map(feature => feature.serve?.(this));
    this.pushes = pushes.filter(push => push !== undefined);
  }

  private listenTo(socket: ServerSocket): void {
    this.socket = socket;
    this.server.calendar.watch();
    socket.onMessage = frame => this.handlers.receive(frame, this.server.keys.session);
    socket.onClose = () => {
      if (this.socket === socket) this.rest();
    };
  }

  /** Frees what only a player who is here needs: most players who ever came are away. */
  private rest(): void {
    this.socket = undefined;
    this.pushes = [];
    this.services.clear();
    this.handlers = new PacketHandlers();
  }

  /** Tells the client why, and closes the connection. */
  leave(statusCode: ErrorCode): void {
    this.service(LoginService).LoginResult({ statusCode });
    this.server.onceSaved(() => {
      if (this.socket) this.server.close(this.socket);
    });
  }

  /** The messages that show what the player has got, and that were lost with the connection. */
  unseenGains(heard: number): PacketOut[] {
    return this.sent.gainsAfter(heard);
  }

  cutConnection(): void {
    this.socket?.close(1006);
  }

  /** Sends nothing to a player who is away. */
  pushState(occasion: PushOccasion = 'arrival'): void {
    this.server.calendar.players.catchUp(this);
    this.isArriving = occasion === 'arrival';
    try {
      for (const push of this.pushes) push(occasion);
    } finally {
      this.isArriving = false;
    }
  }
}
