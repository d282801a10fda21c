import type { Server } from '#core/net/Server';
import { timestampMs } from '#core/time/serverTime';
import type { Vec2 } from '#engine';
import { EWindowType, LeagueHegemonyStageStatusType as Status } from '#enums';
import {
  type LeagueHegemonyStageBuildNotice,
  type LeagueHegemonyStageBuildRefresh,
  type LeagueHegemonyStageInfo,
  type LeagueHegemonyStagePlayerNotice,
  type LeagueHegemonyStagePointDetail,
  LeagueHegemonyStageService,
  type LeagueStageMove,
  type LeagueStageRankEntry,
  type LeagueStageReportEntry,
  type LeagueStageSettleRow,
} from '#protocol/leagueHegemonyStage';
import { WindowKit } from '#ui/kit/WindowKit';
import { Battlefield } from './match/Battlefield';
import type { BuildAttackResult, KillRecord } from './match/LeagueEvents';
import { LeagueRequests } from './match/LeagueRequests';
import { isOwnSide, isSelf } from './match/ownSide';
import type { SelfBattleLeagueData } from './match/SelfBattleLeagueData';
import { isMainBuilding, type SlgBuildingData } from './match/SlgBuildingData';
import { recordDetailsOf, type SlgRecordDetailData } from './match/SlgRecordDetailData';

/** So many victories in a row are announced as a streak. */
const SHORTEST_STREAK = 3;

const STATUS_STRIP = [
  Status.WATCH,
  Status.GARRISONING,
  Status.MOVING,
  Status.REBIRTH_ING,
  Status.ATTRACT_COMING,
  Status.BATTLE,
];

/** The match that is being fought. It outlasts a lost line, since the map stays open and asks for it again. */
export class League extends LeagueRequests {
  battlefield: Battlefield | undefined;
  /** The leagues that are knocked out. */
  failLeaguse: readonly number[] = [];
  /** The live scores. */
  listData: readonly LeagueStageRankEntry[] = [];
  leagueRecordList: readonly LeagueStageReportEntry[] = [];
  battleDetailList: readonly SlgRecordDetailData[] = [];
  /** The end of the player's attack on a building, on the server's clock; 0 while there is none. */
  battleBuildingTime = 0;
  /** A fast move was accepted, and its cool-down runs. */
  hadAddSpeed = false;
  isAutoFight = false;

  /** The building that was tapped last, the path to it from the own cell on (empty without one), and its seconds. */
  currentClickBuild: SlgBuildingData | undefined;
  currentAstarNode: readonly Vec2[] = [];
  moveCostTime = 0;
  /** Where the last march that was told goes. */
  targetPointData: SlgBuildingData | undefined;
  /** The map opens as it was left. */
  lastZoomScale = 1.2;

  private _matchId: number | undefined;
  private _result: readonly LeagueStageSettleRow[] = [];
  private _popMessageBuilding: LeagueHegemonyStageBuildNotice[] = [];
  private _popMessagekillContinueData: KillRecord[] = [];
  private _isStreakOnShow = false;

  override onServerConnect(server: Server): void {
    this._leagueService = new LeagueHegemonyStageService(server)
      .on('LeagueHegemonyStageInfo', info => this.onLeagueHegemonyStageInfo(info))
      .on('LeagueHegemonyStageTimeNotice', times => {
        this.battlefield?.updateTime(times);
        this.evtModelTimeUpdate.trigger();
      })
      .on('LeagueHegemonyStageMove', ({ moveMsg }) => moveMsg && this.battlefield?.updateFastMoving(moveMsg))
      .on('LeagueHegemonyStageFastMoving', ({ moveMsg }) => moveMsg && this.onFastMoving(moveMsg))
      .on('LeagueHegemonyStagePlayerNotice', notice => this.onLeagueHegemonyStagePlayerNotice(notice))
      .on('LeagueHegemonyStagePointDetail', detail => this.onLeagueHegemonyStagePointDetail(detail))
      .on('LeagueHegemonyStageBuildRefresh', refresh => this.onLeagueHegemonyStageBuildRefresh(refresh))
      .on('LeagueHegemonyStageBuildNotice', notice => this.onLeagueHegemonyStageBuildNotice(notice))
      .on('LeagueHegemonyStageAttackBuild', ({ battleEndTime }) => {
        this.battleBuildingTime = battleEndTime;
      })
      .on('LeagueHegemonyStageAttackBuildResult', result => this.onLeagueHegemonyStageAttackBuildResult(result))
      .on('LeagueHegemonyStageAttackOther', challenge => this.evtPopMessageKillTrigger.trigger(challenge))
      .on('LeagueHegemonyStageAttackOtherResult', kill => this.onLeagueHegemonyStageAttackOtherResult(kill))
      .on('LeagueHegemonyStageBattleReport', ({ infos }) => {
        this.leagueRecordList = infos;
        this.evtOnResponseRecordList.trigger();
      })
      .on('LeagueHegemonyStageReportDetail', ({ player, reports }) => {
        this.battleDetailList = recordDetailsOf(player, reports);
        this.evtOnResponseBattleDetailList.trigger();
      })
      .on('LeagueHegemonyStageSettle', ({ infos }) => {
        this._result = infos;
        WindowKit.instance.OpenWindow(EWindowType.SLG_RESULT);
      });
  }

  get selfBattleLeagueData(): SelfBattleLeagueData | undefined {
    return this.battlefield?.selfBattleLeagueData;
  }

  /** The own side has lost its main building, and only watches. */
  get isKnockedOut(): boolean {
    return this.failLeaguse.some(isOwnSide);
  }

  /** Whole seconds until the present mode ends. */
  get countdown(): number {
    const end = this.battlefield?.safeTime || this.battlefield?.endTime || 0;
    return Math.max(Math.ceil((end - timestampMs()) / 1000), 0);
  }

  get popMessageBuildingData(): readonly LeagueHegemonyStageBuildNotice[] {
    return this._popMessageBuilding;
  }

  /** Takes the oldest capture out of its queue. */
  getPopMessageBuildingData(): LeagueHegemonyStageBuildNotice | undefined {
    return this._popMessageBuilding.shift();
  }

  /** For the pop, when a streak has had its time. Once there is none, the next one comes with the event again. */
  getPopMessagekillContinueData(): KillRecord | undefined {
    const next = this._popMessagekillContinueData.shift();
    this._isStreakOnShow = next !== undefined;
    return next;
  }

  /** The rows of the settlement; each title is the key of a text. */
  getResult(): readonly LeagueStageSettleRow[] {
    return this._result;
  }

  getBattleStatu(): readonly Status[] {
    return STATUS_STRIP;
  }

  private onLeagueHegemonyStageInfo(info: LeagueHegemonyStageInfo): void {
    if (info.matchId !== this._matchId) this.forgetMatch();
    this._matchId = info.matchId;
    this.forgetPassingThings();
    this.battlefield = new Battlefield(this, info);
    this.failLeaguse = info.failLeagues;
    this.listData = info.rankMsg;
    this.takeBuildings(info);
    this.evtLeagueInfoUpdte.trigger();
  }

  private forgetMatch(): void {
    this.forgetBuildings();
    this.leagueRecordList = [];
    this.battleDetailList = [];
    this._result = [];
    this.isAutoFight = false;
    this.currentClickBuild = undefined;
    this.currentAstarNode = [];
    this.moveCostTime = 0;
    this.targetPointData = undefined;
  }

  /** What would have ended while the player was away, or the line was down. */
  private forgetPassingThings(): void {
    this.battleBuildingTime = 0;
    this.hadAddSpeed = false;
    this._popMessageBuilding = [];
    this._popMessagekillContinueData = [];
    this._isStreakOnShow = false;
  }

  private onFastMoving(move: LeagueStageMove): void {
    if (!this.battlefield) return;
    if (isSelf(move.simplePlayer?.playerId)) {
      this.hadAddSpeed = move.fastMove;
      if (move.fastMove) this.evetnAddSpeedAfter.trigger();
    }
    this.battlefield.updateFastMoving(move);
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
    this.changeBuilding(detail.pointId, { hp: detail.hp, leagueId: detail.leagueId });
    this.battlefield?.updateBuildingDeatilData(detail);
  }

  private onLeagueHegemonyStageBuildRefresh(refresh: LeagueHegemonyStageBuildRefresh): void {
    if (!refresh.builds) return;
    this.changeBuilding(refresh.builds.pointId, refresh.builds);
    this.evtOnResponseBattleDetailList.trigger(refresh);
  }

  private onLeagueHegemonyStageBuildNotice(notice: LeagueHegemonyStageBuildNotice): void {
    const { pointId, leagueId, oldLeagueId } = notice;
    this.changeBuilding(pointId, { leagueId });
    this.failLeaguse = notice.failLeagues;
    const building = this.allBuildingDatas.get(pointId);
    if (building && isMainBuilding(building) && isOwnSide(oldLeagueId)) this.evtSlgOver.trigger();
    if (building && (isOwnSide(leagueId) || isOwnSide(oldLeagueId))) {
      this._popMessageBuilding.push(notice);
      this.evtPopMessageBuilding.trigger();
    }
    this.listData = notice.rankMsg;
    this.evtPopMessageBuilding1.trigger();
  }

  private onLeagueHegemonyStageAttackBuildResult(result: BuildAttackResult): void {
    this.battleBuildingTime = 0;
    this.changeBuilding(result.pointId, { hp: result.hp, leagueId: result.leagueId });
    this.evtonResponseBuildAttackFinished.trigger(result);
  }

  private onLeagueHegemonyStageAttackOtherResult(kill: KillRecord): void {
    this.evtPopMessageKill.trigger(kill);
    if (kill.num < SHORTEST_STREAK) return;
    if (this._isStreakOnShow) {
      this._popMessagekillContinueData.push(kill);
    } else {
      // Without a pop to show it, nobody would ever ask for the next one.
      this._isStreakOnShow = this.evtPopMessageKillContinue.listenerCount > 0;
      this.evtPopMessageKillContinue.trigger(kill);
    }
  }
}
