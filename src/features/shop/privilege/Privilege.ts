import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { type GmVipInfo, PrivilegeService } from '#protocol/privilege';

export class Privilege extends CompBase {
  privilegeService!: PrivilegeService;
  gmVipInfo: GmVipInfo | undefined;

  override onServerConnect(server: Server): void {
    this.privilegeService = new PrivilegeService(server);
  }
}
