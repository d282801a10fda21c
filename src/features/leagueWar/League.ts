import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { LeagueHegemonyStageService } from '#protocol/leagueHegemonyStage';

export class League extends CompBase {
  leagueHegemonyStageService!: LeagueHegemonyStageService;

  override onServerConnect(server: Server): void {
    this.leagueHegemonyStageService = new LeagueHegemonyStageService(server);
  }
}
