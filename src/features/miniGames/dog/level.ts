export const MiniGameDogHeadConfig = { gridWidth: 50, gridHeight: 50, lineLen: 20 } as const;

/** The playing area, on every screen. */
export const AREA = { width: 640, height: 1136 } as const;

/** Pieces 0 and 1; all others are what their rows of "dogPoints" say. */
export const DOG = 0;
export const HIVE = 1;

/** `shapeType` of those rows, and their `unitType`: what a piece does to a dog that touches it. */
export const PieceShape = { BOX: 0, CIRCLE: 1, POLYGON: 2, NONE: 3 } as const;
export const PieceHarm = { SOLID: 1, PASSING: 2 } as const;

/** Width and height in cells, by the pieces' ids. Pictures have exactly these sizes: colliders are taken from them. */
// biome-ignore format: a table
export const pieceCells: readonly (readonly [width: number, height: number])[] = [
  [2, 2], [2, 2], [4, 1], [2, 1], [2, 2], [1, 3], [7, 1], [3, 2], [4, 2], [2, 2], [2, 1], [2, 1], [4, 1], [2, 1], [1, 2],
];

/** A cell of the grid, or a piece that stands on it with its lower left corner. Level files keep the fields' order. */
export interface MiniGameDogHeadGrid {
  readonly id: number;
  /** The column from the left, and the row from below. */
  readonly widthIndex: number;
  readonly heightIndex: number;
  readonly x: number;
  readonly y: number;
  readonly scale: number;
  readonly isFlip: boolean;
  isBarrier: boolean;
}

/** A level's file. */
export interface DogLevel {
  readonly bgIndex: number;
  /** The id of its stage. */
  readonly level: number;
  readonly beeCount: number;
  /** Seconds that the dogs must stay unhurt. */
  readonly time: number;
  /** The later ones are drawn above. */
  readonly unitInfos: readonly MiniGameDogHeadGrid[];
}

export const dogLevelPath = (level: number | string): string => `DogHead/Data/${level}`;

export const gridRecord = (column: number, row: number, id = 0): MiniGameDogHeadGrid => ({
  id,
  widthIndex: column,
  heightIndex: row,
  x: column * MiniGameDogHeadConfig.gridWidth,
  y: row * MiniGameDogHeadConfig.gridHeight,
  scale: 1,
  isFlip: false,
  isBarrier: false,
});
