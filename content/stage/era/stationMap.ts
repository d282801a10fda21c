import type { TiledFile } from '#engine';
import { buildMap } from '../maps/builder/buildMap';
import type { Plan } from '../maps/builder/Plan';
import { Terrain } from '../maps/builder/Terrain';
import { eraMap } from './journey';
import { marksOf } from './marks';
import { MARGIN, plans } from './plans';
import { MEMORY } from './spots';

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
  // The story goes by the order of the objects, and begins with its scene.
  spots.sort((one, other) => Number(other.name === MEMORY) - Number(one.name === MEMORY));
  const rows = plan.rows.map(row => row.replaceAll(/./g, sign => (sign in marks ? paved(sign) : sign)));
  return buildMap({ ...plan, rows }, spots);
}
