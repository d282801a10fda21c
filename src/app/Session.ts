import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { LoginService } from '#protocol/login';

export class Session extends CompBase {
  sessionService!: LoginService;

  override onServerConnect(server: Server): void {
    this.sessionService = new LoginService(server);
  }
}
