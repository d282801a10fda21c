import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { type IRoleInfo, RoleService } from '#protocol/role';

export class Role extends CompBase {
  roleService!: RoleService;

  override onServerConnect(server: Server): void {
    this.roleService = new RoleService(server);
  }

  /** The owned roles by instance id. */
  getAllRoleInfo(): ReadonlyMap<number, { readonly info: IRoleInfo }> {
    return new Map();
  }

  getRoleQualityName(_quality: number): string {
    return '';
  }
}
