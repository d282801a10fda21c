import type { Pending } from '../Pending';
import type { Clip, Platform, SoundNotes } from '../platform/Platform';
import type { Prefab } from '../prefab/Prefab';
import type { SkeletonData } from '../skeleton/SkeletonData';
import { type MapData, readTiledMap } from '../visuals/tiled/readTiledMap';
import type { TiledFile } from '../visuals/tiled/TiledFile';
import { type BundleContent, Bundles } from './Bundles';
import { type Drawing, Picture } from './Picture';
import { barePath } from './ShippedFiles';

export interface AssetKinds {
  prefab: Prefab;
  picture: Picture;
  sound: Clip;
  skeleton: SkeletonData;
  /** A tiled map, as map editors export it. */
  map: MapData;
  text: string;
  bytes: Uint8Array;
  json: unknown;
}
export type AssetKind = keyof AssetKinds;

interface Loaded {
  readonly key: string;
  references: number;
}

const BLANK: Drawing = {
  width: 64,
  height: 64,
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64"/>',
};

/**
 * Everything that the game loads by path. Files that came with the build win; for a picture, sound or skeleton without
 * one, `draw`, `compose` and `puppet` make a stand-in. What is missing is logged with its name and fails its own load
 * alone.
 */
export class Assets {
  draw: (path: string) => Drawing = () => BLANK;
  compose: (path: string) => SoundNotes | undefined = () => undefined;
  puppet: (path: string) => SkeletonData | undefined | Promise<SkeletonData> = () => undefined;
  /** Replaces a picture by its version in the player's language. */
  localize: (picture: Picture) => Picture = picture => picture;
  /** Pictures that most screens are built from: their pixels are made ahead and kept. */
  common: readonly string[] = [];
  /** Begins to load a picture's pixels before it is shown, and returns whether they are ready. Set by the renderer. */
  makeReady: (picture: Picture) => boolean = () => true;
  readonly bundles: Bundles;

  private readonly pictures = new Map<string, Picture>();
  /** Pictures of puppets' parts, by their SVG documents. */
  private readonly parts = new Map<string, Picture>();
  private readonly loads = new Map<string, Promise<unknown>>();
  private readonly loaded = new Map<unknown, Loaded>();
  private readonly reported = new Set<string>();

  constructor(
    private readonly platform: Platform,
    private readonly pending: Pending,
  ) {
    this.bundles = new Bundles(pending);
  }

  /** The picture of a path, at once: its size is known, its pixels come when it is first shown. */
  picture(path: string, draw = this.draw): Picture {
    const bare = barePath(path);
    const known = this.pictures.get(bare);
    if (known) return known;
    const file = this.platform.files.pictures[bare];
    if (!file) return this.drawing(bare, draw(bare));
    const picture = new Picture(bare, file.width, file.height, { url: file.url }, file.border);
    this.pictures.set(bare, picture);
    return picture;
  }

  /** A drawing as a picture of the given path; it is kept under that path. */
  drawing(path: string, drawing: Drawing): Picture {
    const known = this.pictures.get(path);
    if (known) return known;
    const { width, height, svg, later, border, phoneWidth } = drawing;
    const source = later ? { svg, later: () => this.platform.inTurn(later) } : { svg };
    const picture = new Picture(path, width, height, source, border, phoneWidth);
    this.pictures.set(path, picture);
    return picture;
  }

  /** A drawing that a puppet's part shows. Many puppets have parts that look alike: one picture serves them all. */
  part(path: string, drawing: Drawing): Picture {
    const { svg, width, height, later } = drawing;
    const known = later ? undefined : this.parts.get(svg);
    if (known?.width === width && known.height === height) return known;
    const picture = this.drawing(path, drawing);
    if (!later) this.parts.set(svg, picture);
    return picture;
  }

  /**
   * Loads the bundle, then those that it needs, then the asset. Gives nothing if the bundle or the asset is missing.
   * Pictures, sounds and skeletons may be asked for without a bundle: "".
   */
  async load<K extends AssetKind>(kind: K, bundle: string, path: string): Promise<AssetKinds[K] | undefined> {
    return (await this.open(bundle)) ? this.take(kind, bundle, path) : undefined;
  }

  /** Loads many assets of one bundle side by side. Their order is kept, with undefined for a missing one. */
  async loadAll<K extends AssetKind>(
    kind: K,
    bundle: string,
    paths: readonly string[],
    onProgress?: (done: number, total: number) => void,
  ): Promise<(AssetKinds[K] | undefined)[]> {
    if (!(await this.open(bundle))) return paths.map(() => undefined);
    let done = 0;
    return Promise.all(
      paths.map(async path => {
        const asset = await this.take(kind, bundle, path);
        done++;
        onProgress?.(done, paths.length);
        return asset;
      }),
    );
  }

  /** Whether a bundle has a text, bytes, JSON or map of that path. Unlike `load`, logs no error if not. */
  async has(bundle: string, path: string): Promise<boolean> {
    return (await this.open(bundle)) && (this.urlOf(bundle, path) ?? this.made(bundle, path)) !== undefined;
  }

  /** One more user of a loaded asset. */
  retain(asset: AssetKinds[AssetKind]): void {
    const loaded = this.loaded.get(asset);
    if (loaded) loaded.references++;
  }

  /** One user less. When the last one has gone, the asset is forgotten, and the next load makes it anew. */
  release(asset: AssetKinds[AssetKind]): void {
    const loaded = this.loaded.get(asset);
    if (!loaded || --loaded.references > 0) return;
    this.loaded.delete(asset);
    this.loads.delete(loaded.key);
    if (asset instanceof Picture) this.pictures.delete(asset.path);
  }

  /** How many users have retained an asset; nothing once it was released. */
  references(asset: AssetKinds[AssetKind]): number | undefined {
    return this.loaded.get(asset)?.references;
  }

  private async open(bundle: string): Promise<boolean> {
    if (!bundle) return true;
    const home = await this.bundles.load(bundle);
    for (const name of home?.needs ?? []) await this.bundles.load(name);
    return home !== undefined;
  }

  private take<K extends AssetKind>(kind: K, bundle: string, path: string): Promise<AssetKinds[K] | undefined> {
    // Pictures and sounds are known by their path alone.
    const home = kind === 'picture' || kind === 'sound' ? '' : `${bundle}/`;
    const key = `${kind} ${home}${barePath(path)}`;
    const running = this.loads.get(key) ?? this.fetch(kind, bundle, path, key);
    this.loads.set(key, running);
    return running as Promise<AssetKinds[K] | undefined>;
  }

  private async fetch(kind: AssetKind, bundle: string, path: string, key: string): Promise<unknown> {
    try {
      const asset = await this.pending.track(key, this.find(kind, bundle, path));
      if (asset === undefined) throw new Error('there is no such asset');
      if (!this.loaded.has(asset)) this.loaded.set(asset, { key, references: 0 });
      return asset;
    } catch (error) {
      this.loads.delete(key);
      if (!this.reported.has(key)) console.error(`The ${key} cannot be loaded:`, error);
      this.reported.add(key);
      return undefined;
    }
  }

  private async find(kind: AssetKind, bundle: string, path: string): Promise<unknown> {
    if (kind === 'picture') return this.picture(path);
    if (kind === 'sound') return this.clip(barePath(path));
    if (kind === 'prefab') return this.bundles.get(bundle)?.prefabs?.[path];
    if (kind !== 'map') return this.data(kind, bundle, path);
    // The map may be made by code, which also draws its tiles: that takes long, so it waits for its turn.
    const data = await this.platform.inTurn(() => this.data(kind, bundle, path));
    return data && readTiledMap(data as TiledFile, path.slice(0, Math.max(path.lastIndexOf('/'), 0)));
  }

  private async data(kind: AssetKind, bundle: string, path: string): Promise<unknown> {
    const url = this.urlOf(bundle, path);
    if (!url) {
      const made = this.made(bundle, path);
      if (made !== undefined) return typeof made === 'function' ? made() : made;
      return kind === 'skeleton' ? this.makePuppet(barePath(path)) : undefined;
    }
    const bytes = await this.read(url);
    if (kind === 'bytes') return bytes;
    const text = new TextDecoder().decode(bytes);
    return kind === 'text' ? text : JSON.parse(text);
  }

  private urlOf(bundle: string, path: string): string | undefined {
    const { data } = this.platform.files;
    return data[`${bundle}/${barePath(path)}`] ?? data[barePath(path)];
  }

  private made(bundle: string, path: string): unknown {
    const { files }: BundleContent = this.bundles.get(bundle) ?? {};
    return files?.[path] ?? files?.[barePath(path)];
  }

  private makePuppet(path: string): Promise<SkeletonData | undefined> {
    return this.platform.inTurn(async () => this.bundles.puppet(path) ?? this.puppet(path));
  }

  private async clip(path: string): Promise<Clip | undefined> {
    const url = this.platform.files.sounds[path];
    const source = url ? await this.read(url) : this.compose(path);
    return source && this.platform.audio.prepare(path, source);
  }

  private async read(url: string): Promise<Uint8Array> {
    const { status, body } = await this.platform.http({ url });
    if (status !== 200) throw new Error(`${url} answered with status ${status}`);
    return body;
  }
}
