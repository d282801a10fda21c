import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { SevenDayChallengeService } from '#protocol/sevenDayChallenge';

export class SevenDayChallenge extends CompBase {
  sevenDayChallengeService!: SevenDayChallengeService;

  override onServerConnect(server: Server): void {
    this.sevenDayChallengeService = new SevenDayChallengeService(server);
  }
}
