import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { PrivilegeService } from '#protocol/privilege';

export class Privilege extends CompBase {
  privilegeService!: PrivilegeService;

  override onServerConnect(server: Server): void {
    this.privilegeService = new PrivilegeService(server);
  }
}
