import type { BundleContent } from '#engine';
import { mapOf } from './ids';
import { eraMap, stations } from './stage/era/journey';
import { series } from './write';

const CHAPTERS = 10;

const chapterMaps = series(1, CHAPTERS, chapter => [
  `TileMap/map${mapOf(chapter)}`,
  async () => (await import('./stage/maps')).chapterMap(chapter),
]);

const eraMaps = series(1, stations.length, station => [
  `TileMap/map${eraMap(station)}`,
  async () => (await import('./stage/era/stationMap')).stationMap(eraMap(station)),
]);

/** The world's files in the bundle "ResBundles", by path. Each loads the code that makes it when it is first wanted. */
export default { files: Object.fromEntries([...chapterMaps, ...eraMaps]) } satisfies BundleContent;
