import type { Vec2 } from '#engine';

/** A head on the board. */
export interface RelationPoint {
  readonly index: number;
  readonly currentPos: Vec2;
  /** Heads that it has something to do with, and where the lines to them end. */
  readonly linePoint: readonly number[];
  readonly targetPos: readonly Vec2[];
  /** Shown from the start, or found since. */
  readonly main: boolean;
  /** Names its picture and its texts. */
  readonly icon: number;
}

export interface RelationLineConfig {
  /** `x` and `y` are the indexes of its two heads. */
  readonly between: Vec2 & { readonly z: number };
  /** The key of its text. */
  readonly str: string;
}

/** What the level files of both puzzles hold. */
export interface RelationGraph<Point extends RelationPoint = RelationPoint> {
  readonly stageId: number;
  readonly pointData: readonly Point[];
  readonly lineConfigDatas: readonly RelationLineConfig[];
}

export interface RelationLevel extends RelationGraph {
  /** Seconds. */
  readonly times: number;
  readonly stepCount: number;
}

export interface FormationPoint extends RelationPoint {
  /** The spell that the level's author had in mind. What is granted stands in the stage's row. */
  readonly buffId: number;
  /** The slot of the line-up on which a right answer shows its spell. */
  readonly buffIdex: number;
  readonly scale: number;
}

export type FormationLevel = RelationGraph<FormationPoint>;

export const levelName = (stageId: number): string => `stage${stageId}`;

export const levelPath = (stageId: number): string => `Data/${levelName(stageId)}`;

/** The levels as the files of a bundle, by their paths. */
export const byLevelPath = (levels: readonly RelationGraph[]): Record<string, RelationGraph> =>
  Object.fromEntries(levels.map(level => [levelPath(level.stageId), level]));
