import type { Connection } from '#core/net/Connection';
import { PacketHandlers } from '#core/net/PacketHandlers';
import type { PacketOut } from '#core/net/packets';
import { ErrorCode } from '#enums';
import { LoginService } from '#protocol/login';
import { findPlayer, type Identity, noteChannel, openPlayer } from '../accounts';
import { record } from '../owned/record';
import type { GameServer, ServerSocket } from './GameServer';
import { Refusal } from './Refusal';
import { serverEnd } from './serverEnd';

/** A connection that has not said yet who is there. Its first packet must, or it is closed. */
export class Reception extends PacketHandlers implements Connection {
  private readonly login = new (serverEnd(LoginService))(this);
  private answer = ErrorCode.SOCKET_NOT_CONNECT;

  constructor(
    private readonly server: GameServer,
    private readonly socket: ServerSocket,
  ) {
    super();
    this.login.on('LoginMsg', identity => this.admit(() => this.enter(identity)));
    this.login.on('ReConnectRequest', identity => this.admit(() => this.comeBack(identity)));
    socket.onMessage = frame => {
      this.receive(frame, server.keys.login);
      if (this.answer !== ErrorCode.OK) server.run(() => this.turnAway());
    };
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
    noteChannel(player, identity);
    const { lastLogon } = record(player);
    record(player).lastLogon = this.server.now();
    for (const feature of this.server.features) feature.onLogin?.(player);
    player.join(this.socket);
    const login = player.service(LoginService);
    login.LoginResult({ statusCode: ErrorCode.OK });
    login.BeforeEnterGame({ lastLogon, serverStartup: this.server.startTime, regist: isNew });
    player.pushState();
    login.EnterGame();
  }

  private comeBack(identity: Identity): void {
    const player = findPlayer(this.server, identity);
    player.join(this.socket);
    const login = player.service(LoginService);
    login.ReConnectMsg();
    player.pushState();
    login.ReConnectSuccessMsg();
  }

  private turnAway(): void {
    this.login.LoginResult({ statusCode: this.answer });
    this.server.onceSaved(() => this.server.close(this.socket));
  }
}
