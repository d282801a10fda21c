import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { GuildWishV2Service } from '#protocol/guildWishV2';

export class GuildWishV2 extends CompBase {
  guildWishV2Service!: GuildWishV2Service;

  override onServerConnect(server: Server): void {
    this.guildWishV2Service = new GuildWishV2Service(server);
  }
}
