import { Cell, Piece } from './dogPieces';

/** A piece with its lower left cell; columns count from the left, rows from below. */
type Placed = readonly [piece: number, column: number, row: number, isFlip?: boolean];

const { DOG, HIVE, STEP, SLAB, BLOCK, POST, FLOOR, SLOPE, ROOF, BELL, SPIKES, FIRE, POND, BUSH, LANTERN } = Piece;

/** The bees come from their hives; a roof drawn over a dog keeps them out, if it finds a footing. */
// biome-ignore format: a landscape reads better in few lines
const landscapes: readonly (readonly Placed[])[] = [
  [[FLOOR, 4, 8], [DOG, 6, 9], [HIVE, 1, 18]],
  [[STEP, 5, 8], [BUSH, 9, 8], [DOG, 6, 9], [HIVE, 1, 18], [HIVE, 12, 18]],
  [[STEP, 5, 8], [SPIKES, 3, 8], [SPIKES, 9, 8], [DOG, 6, 9], [HIVE, 6, 19]],
  [[BLOCK, 6, 6], [STEP, 5, 8], [POST, 2, 6], [POST, 12, 6], [DOG, 6, 9], [HIVE, 2, 17], [HIVE, 11, 17]],
  [[FLOOR, 0, 8], [FLOOR, 8, 8], [DOG, 2, 9], [DOG, 11, 9], [HIVE, 6, 18]],
  [[FLOOR, 4, 8], [FIRE, 9, 9], [ROOF, 5, 14], [DOG, 6, 9], [HIVE, 0, 12], [HIVE, 13, 18]],
  [[STEP, 5, 8], [POND, 1, 8], [POND, 9, 8], [DOG, 6, 9], [HIVE, 1, 17], [HIVE, 12, 17]],
  [[FLOOR, 0, 12], [FLOOR, 8, 7], [LANTERN, 0, 13], [DOG, 3, 13], [DOG, 10, 8], [HIVE, 12, 19]],

  [[SLOPE, 1, 8], [STEP, 4, 9], [SLOPE, 8, 8, true], [DOG, 5, 10], [HIVE, 0, 18], [HIVE, 12, 18]],
  [[STEP, 1, 7], [STEP, 10, 7], [FIRE, 6, 7], [DOG, 2, 8], [DOG, 11, 8], [HIVE, 6, 18]],
  [[STEP, 5, 11], [SPIKES, 6, 7], [BELL, 1, 7], [BELL, 12, 7], [DOG, 6, 12], [HIVE, 1, 19], [HIVE, 12, 19]],
  [[FLOOR, 4, 8], [SPIKES, 4, 9], [ROOF, 0, 15], [ROOF, 11, 15], [DOG, 8, 9], [HIVE, 1, 18], [HIVE, 12, 18]],
  [[STEP, 0, 14], [STEP, 5, 10], [STEP, 10, 6], [DOG, 1, 15], [DOG, 6, 11], [DOG, 11, 7], [HIVE, 12, 19]],
  [[SLAB, 3, 8], [STEP, 5, 8], [SLAB, 9, 8], [FIRE, 3, 9], [FIRE, 9, 9], [DOG, 6, 9], [HIVE, 0, 19], [HIVE, 6, 20], [HIVE, 13, 19]],
];

const Backgrounds = 4;

/** As the game reads a level. */
export const dogLevels = landscapes.map((pieces, i) => ({
  bgIndex: 1 + (i % Backgrounds),
  level: i + 1,
  beeCount: 3 + Math.floor(i / 2),
  time: 8 + Math.floor(i / 3),
  unitInfos: pieces.map(([id, widthIndex, heightIndex, isFlip = false]) => ({
    id,
    widthIndex,
    heightIndex,
    x: Cell * widthIndex,
    y: Cell * heightIndex,
    scale: 1,
    isFlip,
    isBarrier: false,
  })),
}));
