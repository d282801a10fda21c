import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { ECampType } from '#enums';
import { GuildWishV2Service } from '#protocol/guildWishV2';
import type { ReadonlyAttrMap } from '#roles/records';

export class GuildWishV2 extends CompBase {
  guildWishV2Service!: GuildWishV2Service;

  override onServerConnect(server: Server): void {
    this.guildWishV2Service = new GuildWishV2Service(server);
  }

  /** What the blessings give the roles of a camp. After each change: `dal.role.updateAllRoleData()`. */
  getGuildWishAttriButeByCamp(_camp: ECampType): ReadonlyAttrMap {
    return new Map();
  }
}
