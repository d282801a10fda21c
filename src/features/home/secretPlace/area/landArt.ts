import { chances } from '#art/chance';
import { type LandName, lands } from '#art/maps/lands';
import { paletteOf } from '#art/maps/palette';
import { darker, haze, lighter, line, moved, type Point, times } from '#art/maps/pen';
import type { ThingName } from '#art/maps/things';
import { oval, wash } from '#art/shapes';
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
  const patches = times(9, index => {
    const [x, y] = places[Math.floor(next() * places.length)].at;
    const patch = oval(x + 170 * (next() - 0.5), y + 150 * (next() - 0.5), 150, 80);
    return haze(`patch${index % 2}`, patch, index % 2 ? leaves : lighter(ground, 0.6), index % 2 ? 0.3 : 0.45);
  });
  const stones = places
    .map(({ at: [x, y], ways: mask }) =>
      times(4, index => {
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
    line(ways, darker(ground, 0.1), 66) +
    line(ways, mix(ground, road, 0.6), 58) +
    line(ways, road, 48) +
    wash(stones, lighter(road, 0.5), 0.8);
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
      if (count >= 2) grow(low, x + CELL.width / 2, y + CELL.height * 0.62, 0.72);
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
