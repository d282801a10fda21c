import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { RoleService } from '#protocol/role';

export class Role extends CompBase {
  roleService!: RoleService;

  override onServerConnect(server: Server): void {
    this.roleService = new RoleService(server);
  }
}
