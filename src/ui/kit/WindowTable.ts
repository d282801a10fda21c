import type { BundleContent } from '#engine';
import { type EGiftOpenControlSystemType, EUILayers, EWindowStyle, type EWindowType } from '#enums';

export interface WindowEntry {
  readonly bundle: string;
  readonly path: string;
  readonly layer: EUILayers;
  readonly style: EWindowStyle;
  /** What the window sells: it stays closed in builds that do not offer that. */
  readonly gift?: EGiftOpenControlSystemType;
}

export interface WindowTable {
  readonly bundle: string;
  readonly load: () => Promise<{ readonly default: BundleContent }>;
  readonly entries: ReadonlyMap<EWindowType, WindowEntry>;
}

type PathOf<Content extends BundleContent> = keyof Content['prefabs'] & string;

/** A window covers the whole screen and lies on the layer of normal windows, unless it says otherwise. */
type Settings<Path> = { readonly path: Path } & Partial<Pick<WindowEntry, 'layer' | 'style' | 'gift'>>;

/**
 * The windows of one feature, and the bundle that holds them, loaded when the first one is needed. The compiler knows
 * the bundle's prefabs, so that no entry names a missing one.
 */
export function windowTable<Content extends BundleContent>(
  bundle: string,
  load: () => Promise<{ readonly default: Content }>,
  windows: { readonly [Type in EWindowType]?: Settings<PathOf<Content>> },
): WindowTable {
  const entries = new Map<EWindowType, WindowEntry>();
  for (const [type, settings] of Object.entries(windows)) {
    entries.set(Number(type), { bundle, layer: EUILayers.UI, style: EWindowStyle.ALL, ...settings });
  }
  return { bundle, load, entries };
}
