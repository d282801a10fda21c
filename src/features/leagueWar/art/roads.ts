import { chances } from '#art/chance';
import { darker, line, moved, type Point, xy } from '#art/maps/pen';
import { each, oval, tenth, wash } from '#art/shapes';
import { mix } from '#art/svg';
import { WAR_CELL, type WarTile } from '../map/warMapFile';
import { valley } from './land';
import type { Draw } from './tiles';

// A stretch of road from one cell to the next. All verges are laid first, so that the tracks join without a seam.

const { road } = valley;

const ROW = (WAR_CELL.height + WAR_CELL.side) / 2;

/** From the middle of a cell to that of its neighbour: half of the way. */
const halfWays = {
  east: [WAR_CELL.width / 2, 0],
  southEast: [WAR_CELL.width / 4, ROW / 2],
  southWest: [-WAR_CELL.width / 4, ROW / 2],
} satisfies Record<string, Point>;

const bendOf = (variant: number) => (variant - 1.5) * 9;

const stretch = ([x, y]: Point, variant: number): string =>
  `M${xy([-x, -y])}Q${xy(y === 0 ? [0, bendOf(variant)] : [bendOf(variant) * 1.4, 0])} ${xy([x, y])}`;

const verge =
  (way: Point): Draw =>
  variant =>
    line(stretch(way, variant), mix(road, 0x8a8a4a, 0.45), 54);

const track =
  (way: Point): Draw =>
  variant => {
    const next = chances(variant * 3571 + way[0] * 77_777);
    const pebble = (index: number) => {
      const share = (index - 2) / 3;
      const place: Point = [way[0] * share + (next() - 0.5) * 22, way[1] * share + (next() - 0.5) * 20];
      return moved(place, wash(oval(0, 0, tenth(4 + next() * 7), tenth(2.5 + next() * 3)), darker(road, 0.16), 0.7));
    };
    return line(stretch(way, variant), road, 46) + each(5, pebble);
  };

export const roadTiles: Readonly<Record<WarTile<'roads'>, Draw>> = {
  eastVerge: verge(halfWays.east),
  southEastVerge: verge(halfWays.southEast),
  southWestVerge: verge(halfWays.southWest),
  eastTrack: track(halfWays.east),
  southEastTrack: track(halfWays.southEast),
  southWestTrack: track(halfWays.southWest),
};
