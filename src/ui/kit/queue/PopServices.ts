import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { PopService } from '#protocol/pop';

/** Turns what the server wants shown into popups. */
export class PopServices extends CompBase {
  popService!: PopService;

  override onServerConnect(server: Server): void {
    this.popService = new PopService(server).on('GodFightSeasonBeginPopMsg', () => this.dal.godFight.announceSeason());
  }
}
