import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { LeagueHegemonyService } from '#protocol/leagueHegemony';

export class LeagueHegemony extends CompBase {
  leagueHegemonyService!: LeagueHegemonyService;

  override onServerConnect(server: Server): void {
    this.leagueHegemonyService = new LeagueHegemonyService(server);
  }
}
