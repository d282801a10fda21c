import type { BundleContent } from '#engine';
import { mapOf } from './ids';
import { series } from './write';

const CHAPTERS = 10;

const chapterMaps = series(1, CHAPTERS, chapter => [
  `TileMap/map${mapOf(chapter)}`,
  async () => (await import('./stage/maps')).chapterMap(chapter),
]);

/** The world's files in the bundle "ResBundles", by path. Each loads the code that makes it when it is first wanted. */
export default { files: Object.fromEntries(chapterMaps) } satisfies BundleContent;
