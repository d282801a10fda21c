import type { Vec2 } from '#engine';
import type { LeagueHegemonyStageService } from '#protocol/leagueHegemonyStage';
import { LeagueBuildings } from './LeagueBuildings';

/** What the screens of a match ask of the server. None waits for its answer. */
export abstract class LeagueRequests extends LeagueBuildings {
  protected _leagueService!: LeagueHegemonyStageService;

  /** Enters the match: from now on the server tells all that happens. */
  onApplyLeagueHegemonyStageInfoRequest(): void {
    this._leagueService.LeagueHegemonyStageInfoRequest();
  }

  /** Leaves the map. The army stays, and the server falls silent. */
  onApplyLeagueHegemonyStageDataSyncRequest(): void {
    this._leagueService.LeagueHegemonyStageLeaveRequest();
  }

  onApplyLeagueHegemonyFormationFinishRequest(): void {
    this._leagueService.LeagueHegemonyFormationFinishRequest();
  }

  onApplyLeagueHegemonyStageMoveRequest(pointId: number, path: readonly Vec2[]): void {
    this._leagueService.LeagueHegemonyStageMoveRequest({ pointId, path: [...path] });
  }

  onApplyLeagueHegemonyStageFastMovingRequest(): void {
    this._leagueService.LeagueHegemonyStageFastMovingRequest();
  }

  onApplyLeagueHegemonyStageAttackBuildRequest(): void {
    this._leagueService.LeagueHegemonyStageAttackBuildRequest();
  }

  onApplyLeagueHegemonyStageAttackOtherRequest(playerId: number): void {
    this._leagueService.LeagueHegemonyStageAttackOtherRequest({ playerId });
  }

  onApplyLeagueHegemonyStageAutoAttackBuildRequest(autoAttack: boolean): void {
    this._leagueService.LeagueHegemonyStageAutoAttackBuildRequest({ autoAttack });
  }

  onApplyLeagueHegemonyStageBuyLifeRequest(): void {
    this._leagueService.LeagueHegemonyStageBuyLifeRequest();
  }

  onApplyLeagueHegemonyStagePointDetailRequest(pointId: number): void {
    this._leagueService.LeagueHegemonyStagePointDetailRequest({ pointId });
  }

  onApplyLeagueHegemonyStageBattleReportRequest(): void {
    this._leagueService.LeagueHegemonyStageBattleReportRequest();
  }

  onApplyLeagueHegemonyStageReportDetailRequest(playerId: number): void {
    this._leagueService.LeagueHegemonyStageReportDetailRequest({ playerId });
  }
}
