import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { GodWareService } from '#protocol/godWare';
import type { GodWareInfo } from '#roles/records';

export class SkyBook extends CompBase {
  readonly evtGodWareUpLevelResponse = new Event(this);
  readonly evtGodWareUpEquipResponse = new Event(this);
  readonly evtGodWareUnEquipResponse = new Event(this);

  godWareService!: GodWareService;

  override onServerConnect(server: Server): void {
    this.godWareService = new GodWareService(server);
  }

  /** The book that an owned role carries. */
  getGodWareInfoByRoleId(_roleId: number): GodWareInfo | undefined {
    return undefined;
  }

  /** Nothing for a book that is not owned. */
  getGodWareInfoById(_godwareId: number): GodWareInfo | undefined {
    return undefined;
  }
}
