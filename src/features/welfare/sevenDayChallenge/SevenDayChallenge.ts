import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ESevenDayType } from '#enums';
import { SevenDayChallengeService } from '#protocol/sevenDayChallenge';

export class SevenDayChallenge extends CompBase {
  sevenDayChallengeService!: SevenDayChallengeService;
  readonly evtSevenChallengeEnd = new Event(this);
  readonly evtChallengeTypeUpdate = new Event(this);
  /** 0 after the end. */
  day = 0;
  changeType = ESevenDayType.NONE;

  override onServerConnect(server: Server): void {
    this.sevenDayChallengeService = new SevenDayChallengeService(server);
  }
}
