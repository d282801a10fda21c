import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { HEGEMONY_STATUS, HEGEMONY_STATUS2 } from '#enums';
import { LeagueHegemonyService } from '#protocol/leagueHegemony';

export class LeagueHegemony extends CompBase {
  leagueHegemonyService!: LeagueHegemonyService;
  /** The war's information has come, or the guild has registered. */
  readonly eventRegisterSuccess = new Event(this);
  status = HEGEMONY_STATUS.NOT_BEGIN;
  status2 = HEGEMONY_STATUS2.NOT_BEGIN;
  /** When the current phase ends; 0 without a season. */
  enrollRemain = 0;

  override onServerConnect(server: Server): void {
    this.leagueHegemonyService = new LeagueHegemonyService(server);
  }

  checkCurrentIsMonth(): boolean {
    return false;
  }

  onApplyHegemonyInfoReq(): void {}
}
