import type { Rows } from '../compiler/Feature';

const Shape = { BOX: 0, CIRCLE: 1, POLYGON: 2, NONE: 3 } as const;
/** What a piece does to a dog that touches it. */
const Harm = { NONE: 0, SOLID: 1, PASSING: 2 } as const;

/** Pixels of a cell of the playing area. */
export const Cell = 50;

export interface PieceKind {
  readonly name: string;
  /** In cells. */
  readonly width: number;
  readonly height: number;
  readonly shape: number;
  readonly harm?: number;
  /** Outline of a polygon, in cells. */
  readonly outline?: readonly (readonly [x: number, y: number])[];
}

/** The game knows them by their places here: pictures have the same numbers. */
export const Piece = {
  DOG: 0,
  HIVE: 1,
  STEP: 2,
  SLAB: 3,
  BLOCK: 4,
  POST: 5,
  FLOOR: 6,
  SLOPE: 7,
  ROOF: 8,
  BELL: 9,
  SPIKES: 10,
  FIRE: 11,
  POND: 12,
  BUSH: 13,
  LANTERN: 14,
} as const;

export const pieceKinds: readonly PieceKind[] = [
  { name: '守山犬', width: 2, height: 2, shape: Shape.CIRCLE },
  { name: '蜂窝', width: 2, height: 2, shape: Shape.NONE },
  { name: '石阶', width: 4, height: 1, shape: Shape.BOX },
  { name: '石板', width: 2, height: 1, shape: Shape.BOX },
  { name: '石墩', width: 2, height: 2, shape: Shape.BOX },
  { name: '木桩', width: 1, height: 3, shape: Shape.BOX },
  { name: '院墙', width: 7, height: 1, shape: Shape.BOX },
  {
    name: '斜坡',
    width: 3,
    height: 2,
    shape: Shape.POLYGON,
    outline: [
      [0, 0],
      [3, 0],
      [3, 2],
    ],
  },
  {
    name: '屋顶',
    width: 4,
    height: 2,
    shape: Shape.POLYGON,
    outline: [
      [0, 0],
      [4, 0],
      [2, 2],
    ],
  },
  { name: '铜钟', width: 2, height: 2, shape: Shape.CIRCLE },
  { name: '钉板', width: 2, height: 1, shape: Shape.BOX, harm: Harm.SOLID },
  { name: '火盆', width: 2, height: 1, shape: Shape.BOX, harm: Harm.PASSING },
  { name: '水塘', width: 4, height: 1, shape: Shape.BOX, harm: Harm.PASSING },
  { name: '草丛', width: 2, height: 1, shape: Shape.NONE },
  { name: '灯笼', width: 1, height: 2, shape: Shape.NONE },
];

export const isSolid = (kind: PieceKind): boolean => kind.shape !== Shape.NONE && !kind.harm;

export const dogPoints: Rows<'dogPoints'> = pieceKinds.map(({ shape, harm, outline = [] }, id) => ({
  id,
  shapeType: shape,
  unitType: harm,
  points: outline.map(([x, y]) => ({ x: Cell * x, y: Cell * y })),
}));
