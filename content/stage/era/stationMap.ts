import type { TiledFile } from '#engine';
import { buildMap } from '../maps/builder/buildMap';
import type { Plan } from '../maps/builder/Plan';
import { Terrain } from '../maps/builder/Terrain';
import { eraMap } from './journey';
import { marksOf } from './marks';
import { plans } from './plans';

/** Columns left empty: the game reads a tile with both coordinates below this as "no place yet". */
const MARGIN = 10;
/** The one mark that stands over water. */
const BRIDGE = 'K';

const withMargin = (plan: Plan): Plan => ({
  ...plan,
  rows: plan.rows.map(row => ' '.repeat(MARGIN) + row),
  landmarks: plan.landmarks.map(([thing, column, row]) => [thing, column + MARGIN, row]),
});

/** The map of that id, for the client to show and the server to judge by. */
export function stationMap(mapId: number): TiledFile {
  const station = mapId - eraMap(0);
  const plan = withMargin(plans[station - 1]);
  const marks = marksOf(station);
  const terrain = new Terrain(plan);
  const spots = terrain.cells.flatMap(cell => (terrain.at(cell) in marks ? { ...marks[terrain.at(cell)], cell } : []));
  const paved = (sign: string) => (sign === BRIDGE ? '=' : '#');
  const rows = plan.rows.map(row => row.replaceAll(/./g, sign => (sign in marks ? paved(sign) : sign)));
  return buildMap({ ...plan, rows }, spots);
}
