import { engine } from '#engine';
import { WindowKit } from '#ui/kit/WindowKit';
import type { WindowTable } from '#ui/kit/WindowTable';

/** Makes the windows and bundles of some features known to the running game. */
export function addFeatures(tables: readonly WindowTable[]): void {
  for (const { bundle, load } of tables) engine.assets.bundles.register(bundle, load);
  WindowKit.instance.addTables(tables);
}
