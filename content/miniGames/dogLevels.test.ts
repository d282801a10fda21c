import { expect, test } from 'vitest';
import { series } from '../write';
import { dogLevels } from './dogLevels';
import { isSolid, Piece, pieceKinds } from './dogPieces';

const Columns = 15;
const Rows = 26;
const Dog = pieceKinds[Piece.DOG];

type Cell = readonly [column: number, row: number];
type Level = (typeof dogLevels)[number];

const key = ([column, row]: Cell) => `${column},${row}`;

const area = (column: number, row: number, width: number, height: number): Cell[] =>
  series(0, width - 1, x => series(0, height - 1, y => [column + x, row + y] as const)).flat();

const cellsOf = ({ id, widthIndex, heightIndex }: Level['unitInfos'][number]) =>
  area(widthIndex, heightIndex, pieceKinds[id].width, pieceKinds[id].height);

/** Cells that can be reached through the air. */
function around(start: readonly Cell[], isFree: (cell: Cell) => boolean): ReadonlySet<string> {
  const reached = new Set<string>();
  const next = [...start];
  for (let cell = next.pop(); cell; cell = next.pop()) {
    const [column, row] = cell;
    if (reached.has(key(cell))) continue;
    reached.add(key(cell));
    const beside: Cell[] = [
      [column - 1, row],
      [column + 1, row],
      [column, row - 1],
      [column, row + 1],
    ];
    next.push(...beside.filter(isFree));
  }
  return reached;
}

function faultsOf({ unitInfos }: Level): string[] {
  const pieces = unitInfos.flatMap(info => cellsOf(info).map(cell => [key(cell), info.id] as const));
  const taken = new Map(pieces);
  const isInside = ([column, row]: Cell) => column >= 0 && column < Columns && row >= 0 && row < Rows;
  const isFree = (cell: Cell) => isInside(cell) && !taken.has(key(cell));
  const isGround = (cell: Cell) => isSolid(pieceKinds[taken.get(key(cell)) ?? Piece.HIVE]);
  const hives = unitInfos.filter(({ id }) => id === Piece.HIVE).flatMap(cellsOf);
  const air = around(hives, isFree);

  const faults = taken.size < pieces.length ? ['pieces overlap'] : [];
  if (!unitInfos.flatMap(cellsOf).every(isInside)) faults.push('a piece lies outside');
  for (const dog of unitInfos.filter(({ id }) => id === Piece.DOG)) {
    const { widthIndex: column, heightIndex: row } = dog;
    const under = area(column - 1, row - 1, Dog.width + 2, 1);
    const roof = area(column - 1, row, Dog.width + 2, Dog.height + 1);
    const own = new Set(cellsOf(dog).map(key));
    if (!under.every(isGround)) faults.push(`no footing around the dog at ${column}, ${row}`);
    if (!roof.every(cell => own.has(key(cell)) || isFree(cell))) faults.push(`no room above ${column}, ${row}`);
    if (!air.has(key([column, row + Dog.height]))) faults.push(`no bee finds ${column}, ${row}`);
  }
  return faults;
}

test('a roof can be drawn over every dog, and without one the bees would find it', () => {
  expect(
    dogLevels.map(level => [level.level, faultsOf(level)]).filter(([, faults]) => (faults as string[]).length),
  ).toEqual([]);
});
