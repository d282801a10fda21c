import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { ECampType, EOutlineType } from '#enums';
import { ReturnRuinsService } from '#protocol/returnRuins';
import type { RoleInfo } from '#roles/records';

export class ReturnRuins extends CompBase {
  returnRuinsService!: ReturnRuinsService;

  override onServerConnect(server: Server): void {
    this.returnRuinsService = new ReturnRuinsService(server);
  }

  /** Who can still fight, with health and anger. */
  getSurvieRoleInfo(_camp: ECampType, _outline: EOutlineType, _sort: boolean): RoleInfo[] {
    return [];
  }
}
