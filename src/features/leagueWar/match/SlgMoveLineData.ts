import type { Vec2 } from '#engine';
import type { LeagueStageMove, LeagueStagePlayer } from '#protocol/leagueHegemonyStage';

/** One army's march, from cell to cell. */
export interface SlgMoveLineData {
  readonly playerId: number;
  readonly leagueId: number;
  readonly headFrame: number;
  readonly iconId: number;
  readonly currentPoint: Vec2;
  /** 0,0 for an army that stands. */
  readonly targetPoint: Vec2;
  /** When it would have set out at its present pace. */
  readonly startTime: number;
  /** The arrival, on the server's clock; 0 once it has been. */
  readonly endTime: number;
  readonly fastMove: boolean;
}

export const cellOf = (point: Vec2 | null | undefined): Vec2 => ({ x: point?.x ?? 0, y: point?.y ?? 0 });

/** No building stands in row or column 0. */
export const isUnderWay = ({ targetPoint, endTime }: SlgMoveLineData): boolean =>
  targetPoint.x !== 0 && targetPoint.y !== 0 && endTime > 0;

export const marchOfPlayer = (record: LeagueStagePlayer): SlgMoveLineData => ({
  playerId: record.player?.playerId ?? 0,
  leagueId: record.leagueId,
  headFrame: record.player?.useFrame ?? 0,
  iconId: record.player?.useIcon ?? 0,
  currentPoint: cellOf(record.currentPoint),
  targetPoint: cellOf(record.targetPointId),
  startTime: record.startTime,
  endTime: record.endTime,
  fastMove: record.fastMove,
});

export const marchOfMessage = (move: LeagueStageMove): SlgMoveLineData => ({
  playerId: move.simplePlayer?.playerId ?? 0,
  leagueId: move.leagueId,
  headFrame: move.simplePlayer?.frameId ?? 0,
  iconId: move.simplePlayer?.iconId ?? 0,
  currentPoint: cellOf(move.currentPoint),
  targetPoint: cellOf(move.targetPoint),
  startTime: move.startTime,
  endTime: move.endTime,
  fastMove: move.fastMove,
});
