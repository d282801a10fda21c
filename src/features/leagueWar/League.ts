import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { timestampMs } from '#core/time/serverTime';
import { inSeconds, SECOND, type Seconds } from '#core/time/units';
import { type EBattleModel, LeagueHegemonyStageStatusType as Status } from '#enums';
import {
  type LeagueHegemonyStageBuildNotice,
  type LeagueHegemonyStageBuildRefresh,
  type LeagueHegemonyStageInfo,
  type LeagueHegemonyStagePlayerNotice,
  type LeagueHegemonyStagePointDetail,
  LeagueHegemonyStageService,
  type LeagueStageMove,
  type LeagueStageRankEntry,
} from '#protocol/leagueHegemonyStage';
import { LeagueAnnouncements } from './announcements/LeagueAnnouncements';
import { NextMove } from './controls/NextMove';
import { Battlefield } from './match/Battlefield';
import { LeagueBuildings } from './match/LeagueBuildings';
import { isOwnSide } from './match/ownSide';
import type { SelfBattleLeagueData } from './match/SelfBattleLeagueData';
import { isMainBuilding, type SlgBuildingData } from './match/SlgBuildingData';
import type { SlgMoveLineData } from './match/SlgMoveLineData';
import { LeagueReports } from './reports/LeagueReports';

export interface BuildAttackResult {
  readonly pointId: number;
  readonly hp: number;
  readonly leagueId: number;
}

/** Where an enemy march goes, and when it arrives. */
export type Threat = Pick<LeagueStageMove, 'targetPoint' | 'endTime'>;

const STATUS_STRIP = [
  Status.WATCH,
  Status.GARRISONING,
  Status.MOVING,
  Status.REBIRTH_ING,
  Status.ATTRACT_COMING,
  Status.BATTLE,
];

/** The match that is being fought. Kept when the connection is lost, since the map stays open and asks for it again. */
export class League extends CompBase {
  readonly buildings = new LeagueBuildings(this);
  readonly move = new NextMove(this);
  readonly announcements = new LeagueAnnouncements(this);
  readonly reports = new LeagueReports(this);

  /** A stage info has been applied. */
  readonly evtLeagueInfoUpdte = new Event(this);
  readonly evtModelTimeUpdate = new Event(this);
  /** A mode is about to begin. */
  readonly evtModelStateCountDownEvent = new Event1<{ model: EBattleModel; countTime: number }>(this);
  readonly evtModelStateCountBeginEvent = new Event(this);
  readonly evtModelStateSafeEndEvent = new Event(this);
  /** After any capture: scores and knocked-out leagues are new. */
  readonly evtPopMessageBuilding1 = new Event(this);
  /** The own side has lost its main building. */
  readonly evtSlgOver = new Event(this);

  // Armies
  readonly evtOnMoveStatu = new Event1<SlgMoveLineData>(this);
  readonly evtOnMoveSelfStatu = new Event1<SlgMoveLineData>(this);
  /** An enemy marches on a building of the own side. */
  readonly evtAttackSoon = new Event1<Threat>(this);
  readonly evtSlgSelfDataChange = new Event1<LeagueHegemonyStagePlayerNotice>(this);
  /** With every notice in which the own army watches or stands at a building. */
  readonly evtOnRebornFinished = new Event(this);
  readonly evtOnDieFinished = new Event(this);
  readonly evtonResponseBuildAttackFinished = new Event1<BuildAttackResult>(this);

  /** Asks the map for the own army. */
  readonly evtOnClickMapPosEvent = new Event(this);
  /** Asks the map for the target of this march. */
  readonly evtOnClickMapPosForceEvent = new Event1<Threat | undefined>(this);

  leagueService!: LeagueHegemonyStageService;
  battlefield: Battlefield | undefined;
  /** The leagues that are knocked out. */
  failLeaguse: readonly number[] = [];
  /** The live scores. */
  listData: readonly LeagueStageRankEntry[] = [];
  /** The end of the player's attack on a building, on the server's clock; 0 while there is none. */
  battleBuildingTime = 0;
  isAutoFight = false;

  /** Where the last march that was told goes. */
  targetPointData: SlgBuildingData | undefined;
  /** The map opens as it was left. */
  lastZoomScale = 1.2;

  private _matchId: number | undefined;
  private _hasLeftMap = false;

  override onInit(): void {
    this.dal.reconnectSuccessEvent.attach(this.repeatLeaving, this);
  }

  override onServerConnect(server: Server): void {
    this.leagueService = new LeagueHegemonyStageService(server)
      .on('LeagueHegemonyStageInfo', info => this.onLeagueHegemonyStageInfo(info))
      .on('LeagueHegemonyStageTimeNotice', times => {
        this.battlefield?.updateTime(times);
        this.evtModelTimeUpdate.trigger();
      })
      .on('LeagueHegemonyStageMove', ({ moveMsg }) => moveMsg && this.battlefield?.updateFastMoving(moveMsg))
      .on('LeagueHegemonyStagePlayerNotice', notice => this.onLeagueHegemonyStagePlayerNotice(notice))
      .on('LeagueHegemonyStagePointDetail', detail => this.onLeagueHegemonyStagePointDetail(detail))
      .on('LeagueHegemonyStageBuildRefresh', refresh => this.onLeagueHegemonyStageBuildRefresh(refresh))
      .on('LeagueHegemonyStageBuildNotice', notice => this.onLeagueHegemonyStageBuildNotice(notice))
      .on('LeagueHegemonyStageAttackBuild', ({ battleEndTime }) => {
        this.battleBuildingTime = battleEndTime;
      })
      .on('LeagueHegemonyStageAttackBuildResult', result => this.onLeagueHegemonyStageAttackBuildResult(result));
  }

  get selfBattleLeagueData(): SelfBattleLeagueData | undefined {
    return this.battlefield?.selfBattleLeagueData;
  }

  /** The own side has lost its main building, and only watches. */
  get isKnockedOut(): boolean {
    return this.failLeaguse.some(isOwnSide);
  }

  /** Until the present mode ends. The second that is running counts. */
  get countdown(): Seconds {
    const end = this.battlefield?.safeTime || this.battlefield?.endTime || 0;
    return inSeconds(Math.max(end - timestampMs(), 0) + SECOND - 1);
  }

  getBattleStatu(): readonly Status[] {
    return STATUS_STRIP;
  }

  /** Enters the match: from now on the server tells all that happens. */
  onApplyLeagueHegemonyStageInfoRequest(): void {
    this._hasLeftMap = false;
    this.leagueService.LeagueHegemonyStageInfoRequest();
  }

  /** Leaves the map. The army stays, and the server falls silent. */
  onApplyLeagueHegemonyStageDataSyncRequest(): void {
    this._hasLeftMap = true;
    this.leagueService.LeagueHegemonyStageLeaveRequest();
  }

  onApplyLeagueHegemonyFormationFinishRequest(): void {
    this.leagueService.LeagueHegemonyFormationFinishRequest();
  }

  onApplyLeagueHegemonyStageAttackBuildRequest(): void {
    this.leagueService.LeagueHegemonyStageAttackBuildRequest();
  }

  onApplyLeagueHegemonyStageAttackOtherRequest(playerId: number): void {
    this.leagueService.LeagueHegemonyStageAttackOtherRequest({ playerId });
  }

  onApplyLeagueHegemonyStageAutoAttackBuildRequest(autoAttack: boolean): void {
    this.leagueService.LeagueHegemonyStageAutoAttackBuildRequest({ autoAttack });
  }

  onApplyLeagueHegemonyStageBuyLifeRequest(): void {
    this.leagueService.LeagueHegemonyStageBuyLifeRequest();
  }

  /** Leaves the map again after a reconnect: if it was closed while disconnected, it is still open for the server. */
  private repeatLeaving(): void {
    if (this._hasLeftMap) this.leagueService.LeagueHegemonyStageLeaveRequest();
  }

  private onLeagueHegemonyStageInfo(info: LeagueHegemonyStageInfo): void {
    if (info.matchId !== this._matchId) this.forgetMatch();
    this._matchId = info.matchId;
    this.forgetPassingThings();
    this.battlefield = new Battlefield(this, info);
    this.failLeaguse = info.failLeagues;
    this.listData = info.rankMsg;
    this.buildings.take(info);
    this.evtLeagueInfoUpdte.trigger();
  }

  private forgetMatch(): void {
    this.buildings.forget();
    this.move.forget();
    this.reports.forget();
    this.isAutoFight = false;
    this.targetPointData = undefined;
  }

  /** Clears what may have ended while the player was away or disconnected. */
  private forgetPassingThings(): void {
    this.battleBuildingTime = 0;
    this.move.hadAddSpeed = false;
    this.announcements.forget();
  }

  private onLeagueHegemonyStagePlayerNotice(notice: LeagueHegemonyStagePlayerNotice): void {
    const { battlefield } = this;
    const own = notice.players;
    if (!battlefield || !own) return;
    this.isAutoFight = own.autoAttack;
    battlefield.updatePlayer(own);
    battlefield.energy = own.energy;
    battlefield.rebirthCount = own.rebirthCount;
    if (own.status === Status.GARRISONING) this.targetPointData = undefined;
    if (own.status === Status.WATCH || own.status === Status.GARRISONING) {
      battlefield.hasFormation = own.status === Status.GARRISONING;
      this.evtOnRebornFinished.trigger();
    }
    if (own.status === Status.REBIRTH_ING) this.evtOnDieFinished.trigger();
    this.evtSlgSelfDataChange.trigger(notice);
  }

  private onLeagueHegemonyStagePointDetail(detail: LeagueHegemonyStagePointDetail): void {
    this.buildings.change(detail.pointId, { hp: detail.hp, leagueId: detail.leagueId });
    this.battlefield?.updateBuildingDeatilData(detail);
  }

  private onLeagueHegemonyStageBuildRefresh(refresh: LeagueHegemonyStageBuildRefresh): void {
    if (!refresh.builds) return;
    this.buildings.change(refresh.builds.pointId, refresh.builds);
    this.reports.evtOnResponseBattleDetailList.trigger(refresh);
  }

  private onLeagueHegemonyStageBuildNotice(notice: LeagueHegemonyStageBuildNotice): void {
    const { pointId, leagueId, oldLeagueId } = notice;
    this.buildings.change(pointId, { leagueId });
    this.failLeaguse = notice.failLeagues;
    const building = this.buildings.allBuildingDatas.get(pointId);
    if (building && isMainBuilding(building) && isOwnSide(oldLeagueId)) this.evtSlgOver.trigger();
    if (building && (isOwnSide(leagueId) || isOwnSide(oldLeagueId))) this.announcements.addCapture(notice);
    this.listData = notice.rankMsg;
    this.evtPopMessageBuilding1.trigger();
    this.battlefield?.warnOfMarches();
  }

  private onLeagueHegemonyStageAttackBuildResult(result: BuildAttackResult): void {
    this.battleBuildingTime = 0;
    this.buildings.change(result.pointId, { hp: result.hp, leagueId: result.leagueId });
    this.evtonResponseBuildAttackFinished.trigger(result);
  }
}
