import { engine } from '#engine';
import { configBundle } from './configBundle';

export const ids = (rows: readonly { id(): number }[]): number[] => rows.map(row => row.id());

/** Registers the bundle of all configuration files. The address of each pack is its name. */
export function registerPacks(packs: Readonly<Record<string, Uint8Array>>): void {
  const addresses = Object.fromEntries(Object.keys(packs).map(name => [name, name]));
  engine.assets.bundles.register('ConfigTable', configBundle(addresses));
}
