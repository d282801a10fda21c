import type { Connection } from '#core/net/Connection';
import { PacketHandlers } from '#core/net/PacketHandlers';
import type { PacketOut } from '#core/net/packets';
import { ErrorCode } from '#enums';
import { LoginService } from '#protocol/login';
import { findPlayer, type Identity, noteLogin, openPlayer, type Reconnect } from '../accounts';
import { MINUTE } from './days';
import type { GameServer, ServerSocket } from './GameServer';
import { Refusal } from './Refusal';
import { serverEnd } from './serverEnd';

const LONGEST_SILENCE = MINUTE;

/** A connection that has not said yet who is there. Its first packet must within a minute, or it is closed. */
export class Reception extends PacketHandlers implements Connection {
  private readonly login = new (serverEnd(LoginService))(this);
  private answer = ErrorCode.SOCKET_NOT_CONNECT;
  private isClosed = false;

  constructor(
    private readonly server: GameServer,
    private readonly socket: ServerSocket,
  ) {
    super();
    this.login.on('LoginMsg', identity => this.admit(() => this.enter(identity)));
    this.login.on('ReConnectRequest', identity => this.admit(() => this.comeBack(identity)));
    let isSilent = true;
    server.clock.after(LONGEST_SILENCE, () => {
      if (isSilent && !this.isClosed) server.run(() => this.turnAway());
    });
    socket.onMessage = frame => {
      isSilent = false;
      socket.onMessage = undefined;
      server.calendar.onceOnTime(() => this.receiveLogin(frame));
    };
    socket.onClose = () => {
      this.isClosed = true;
    };
  }

  private receiveLogin(frame: Uint8Array): void {
    if (this.isClosed) return;
    this.receive(frame, this.server.keys.login);
    if (this.answer !== ErrorCode.OK) this.server.run(() => this.turnAway());
  }

  send(packet: PacketOut): void {
    this.server.onceSaved(() => this.server.send(this.socket, packet));
  }

  private admit(work: () => void): void {
    try {
      this.server.run(work);
      this.answer = ErrorCode.OK;
    } catch (fault) {
      this.answer = fault instanceof Refusal ? fault.code : ErrorCode.UNKNOW_EXCEPTION;
      if (!(fault instanceof Refusal)) throw fault;
    }
  }

  private enter(identity: Identity): void {
    const { player, isNew } = openPlayer(this.server, identity);
    const lastLogon = noteLogin(player, identity);
    for (const feature of this.server.features) feature.onLogin?.(player);
    player.join(this.socket);
    const login = player.service(LoginService);
    login.LoginResult({ statusCode: ErrorCode.OK });
    login.BeforeEnterGame({ lastLogon, serverStartup: this.server.startTime, regist: isNew });
    player.pushState();
    login.EnterGame();
  }

  private comeBack(identity: Reconnect): void {
    const { heard } = identity;
    const player = findPlayer(this.server, identity);
    const unseen = player.unseenGains(heard);
    player.join(this.socket, heard);
    const login = player.service(LoginService);
    login.ReConnectMsg();
    player.pushState();
    for (const packet of unseen) player.send(packet);
    login.ReConnectSuccessMsg();
  }

  private turnAway(): void {
    this.login.LoginResult({ statusCode: this.answer });
    this.server.onceSaved(() => this.server.close(this.socket));
  }
}
