import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type EquipBossRecordInfo, EquipBossService } from '#protocol/equipBoss';

export class EquipBoss extends CompBase {
  equipBossService!: EquipBossService;
  readonly evtRankUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.equipBossService = new EquipBossService(server);
  }

  GetEquipBossReq(): void {}

  EquipBossRankReq(_stageId: number): void {}

  getRecordById(_stageId: number): { readonly records: readonly EquipBossRecordInfo[] } | undefined {
    return undefined;
  }
}
