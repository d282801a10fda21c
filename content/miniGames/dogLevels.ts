import { type DogLevel, gridRecord } from '#features/miniGames/dog/level';
import { Piece } from './dogPieces';

/** A piece with its lower left cell: 13 columns from the left, 23 rows from below. */
type Placed = readonly [piece: number, column: number, row: number, isFlip?: boolean];

const { DOG, HIVE, STEP, SLAB, BLOCK, POST, FLOOR, SLOPE, ROOF, BELL, SPIKES, FIRE, POND, BUSH, LANTERN } = Piece;

/** Each has a winning line in `src/features/miniGames/dog/testing/solutions.ts`. */
// biome-ignore format: a landscape reads better in few lines
const landscapes: readonly (readonly Placed[])[] = [
  [[FLOOR, 3, 7], [BUSH, 8, 8], [DOG, 5, 8], [HIVE, 1, 15]],
  [[FLOOR, 3, 6], [POST, 3, 7], [POST, 8, 7], [DOG, 5, 7], [HIVE, 5, 16]],
  [[STEP, 4, 7], [BLOCK, 5, 5], [DOG, 5, 8], [HIVE, 1, 15], [HIVE, 10, 15]],
  [[BLOCK, 2, 7], [BLOCK, 8, 7], [SPIKES, 4, 5], [SPIKES, 6, 5], [STEP, 4, 4], [DOG, 5, 10], [HIVE, 9, 16]],
  [[FLOOR, 0, 6], [STEP, 7, 6], [SLAB, 11, 6], [BUSH, 5, 7], [DOG, 2, 7], [DOG, 8, 7], [HIVE, 5, 16]],
  [[FLOOR, 3, 6], [FIRE, 8, 7], [ROOF, 4, 12], [LANTERN, 4, 10], [DOG, 5, 7], [HIVE, 0, 10], [HIVE, 10, 16]],
  [[POST, 2, 6], [POST, 9, 6], [POND, 4, 5], [SLAB, 2, 5], [SLAB, 8, 5], [DOG, 5, 10], [HIVE, 1, 16], [HIVE, 10, 3]],
  [[STEP, 1, 10], [BLOCK, 3, 8], [FLOOR, 3, 7], [LANTERN, 1, 8], [DOG, 2, 11], [DOG, 6, 8], [HIVE, 10, 16]],

  [[SLOPE, 1, 6], [STEP, 4, 7], [STEP, 4, 6], [SLOPE, 8, 6, true], [DOG, 5, 8], [HIVE, 0, 15], [HIVE, 10, 15]],
  [[STEP, 0, 6], [STEP, 8, 6], [FIRE, 5, 4], [SLAB, 5, 3], [DOG, 1, 7], [DOG, 9, 7, true], [HIVE, 5, 16]],
  [[STEP, 4, 11], [BELL, 2, 7], [BELL, 8, 7], [LANTERN, 4, 9], [DOG, 5, 12], [HIVE, 1, 3], [HIVE, 10, 3]],
  [[FLOOR, 3, 6], [SPIKES, 3, 7], [ROOF, 0, 13], [ROOF, 8, 13], [DOG, 7, 7], [HIVE, 1, 16], [HIVE, 9, 16]],
  [[STEP, 0, 12], [BLOCK, 2, 10], [STEP, 4, 9], [BLOCK, 6, 7], [STEP, 8, 6], [DOG, 1, 13], [DOG, 5, 10], [DOG, 9, 7], [HIVE, 10, 17]],
  [[SLAB, 2, 6], [STEP, 4, 6], [SLAB, 8, 6], [FIRE, 2, 7], [FIRE, 8, 7], [DOG, 5, 7], [HIVE, 0, 15], [HIVE, 5, 17], [HIVE, 10, 15]],
];

const Backgrounds = 4;

export const dogLevels: readonly DogLevel[] = landscapes.map((pieces, i) => ({
  bgIndex: 1 + (i % Backgrounds),
  level: i + 1,
  beeCount: 4 + Math.floor(i / 2),
  time: 8 + Math.floor(i / 5),
  unitInfos: pieces.map(([id, column, row, isFlip = false]) => ({ ...gridRecord(column, row, id), isFlip })),
}));
