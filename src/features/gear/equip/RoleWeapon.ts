import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { RoleWeaponService } from '#protocol/roleWeapon';

export class RoleWeapon extends CompBase {
  roleWeaponService!: RoleWeaponService;

  override onServerConnect(server: Server): void {
    this.roleWeaponService = new RoleWeaponService(server);
  }
}
