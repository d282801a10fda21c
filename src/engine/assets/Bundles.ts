import type { Pending } from '../Pending';
import type { Prefab } from '../prefab/Prefab';
import type { Component, ComponentClass } from '../scene/Component';
import type { SkeletonData } from '../skeleton/SkeletonData';

/** A prefab of any class. */
export type AnyPrefab = Pick<Prefab, 'make' | 'name' | 'root' | 'size' | 'wasMade'> & {
  readonly of: ComponentClass<Component>;
};

/** What a bundle's module gives as its default export. */
export interface BundleContent {
  readonly prefabs?: Readonly<Record<string, AnyPrefab>>;
  /** Texts, bytes, JSON, skeletons and maps made by code, or functions that make them when they are first wanted. */
  readonly files?: Readonly<Record<string, unknown>>;
  /** Skeletons by path, for those without a file. Once the bundle is loaded they are found from any bundle. */
  readonly puppets?: Readonly<Record<string, () => SkeletonData>>;
  /** Bundles whose assets are used by this one's. */
  readonly needs?: readonly string[];
}

export interface Bundle extends BundleContent {
  readonly name: string;
}

type Load = () => Promise<{ readonly default: BundleContent }>;

/** The game's parts by name, each loaded when it is first wanted and kept from then on. */
export class Bundles {
  private readonly loads = new Map<string, Load | undefined>();
  private readonly loaded = new Map<string, Bundle>();

  constructor(private readonly pending: Pending) {}

  /** A bundle without a module holds nothing but pictures, sounds and skeletons. */
  register(name: string, load?: Load): void {
    this.loads.set(name, load);
  }

  isRegistered(name: string): boolean {
    return this.loads.has(name);
  }

  get(name: string): Bundle | undefined {
    return this.loaded.get(name);
  }

  /** The skeleton that a loaded bundle makes for a path. */
  puppet(path: string): SkeletonData | undefined {
    return [...this.loaded.values()].find(({ puppets }) => puppets?.[path])?.puppets?.[path]();
  }

  /** Loads a bundle. If that fails, it logs why and returns undefined, and the next call tries again. */
  async load(name: string): Promise<Bundle | undefined> {
    const loaded = this.loaded.get(name);
    if (loaded) return loaded;
    try {
      if (!this.loads.has(name)) throw new Error('it is not registered');
      const load = this.loads.get(name);
      const content = load ? (await this.pending.track(`bundle ${name}`, load())).default : {};
      // Of two loads at the same time the first one counts.
      if (!this.loaded.has(name)) this.loaded.set(name, { ...content, name });
      return this.loaded.get(name);
    } catch (error) {
      console.error(`The bundle "${name}" cannot be loaded:`, error);
      return undefined;
    }
  }
}
