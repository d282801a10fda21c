import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type GuildOwnInfo, GuildService } from '#protocol/guild';

export class Guild extends CompBase {
  guildService!: GuildService;
  /** Missing while the player is in no guild. */
  myGuildInfo: GuildOwnInfo | undefined;
  readonly evtGuildQuit = new Event(this);
  /** Asks the main screen to lead to the guild. */
  readonly evtGoGuild = new Event(this);

  override onServerConnect(server: Server): void {
    this.guildService = new GuildService(server);
  }

  get myGuildNickname(): string {
    return this.myGuildInfo?.name ?? '';
  }

  /** How far the guild has brought a kind of medal. */
  checkGuildMadalActive(_medalType: number): { readonly state: boolean; readonly level: number } {
    return { state: false, level: 0 };
  }
}
