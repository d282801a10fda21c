import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { EBattleModel } from '#enums';
import type {
  LeagueHegemonyStageAttackOther,
  LeagueHegemonyStageAttackOtherResult,
  LeagueHegemonyStageBuildRefresh,
  LeagueHegemonyStagePlayerNotice,
  LeagueStageMove,
} from '#protocol/leagueHegemonyStage';
import type { SlgMoveLineData } from './SlgMoveLineData';

export type KillRecord = LeagueHegemonyStageAttackOtherResult;
export type ChallengeRecord = LeagueHegemonyStageAttackOther;

export interface BuildAttackResult {
  readonly pointId: number;
  readonly hp: number;
  readonly leagueId: number;
}

/** What the screens of a match hear, from the server and from each other. */
export abstract class LeagueEvents extends CompBase {
  // The match
  /** A stage info has been applied. */
  readonly evtLeagueInfoUpdte = new Event(this);
  readonly evtModelTimeUpdate = new Event(this);
  /** The own side has lost its main building. */
  readonly evtSlgOver = new Event(this);

  // Armies
  readonly evtOnMoveStatu = new Event1<SlgMoveLineData>(this);
  readonly evtOnMoveSelfStatu = new Event1<SlgMoveLineData>(this);
  /** An enemy marches on a building of the own side. */
  readonly evtAttackSoon = new Event1<LeagueStageMove>(this);
  readonly evtSlgSelfDataChange = new Event1<LeagueHegemonyStagePlayerNotice>(this);
  /** With every notice in which the own army watches or stands at a building. */
  readonly evtOnRebornFinished = new Event(this);
  readonly evtOnDieFinished = new Event(this);
  /** The player's fast move was accepted. */
  readonly evetnAddSpeedAfter = new Event(this);

  // Buildings
  /** Every building has a new record: the map has come, or a stage info. */
  readonly evtBuildingsRebuilt = new Event(this);
  /** The building of this id has a new record. */
  readonly evtBuildingChange = new Event1<number>(this);
  /** The detail of the building of this id has been stored. */
  readonly evtWatchBuildResult = new Event1<number>(this);
  readonly evtonResponseBuildAttackFinished = new Event1<BuildAttackResult>(this);

  // Reports
  readonly evtOnResponseRecordList = new Event(this);
  /** With a value, a building was refreshed; without one, a player's fights have come. */
  readonly evtOnResponseBattleDetailList = new Event<[refresh?: LeagueHegemonyStageBuildRefresh]>(this);

  // Announcements
  /** A capture that concerns the own side has been queued. */
  readonly evtPopMessageBuilding = new Event(this);
  /** After any capture: scores and knocked-out leagues are new. */
  readonly evtPopMessageBuilding1 = new Event(this);
  readonly evtPopMessageKill = new Event1<KillRecord>(this);
  readonly evtPopMessageKillTrigger = new Event1<ChallengeRecord>(this);
  readonly evtPopMessageKillContinue = new Event1<KillRecord>(this);

  // From screen to screen
  /** Asks the map for the own army. */
  readonly evtOnClickMapPosEvent = new Event(this);
  /** Asks the map for the target of this march. */
  readonly evtOnClickMapPosForceEvent = new Event1<LeagueStageMove | undefined>(this);
  /** A building was tapped (true), or the move controls have closed (false). */
  readonly evtOnClickMapElements = new Event1<boolean>(this);
  /** A mode is about to begin. */
  readonly evtModelStateCountDownEvent = new Event1<{ model: EBattleModel; countTime: number }>(this);
  readonly evtModelStateCountBeginEvent = new Event(this);
  readonly evtModelStateSafeEndEvent = new Event(this);
}
