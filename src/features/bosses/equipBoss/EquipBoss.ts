import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { EquipBossService } from '#protocol/equipBoss';

export class EquipBoss extends CompBase {
  equipBossService!: EquipBossService;

  override onServerConnect(server: Server): void {
    this.equipBossService = new EquipBossService(server);
  }

  GetEquipBossReq(): void {}
}
