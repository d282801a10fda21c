import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { ECampType, EOutlineType } from '#enums';
import { XuanYuanService } from '#protocol/xuanYuan';
import type { RoleInfo } from '#roles/records';

export class XuanYuanTai extends CompBase {
  xuanYuanService!: XuanYuanService;
  readonly eventManager = { evtWindowResetUpdate: new Event(this) };

  override onServerConnect(server: Server): void {
    this.xuanYuanService = new XuanYuanService(server);
  }

  /** Who can still fight, with health and anger. */
  getSurviveRoleToRoleInfo(_camp: ECampType, _outline: EOutlineType, _sort: boolean): RoleInfo[] {
    return [];
  }
}
