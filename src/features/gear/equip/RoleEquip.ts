import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { RoleEquipService } from '#protocol/roleEquip';

export class RoleEquip extends CompBase {
  roleEquipService!: RoleEquipService;

  override onServerConnect(server: Server): void {
    this.roleEquipService = new RoleEquipService(server);
  }
}
