import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { EQualityType } from '#enums';
import { PreachAreaService } from '#protocol/preachArea';

export class PreachArea extends CompBase {
  readonly evtGetPreachAreaResponse = new Event(this);

  /** `breach` is 1 once the platform raises all levels. */
  readonly chuanDaoPingData = { breach: 0 };
  preachAreaService!: PreachAreaService;

  override onServerConnect(server: Server): void {
    this.preachAreaService = new PreachAreaService(server);
  }

  getPreachAreaRequest(): void {}

  updatePreachAreaRequest(): void {}

  isPreachRole(_roleId: number): boolean {
    return false;
  }

  /** The highest level that roles who start at this quality can reach. */
  getRoleMaxLevel(quality: EQualityType): number {
    const { role } = this.dal;
    const highest = role.tuJianRoleTplList.filter(row => row.quality() === quality).map(row => row.qualityMax());
    return role.getRoleMaxLevel(role.getQualityMax(Math.max(quality, ...highest)));
  }
}
