import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ServerSwitchService } from '#protocol/serverSwitch';

export class ServerFunctionOpen extends CompBase {
  serverSwitchService!: ServerSwitchService;

  override onServerConnect(server: Server): void {
    this.serverSwitchService = new ServerSwitchService(server);
  }
}
