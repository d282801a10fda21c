import type { Vec2 } from '#engine';
import type { LeagueHegemonyStageStatusType } from '#enums';
import type { LeagueStagePlayer } from '#protocol/leagueHegemonyStage';
import { cellOf, marchOfPlayer, type SlgMoveLineData } from './SlgMoveLineData';

/** The player's own army. Every notice makes a new one: read it from the battlefield each time. */
export class SelfBattleLeagueData {
  /** Where it stands, or has set out from. */
  readonly selfMapPoint: Vec2;
  selfMovePathData: SlgMoveLineData;
  selfArmyData: LeagueHegemonyStageStatusType;
  /** An enemy is marching on a building of the own side. */
  isAttackingSoon = false;

  constructor(readonly selfBattleLeagueData: LeagueStagePlayer) {
    this.selfMapPoint = cellOf(selfBattleLeagueData.currentPoint);
    this.selfMovePathData = marchOfPlayer(selfBattleLeagueData);
    this.selfArmyData = selfBattleLeagueData.status;
  }
}
