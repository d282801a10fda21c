import { expect, test } from 'vitest';
import { BuildType } from '#features/leagueWar/map/warMapFile';
import { field, type Site } from './field';

const { sites } = field();
const camps = sites.filter(({ buildType }) => buildType === BuildType.MAIN);
const hall = sites.find(({ buildType }) => buildType === BuildType.HALL)!;

const neighboursOf = (site: Site) => sites.filter(other => field().road(site, other).stops.length === 1);

test('every building can be reached, and none lies where a march would count as none', () => {
  expect(sites.filter(site => site !== hall && field().road(hall, site).path.length === 0)).toEqual([]);
  expect(sites.filter(({ cell }) => cell.x === 0 || cell.y === 0)).toEqual([]);
});

test('five corners have the same gates, and about as far to go', () => {
  const gates = camps.map(camp => neighboursOf(camp).map(({ res }) => res));
  expect(gates.map(kinds => kinds.sort().join())).toEqual(Array(5).fill('farm,farm,tower'));
  const ways = camps.map(camp => field().road(camp, hall));
  expect(ways.map(({ stops }) => stops.map(({ res }) => res).join())).toEqual(
    Array(5).fill('tower,mine,pass,altar,hall'),
  );
  const lengths = ways.map(({ path }) => path.length);
  expect(Math.max(...lengths) - Math.min(...lengths)).toBeLessThanOrEqual(2);
});
