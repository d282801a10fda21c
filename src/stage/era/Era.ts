import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { ECampType, EOutlineType } from '#enums';
import { EraV2Service } from '#protocol/eraV2';
import type { RoleInfo } from '#roles/records';

export class Era extends CompBase {
  eraV2Service!: EraV2Service;
  readonly evtEraUpdateBuff = new Event(this);
  readonly evtEarCharacterUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.eraV2Service = new EraV2Service(server);
  }

  applyGetEraStageMsg(): void {}

  /** Own and lent ones, with health and anger. */
  getAllCanUseRoles(_camp: ECampType, _outline: EOutlineType, _sort: boolean): RoleInfo[] {
    return [];
  }
}
