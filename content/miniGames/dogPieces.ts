import { DOG, HIVE, PieceHarm, PieceShape } from '#features/miniGames/dog/level';
import type { Rows } from '../compiler/Feature';

/** Pictures and sizes go by the same numbers. */
// biome-ignore format: a table
export const Piece = {
  DOG, HIVE, STEP: 2, SLAB: 3, BLOCK: 4, POST: 5, FLOOR: 6, SLOPE: 7, ROOF: 8, BELL: 9,
  SPIKES: 10, FIRE: 11, POND: 12, BUSH: 13, LANTERN: 14,
} as const;

const { BOX, CIRCLE, POLYGON, NONE } = PieceShape;

// biome-ignore format: one piece a line
export const dogPoints: Rows<'dogPoints'> = [
  { id: Piece.DOG, shapeType: CIRCLE },
  { id: Piece.HIVE, shapeType: NONE },
  { id: Piece.STEP, shapeType: BOX },
  { id: Piece.SLAB, shapeType: BOX },
  { id: Piece.BLOCK, shapeType: BOX },
  { id: Piece.POST, shapeType: BOX },
  { id: Piece.FLOOR, shapeType: BOX },
  { id: Piece.SLOPE, shapeType: POLYGON, points: [{ x: 0, y: 0 }, { x: 150, y: 0 }, { x: 150, y: 100 }] },
  { id: Piece.ROOF, shapeType: POLYGON, points: [{ x: 0, y: 0 }, { x: 200, y: 0 }, { x: 100, y: 100 }] },
  { id: Piece.BELL, shapeType: CIRCLE },
  { id: Piece.SPIKES, shapeType: BOX, unitType: PieceHarm.SOLID },
  { id: Piece.FIRE, shapeType: BOX, unitType: PieceHarm.PASSING },
  { id: Piece.POND, shapeType: BOX, unitType: PieceHarm.PASSING },
  { id: Piece.BUSH, shapeType: NONE },
  { id: Piece.LANTERN, shapeType: NONE },
];
