import type { Prefab } from '#engine';
import { EUILayers, EWindowStyle, type EWindowType } from '#enums';

/** A feature's prefabs by path, loaded when the first of them is needed. */
export type BundleLoader<Prefabs> = () => Promise<{ default: Prefabs }>;

export interface WindowEntry {
  readonly bundle: string;
  readonly path: string;
  readonly layer: EUILayers;
  readonly style: EWindowStyle;
  /** Asked before opening; a text says why the window stays closed. */
  readonly check?: () => string | undefined;
}

export interface WindowTable {
  readonly bundle: string;
  readonly load: BundleLoader<Readonly<Record<string, Prefab>>>;
  readonly entries: ReadonlyMap<EWindowType, WindowEntry>;
}

type Settings<Path> = { readonly path: Path; readonly layer?: EUILayers; readonly check?: WindowEntry['check'] } & {
  /** A window covers the whole screen unless it says otherwise. */
  readonly style?: EWindowStyle;
};

/** The windows of one feature. The compiler knows the bundle's prefabs, so that no entry names a missing one. */
export function windowTable<Prefabs extends Readonly<Record<string, Prefab<never>>>>(
  bundle: string,
  load: BundleLoader<Prefabs>,
  windows: { readonly [T in EWindowType]?: Settings<keyof Prefabs & string> },
): WindowTable {
  const entries = new Map<EWindowType, WindowEntry>();
  for (const [type, settings] of Object.entries(windows)) {
    entries.set(Number(type), { bundle, layer: EUILayers.UI, style: EWindowStyle.ALL, ...settings });
  }
  return { bundle, load: load as unknown as WindowTable['load'], entries };
}
