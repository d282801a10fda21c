import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { GuildService } from '#protocol/guild';

export class Guild extends CompBase {
  guildService!: GuildService;

  override onServerConnect(server: Server): void {
    this.guildService = new GuildService(server);
  }
}
