import { Tploader } from '#config/Tploader';
import { BundleDefine } from '#core/assets/BundleDefine';
import type { CompBase } from '#core/CompBase';
import { dal } from '#core/dal';
import { engine } from '#engine';
import type { Feature } from './Feature';
import { memoryBundle } from './memoryBundle';

/**
 * Fills the hub's tables with a few rows, for tests of what reads them: `await loadTables({ item: [{ id: 1 }] })`.
 * `models` are further components of the hub.
 */
export async function loadTables(
  rows: Feature,
  models: Readonly<Record<string, new () => CompBase>> = {},
): Promise<Tploader> {
  dal.compose({ tploader: Tploader, ...models });
  dal.init();
  engine.assets.bundles.register(BundleDefine.ConfigTable, memoryBundle({ test: rows }));
  await dal.tploader.loadTemplates();
  return dal.tploader;
}
