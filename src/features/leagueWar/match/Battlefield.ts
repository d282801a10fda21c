import { Locale } from '#core/text/Locale';
import { timestampMs } from '#core/time/serverTime';
import { inMilliseconds } from '#core/time/units';
import { EBattleModel, LeagueHegemonyStageStatusType as Status } from '#enums';
import type {
  LeagueHegemonyStageInfo,
  LeagueHegemonyStagePointDetail,
  LeagueStageBattle,
  LeagueStageLeague,
  LeagueStageMove,
  LeagueStagePlayer,
} from '#protocol/leagueHegemonyStage';
import { Alert } from '#ui/kit/alert/Alert';
import { isSelf } from '#ui/people/isSelf';
import type { League, Threat } from '../League';
import { isOwnSide } from './ownSide';
import { SelfBattleLeagueData } from './SelfBattleLeagueData';
import { isUnderWay, marchOfMessage, marchOfPlayer, type SlgMoveLineData } from './SlgMoveLineData';

type Times = Pick<LeagueHegemonyStageInfo, 'gameStartTime' | 'safeEndTime' | 'gameEndTime'>;

/** The running match, from one stage info to the next. */
export class Battlefield {
  /** Milliseconds until the start, as last told; 0 once it runs. */
  startGameTime = 0;
  /** The end of the safe time, on the server's clock; 0 once it has passed. */
  safeTime = 0;
  endTime = 0;
  energy: number;
  rebirthCount: number;
  hasFormation: boolean;
  selfBattleLeagueData: SelfBattleLeagueData | undefined;
  readonly players = new Map<number, LeagueStagePlayer>();
  /** The marches under way, by player. */
  readonly moveStateLineList = new Map<number, SlgMoveLineData>();
  /** The last detail of each building that was looked at. */
  readonly buildIngMapsData = new Map<number, LeagueHegemonyStagePointDetail>();
  // The queues of the building whose detail came last.
  attackLink: readonly LeagueStagePlayer[] = [];
  defendLink: readonly LeagueStagePlayer[] = [];
  battleLink: readonly LeagueStageBattle[] = [];
  moveLink: readonly LeagueStageMove[] = [];

  constructor(
    private readonly league: League,
    info: LeagueHegemonyStageInfo,
  ) {
    this.updateTime(info);
    this.energy = info.energy;
    this.rebirthCount = info.rebirthCount;
    this.hasFormation = info.formation;
    for (const record of info.players) this.updatePlayer(record);
  }

  get currentModel(): EBattleModel {
    return this.safeTime > 0 ? EBattleModel.SAFE : EBattleModel.FIGHT;
  }

  get leagues(): ReadonlyMap<number, LeagueStageLeague> {
    return new Map(this.league.buildings.leaguesArr.map(league => [league.leagueId, league]));
  }

  updateTime({ gameStartTime, safeEndTime, gameEndTime }: Times): void {
    this.startGameTime = inMilliseconds(gameStartTime);
    this.safeTime = safeEndTime;
    this.endTime = gameEndTime;
  }

  updatePlayer(record: LeagueStagePlayer): void {
    const march = marchOfPlayer(record);
    this.keepMarch(march);
    this.players.set(march.playerId, record);
    if (isSelf(march.playerId)) this.selfBattleLeagueData = new SelfBattleLeagueData(record);
  }

  /** A march has begun, got faster or ended. */
  updateFastMoving(move: LeagueStageMove): void {
    const { league, selfBattleLeagueData: own } = this;
    const march = marchOfMessage(move);
    const isMarching = isUnderWay(march);
    if (isSelf(march.playerId) && march.fastMove && isMarching) Alert.show(Locale('slg.addSpeed.success'));
    league.targetPointData = league.buildings.buildingAt(march.targetPoint);
    this.keepMarch(march);
    if (own && isSelf(march.playerId)) {
      own.selfArmyData = isMarching ? Status.MOVING : Status.GARRISONING;
      own.selfMovePathData = march;
      league.evtOnMoveSelfStatu.trigger(march);
    } else if (this.isThreat(march)) this.warnOf(move);
    league.evtOnMoveStatu.trigger(march);
  }

  /** Of the enemies that are under way to the own side, the one that arrives next. */
  get nextThreat(): SlgMoveLineData | undefined {
    const now = timestampMs();
    return [...this.moveStateLineList.values()]
      .filter(march => march.endTime > now && this.isThreat(march))
      .sort((a, b) => a.endTime - b.endTime)
      .at(0);
  }

  /** Nobody tells again of who has set out before: for a map that has just opened or changed, and after each arrival. */
  warnOfMarches(): void {
    const { nextThreat } = this;
    if (nextThreat) this.warnOf(nextThreat);
  }

  updateBuildingDeatilData(detail: LeagueHegemonyStagePointDetail): void {
    this.attackLink = detail.attackLink;
    this.defendLink = detail.defensiveLink;
    this.battleLink = detail.battleLink;
    this.moveLink = detail.moveLink;
    this.buildIngMapsData.set(detail.pointId, detail);
    this.league.buildings.evtWatchBuildResult.trigger(detail.pointId);
  }

  private isThreat(march: SlgMoveLineData): boolean {
    const target = this.league.buildings.buildingAt(march.targetPoint);
    return isUnderWay(march) && !isOwnSide(march.leagueId) && target?.isMyCamp === true;
  }

  private warnOf(threat: Threat): void {
    const own = this.selfBattleLeagueData;
    if (!own) return;
    own.isAttackingSoon = true;
    this.league.evtAttackSoon.trigger(threat);
  }

  private keepMarch(march: SlgMoveLineData): void {
    if (isUnderWay(march)) this.moveStateLineList.set(march.playerId, march);
    else this.moveStateLineList.delete(march.playerId);
  }
}
