import { chances } from '#art/chance';
import { type LandName, lands } from '#art/maps/lands';
import { type Palette, paletteOf } from '#art/maps/palette';
import { darker, haze, lighter, line, moved, type Point } from '#art/maps/pen';
import type { ThingName } from '#art/maps/things';
import { each, oval, wash } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import type { Drawing } from '#engine';
import type { MapPoint } from '../map/views';

// The land that a map's points lie on: they stand on a grid, and the ground follows their ways.

const CELL = { width: 170, height: 160 } as const;
/** Half as wide as the land round a way. Ways that are two cells apart still share it. */
const REACH = 176;
const CLIFF = 190;
const MARGIN = REACH + 8;

/** What the plan's digits add up from: a point, and ways to the right and down. */
const Way = { POINT: 1, RIGHT: 2, DOWN: 4 } as const;

const names: readonly LandName[] = ['foothill', 'sunkenLibrary', 'heavenGate'];
export const landOf = (mapId: number): LandName => names[(mapId - 1) % names.length];

/** A row of digits for each row of points, so that the picture of a plan is drawn once. */
export function planOf(points: readonly MapPoint[]): string {
  const rows: number[][] = [];
  for (const { id, pos, connectPoint } of points) {
    const [column, row] = [Math.round(pos.x / CELL.width), Math.round(-pos.y / CELL.height)];
    const leadsTo = (x: number, y: number) =>
      points.some(
        other =>
          other.pos.x - pos.x === x &&
          pos.y - other.pos.y === y &&
          (connectPoint.includes(other.id) || other.connectPoint.includes(id)),
      );
    rows[row] ??= [];
    rows[row][column] = Way.POINT + (leadsTo(CELL.width, 0) ? Way.RIGHT : 0) + (leadsTo(0, CELL.height) ? Way.DOWN : 0);
  }
  return Array.from(rows, row => Array.from(row ?? [], digit => digit ?? 0).join('')).join('-');
}

const readPlan = (plan: string): number[][] => plan.split('-').map(row => [...row].map(Number));
const pointAt = (column: number, row: number): Point => [column * CELL.width, row * CELL.height];

interface Place {
  readonly at: Point;
  readonly ways: number;
}

const placesOf = (plan: string): Place[] =>
  readPlan(plan).flatMap((digits, row) =>
    digits.flatMap((ways, column) => (ways ? [{ at: pointAt(column, row), ways }] : [])),
  );

/** All ways as one path; a point without any is a dot. */
const waysOf = (places: readonly Place[]): string =>
  places
    .map(
      ({ at: [x, y], ways }) =>
        `M${x} ${y}h${ways & Way.RIGHT ? CELL.width : 0.1}M${x} ${y}v${ways & Way.DOWN ? CELL.height : 0.1}`,
    )
    .join('');

/** How far down the land reaches at a place across. */
const edgeAt = (places: readonly Place[], across: number): number =>
  Math.max(
    ...places.map(({ at: [x, y], ways }) => {
      const end = ways & Way.RIGHT ? x + CELL.width : x;
      const beside = Math.max(x - across, 0, across - end);
      return beside >= REACH - 16 ? -Infinity : y + Math.sqrt(REACH ** 2 - beside ** 2);
    }),
  );

/** Between two rows of points, as far as there is land on both banks. */
interface Brook {
  readonly row: number;
  readonly from: number;
  readonly to: number;
}

/** A brook runs through the middle of a garden. Other lands have none. */
function brookOf(mapId: number, plan: string): Brook | undefined {
  if (landOf(mapId) !== 'foothill') return undefined;
  const rows = readPlan(plan);
  const row = Math.floor(rows.length / 2) - 1;
  const isLand = (column: number) => Boolean(rows[row]?.[column] && rows[row + 1]?.[column]);
  const first = (rows[row] ?? []).findIndex((_, column) => isLand(column));
  if (first < 0) return undefined;
  let last = first;
  while (isLand(last + 1)) last++;
  return { row, from: first * CELL.width - 112, to: last * CELL.width + 112 };
}

/** Water between its banks, with planks where a way crosses it. */
function brook({ row, from, to }: Brook, places: readonly Place[], { ground, wood }: Palette) {
  const y = (row + 0.5) * CELL.height;
  const bends = Math.round((to - from) / 56);
  const course = `M${from} ${y}${each(bends, index => `q28 ${index % 2 ? 13 : -13} 56 0`)}`;
  const crossings = places.filter(({ at, ways }) => at[1] === row * CELL.height && ways & Way.DOWN);
  const planks = crossings.map(({ at: [x] }) => each(5, index => `M${x - 31} ${y - 24 + 12 * index}h62`)).join('');
  /** Where it comes up, and where it rests. */
  const pools = (rim: number) => oval(from, y, 34 + rim, 20 + rim) + oval(to, y, 44 + rim, 26 + rim);
  return {
    water:
      wash(pools(5), darker(ground, 0.35)) +
      line(course, darker(ground, 0.35), 42) +
      line(course, 0x5fb4c4, 33) +
      wash(pools(0), 0x5fb4c4) +
      wash(pools(-9), 0x9cdce0) +
      line(course, 0x9cdce0, 18) +
      path(course, 'fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="16 34" stroke-linecap="round"'),
    bridges: line(planks, darker(wood, 0.4), 12) + line(planks, lighter(wood, 0.25), 8),
  };
}

/** Grass and flowers beside the ways, never on them. */
function meadow(places: readonly Place[], next: () => number, ground: number): string {
  const aside = (room: number) => (next() < 0.5 ? -1 : 1) * (46 + room * next());
  const spots = (count: number, draw: (x: number, y: number) => string) =>
    places
      .map(({ at: [x, y] }) => each(count, () => draw(Math.round(x + aside(74)), Math.round(y + aside(62)))))
      .join('');
  const grass = spots(7, (x, y) => `M${x} ${y}l-6-9M${x} ${y}v-13M${x} ${y}l6-9`);
  return (
    line(grass, darker(ground, 0.3), 2.6) +
    wash(
      spots(2, (x, y) => oval(x, y, 3.4)),
      0xfffbe8,
      0.95,
    ) +
    wash(
      spots(1, (x, y) => oval(x, y, 3.6) + oval(x + 9, y + 5, 3)),
      0xf4a8b8,
      0.95,
    )
  );
}

/** Rock that hangs below the land. */
function cliffs(places: readonly Place[], from: number, to: number, rock: number, mist: number): string {
  const chance = chances(places.length);
  const folds = Array.from({ length: Math.ceil((to - from) / 34) }, (_, index) => from + 17 + index * 34).flatMap(x => {
    const y = edgeAt(places, x) - 20;
    if (!Number.isFinite(y)) return [];
    const [half, deep] = [22 + 8 * chance(), 78 + 92 * chance()];
    return [{ x, y, half, deep }];
  });
  const outline = folds.map(
    ({ x, y, half, deep }) =>
      `M${Math.round(x - half)} ${Math.round(y)}l${Math.round(half * 0.3)} ${Math.round(deep * 0.66)}L${Math.round(x)} ${Math.round(y + deep)}l${Math.round(half * 0.6)}${-Math.round(deep * 0.4)}L${Math.round(x + half)} ${Math.round(y)}z`,
  );
  const shadow = folds.map(
    ({ x, y, half, deep }) =>
      `M${Math.round(x + half * 0.2)} ${Math.round(y)}L${Math.round(x)} ${Math.round(y + deep)}L${Math.round(x + half)} ${Math.round(y)}z`,
  );
  const stone = linear('rock', [lighter(rock, 0.1), rock, mix(rock, mist, 0.5)]);
  return (
    `<defs>${stone}</defs>` +
    path(outline.join(''), `fill="url(#rock)" stroke="${css(darker(rock, 0.5))}" stroke-width="1.6"`) +
    wash(shadow.join(''), darker(rock, 0.5), 0.3)
  );
}

/** Where the land's picture has the first point, and how large it is. */
export function landBox(plan: string) {
  const rows = readPlan(plan);
  const columns = Math.max(...rows.map(({ length }) => length));
  return {
    left: MARGIN,
    top: MARGIN,
    width: (columns - 1) * CELL.width + 2 * MARGIN,
    height: (rows.length - 1) * CELL.height + 2 * MARGIN + CLIFF,
  };
}

export function land(mapId: number, plan: string): Drawing {
  const palette = paletteOf(landOf(mapId));
  const { ground, road, rock, leaves, light } = palette;
  const { left, top, width, height } = landBox(plan);
  const places = placesOf(plan);
  const ways = waysOf(places);
  const turf = darker(ground, 0.3);
  const next = chances(mapId * 31);
  const stream = brookOf(mapId, plan);
  const { water, bridges } = stream ? brook(stream, places, palette) : { water: '', bridges: '' };
  const patches = each(9, index => {
    const [x, y] = places[Math.floor(next() * places.length)].at;
    const patch = oval(x + 170 * (next() - 0.5), y + 150 * (next() - 0.5), 150, 80);
    return haze(`patch${index % 2}`, patch, index % 2 ? leaves : lighter(ground, 0.6), index % 2 ? 0.3 : 0.45);
  });
  const stones = places
    .map(({ at: [x, y], ways: mask }) =>
      each(4, index => {
        const far = 44 + index * 26;
        const side = (index % 2 ? 9 : -9) + 4 * next();
        return (
          (mask & Way.RIGHT ? oval(x + far, y + side, 7 + 4 * next(), 4) : '') +
          (mask & Way.DOWN ? oval(x + side, y + far, 8 + 3 * next(), 4.4) : '')
        );
      }),
    )
    .join('');
  const body =
    cliffs(places, -MARGIN, width - MARGIN, rock, light.mist) +
    moved([0, 13], line(ways, darker(turf, 0.45), 2 * REACH)) +
    moved([0, 8], line(ways, turf, 2 * REACH)) +
    line(ways, lighter(ground, 0.34), 2 * REACH - 2) +
    line(ways, lighter(ground, 0.12), 2 * REACH - 12) +
    line(ways, ground, 2 * REACH - 54) +
    patches +
    meadow(places, next, ground) +
    water +
    line(ways, darker(ground, 0.1), 66) +
    line(ways, mix(ground, road, 0.6), 58) +
    line(ways, road, 48) +
    wash(stones, lighter(road, 0.5), 0.8) +
    bridges;
  return document(width, height, moved([left, top], body));
}

export interface Standing {
  readonly thing: ThingName;
  readonly variant: number;
  readonly x: number;
  readonly y: number;
  readonly scale: number;
}

// biome-ignore format: a land a line
const growth: Record<string, { readonly tall: readonly ThingName[]; readonly low: readonly ThingName[] }> = {
  foothill: { tall: ['pine', 'blossom', 'tree'], low: ['cabbages', 'flowers', 'shrub', 'cabbages', 'rock'] },
  sunkenLibrary: { tall: ['willow', 'shelf', 'crag'], low: ['lotus', 'reeds', 'shrub', 'books', 'crystal'] },
  heavenGate: { tall: ['blossom', 'pine', 'lantern'], low: ['flowers', 'crystal', 'shrub', 'stele', 'rock'] },
};

/** What grows beside the ways, from the back to the front: tall things where they hide no point. */
export function growthOf(mapId: number, plan: string): Standing[] {
  const { tall, low } = growth[landOf(mapId)];
  const rows = readPlan(plan);
  const next = chances(mapId * 17 + plan.length);
  const isPoint = (row: number, column: number) => Boolean(rows[row]?.[column]);
  const brookRow = brookOf(mapId, plan)?.row;
  const all: Standing[] = [];
  const grow = (things: readonly ThingName[], x: number, y: number, scale: number) =>
    all.push({
      thing: things[Math.floor(next() * things.length)],
      variant: Math.floor(next() * 3),
      x: Math.round(x + 14 * (next() - 0.5)),
      y: Math.round(y + 10 * (next() - 0.5)),
      scale,
    });
  const columns = Math.max(...rows.map(({ length }) => length));
  for (let row = 0; row < rows.length; row++) {
    for (let column = -1; column < columns; column++) {
      const [x, y] = pointAt(column, row);
      const corners = [
        isPoint(row, column),
        isPoint(row, column + 1),
        isPoint(row + 1, column),
        isPoint(row + 1, column + 1),
      ];
      const count = corners.filter(Boolean).length;
      // Between four points, or beside two of them, there is room for something low.
      if (count >= 2 && row !== brookRow) grow(low, x + CELL.width / 2, y + CELL.height * 0.62, 0.72);
      if (column >= 0 && !isPoint(row, column) && (isPoint(row, column - 1) || isPoint(row, column + 1)))
        grow(tall, x, y + 40, 0.72);
    }
  }
  for (let column = 0; column < columns; column++)
    if (isPoint(0, column)) grow(tall, pointAt(column, 0)[0] + 62, -74, 0.6);
  return all.sort((a, b) => a.y - b.y);
}

/** The morning air that a land floats in. */
export const airOf = (mapId: number) => lands[landOf(mapId)].mood;
