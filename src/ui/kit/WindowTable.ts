import type { AnyPrefab, BundleContent } from '#engine';
import { type EGiftOpenControlSystemType, EUILayers, EWindowStyle, type EWindowType } from '#enums';
import type { UIBaseWindow } from './UIBaseWindow';

/** Brings a window's file, whose default export is its prefab. */
type LoadWindow<Window> = () => Promise<{ readonly default: { make(): Window } & AnyPrefab }>;

type LoadBundle = () => Promise<{ readonly default: BundleContent }>;

export interface WindowEntry<Window extends UIBaseWindow = UIBaseWindow> {
  readonly load: LoadWindow<Window>;
  readonly layer: EUILayers;
  readonly style: EWindowStyle;
  /** What the window sells: it stays closed in builds that do not offer that. */
  readonly gift?: EGiftOpenControlSystemType;
}

type Entries = { readonly [Type in EWindowType]?: WindowEntry };

export interface WindowTable<Windows extends Entries = Entries> {
  readonly bundle: string;
  readonly windows: Windows;
  /** Loads what the game asks this feature for by path: panels, views, files. */
  readonly load: LoadBundle | undefined;
}

const entryOf =
  (style: EWindowStyle) =>
  <Window extends UIBaseWindow>(
    load: LoadWindow<Window>,
    settings?: Partial<Pick<WindowEntry, 'layer' | 'gift'>>,
  ): WindowEntry<Window> => ({ load, style, layer: EUILayers.UI, ...settings });

/** A window that covers the screen and pauses what lies below it. */
export const fullWindow = entryOf(EWindowStyle.ALL);

/** A window below which everything goes on. */
export const popup = entryOf(EWindowStyle.POP);

/** The windows of one feature by type; each one's script is loaded when it is first opened. */
export const windowTable = <Windows extends Entries>(
  bundle: string,
  windows: Windows,
  load?: LoadBundle,
): WindowTable<Windows> => ({ bundle, windows, load });

export const windowTypesOf = (table: WindowTable): EWindowType[] => Object.keys(table.windows).map(Number);
