import { engine } from '#engine';
import type { NativeFiles } from './NativeFiles';
import type { UpdateManager } from './UpdateManager';

const SEARCH_PATHS = 'HotUpdateSearchPaths';

/** From now on, and at the next start, files of the update are found before those of the app. */
export function extendSearchPaths(files: NativeFiles, manager: UpdateManager): void {
  const paths = [...new Set([...manager.searchPaths, ...files.searchPaths])];
  engine.platform.storage.set(SEARCH_PATHS, JSON.stringify(paths));
  files.searchPaths = paths;
}
