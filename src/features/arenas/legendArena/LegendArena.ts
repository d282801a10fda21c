import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { ECampType, EFormationType, EOutlineType } from '#enums';
import { type GetLegendArenaResponse, LegendArenaService } from '#protocol/legendArena';
import type { RoleInfo } from '#roles/records';

export class LegendArena extends CompBase {
  legendArenaService!: LegendArenaService;
  readonly evtGetRefresh = new Event(this);
  legendArenaInfo: GetLegendArenaResponse | undefined;

  override onServerConnect(server: Server): void {
    this.legendArenaService = new LegendArenaService(server);
  }

  /** One for each team of the grade. */
  GetFormationByType(_grade: number, _isAttack: boolean): readonly EFormationType[] {
    return [];
  }

  /** The own roles that may fight in the grade. */
  getRoleInfoList(_camp: ECampType, _outline: EOutlineType, _sort: boolean, _grade: number): RoleInfo[] {
    return [];
  }
}
