import type { BundleContent } from '#engine';
import { WAR_MAP } from '#features/leagueWar/map/warMapFile';
import { mapOf, miniGameMapOf } from './ids';
import { eraMap, stations } from './stage/era/journey';
import { series } from './write';

const CHAPTERS = 10;
const MINI_GAME_CHAPTERS = 2;

const chapterMaps = series(1, CHAPTERS, chapter => [
  `TileMap/map${mapOf(chapter)}`,
  async () => (await import('./stage/maps')).chapterMap(chapter),
]);

const eraMaps = series(1, stations.length, station => [
  `TileMap/map${eraMap(station)}`,
  async () => (await import('./stage/era/stationMap')).stationMap(eraMap(station)),
]);

const miniGameMaps = series(0, MINI_GAME_CHAPTERS - 1, chapter => [
  `TileMap/map${miniGameMapOf(chapter)}`,
  async () => (await import('./miniGames/maps')).miniGameMap(chapter),
]);

const warMap = [WAR_MAP, async () => (await import('./leagueWar/map/warMap')).warMap()];

/** The world's files in the bundle "ResBundles", by path. Each loads the code that makes it when it is first wanted. */
export default {
  files: Object.fromEntries([...chapterMaps, ...eraMaps, ...miniGameMaps, warMap]),
} satisfies BundleContent;
