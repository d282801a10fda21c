import { engine } from '#engine';
import type { NativeFiles } from './NativeFiles';

const SEARCH_PATHS = 'HotUpdateSearchPaths';

/** From now on, and at the next start, files in these folders are found before those of the app. */
export function extendSearchPaths(files: NativeFiles, folders: readonly string[]): void {
  const paths = [...new Set([...folders, ...files.searchPaths])];
  engine.platform.storage.set(SEARCH_PATHS, JSON.stringify(paths));
  files.searchPaths = paths;
}
