import type { LeagueStagePlayerCard, LeagueStageReport } from '#protocol/leagueHegemonyStage';

type Card = LeagueStagePlayerCard | null | undefined;

/** One fight of the player who was asked for; that one is on the left. */
export interface SlgRecordDetailData {
  readonly playerInfoL: Card;
  readonly attackL: boolean;
  readonly winL: boolean;
  readonly playerInfoR: Card;
  readonly attackR: boolean;
  readonly winR: boolean;
  readonly endTime: number;
  readonly mapPoint: number;
  readonly recordId: string;
}

/** The newest first. */
export const recordDetailsOf = (player: Card, reports: readonly LeagueStageReport[]): SlgRecordDetailData[] =>
  reports
    .map(report => ({
      playerInfoL: player,
      attackL: report.isAttack,
      winL: report.win,
      playerInfoR: report.player,
      attackR: !report.isAttack,
      winR: !report.win,
      endTime: report.challengeTime,
      mapPoint: report.pointId,
      recordId: report.recordId,
    }))
    .sort((a, b) => b.endTime - a.endTime);
