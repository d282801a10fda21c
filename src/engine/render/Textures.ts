import { type GlTextureSystem, Texture } from 'pixi.js';
import type { Picture } from '../assets/Picture';
import type { Pending } from '../Pending';
import type { Platform } from '../platform/Platform';
import type { Node } from '../scene/Node';
import { Changed } from '../scene/Place';
import { PictureSource } from './PictureSource';

/** Seconds that a picture's pixels are kept after it was last shown: closing and opening a window loads nothing anew. */
const KEPT = 20;

interface Held {
  texture?: Texture;
  /** The same pixels, repeated beyond their edges. */
  tiles?: Texture;
  readonly users: Set<Node>;
  unusedSince: number;
}

/** The pixels of the pictures on the screen. They are loaded when first shown and freed when nobody shows them. */
export class Textures {
  private readonly held = new Map<Picture, Held>();
  /** Pixels that are loaded, and on their way to the graphics processor. */
  private readonly arrived = new Map<Held, PictureSource>();
  private readonly missing = new Set<string>();

  constructor(
    private readonly platform: Platform,
    private readonly pending: Pending,
  ) {}

  get count(): number {
    return this.held.size;
  }

  /** The paths of pictures that are kept for nodes which have left the scene. */
  get forgotten(): string[] {
    const isForgotten = ({ users }: Held) => [...users].some(node => !node.stage);
    return [...this.held].filter(([, held]) => isForgotten(held)).map(([{ path }]) => path);
  }

  /** A node begins to show a picture. It is drawn again once there is something to show. */
  use(picture: Picture, node: Node): void {
    this.hold(picture).users.add(node);
  }

  /** Loads a picture before anybody shows it; it is kept as if it had just been shown. */
  keep(picture: Picture): void {
    this.hold(picture).unusedSince = performance.now();
  }

  /** Sends about so many pixels to the graphics processor, small pictures first, and shows those that are whole. */
  upload(system: GlTextureSystem, pixels = Number.POSITIVE_INFINITY): void {
    if (this.arrived.size === 0) return;
    let left = pixels;
    for (const [held, source] of [...this.arrived].sort(([, a], [, b]) => a.missingPixels - b.missingPixels)) {
      const band = Math.min(left, source.missingPixels);
      if (band <= 0) return;
      left -= band;
      source.send(system, band);
      if (source.missingPixels > 0) return;
      this.arrived.delete(held);
      show(held, source);
    }
  }

  release(picture: Picture, node: Node): void {
    const held = this.held.get(picture);
    if (!held) return;
    held.users.delete(node);
    held.unusedSince = performance.now();
  }

  get(picture: Picture): Texture | undefined {
    return this.held.get(picture)?.texture;
  }

  getTiles(picture: Picture): Texture | undefined {
    const held = this.held.get(picture);
    if (held?.texture) held.tiles ??= new Texture({ source: new PictureSource(picture, 'repeat') });
    return held?.tiles;
  }

  /** Loads everything anew, for a screen of another density; until it is there, the old pixels are shown. */
  refresh(): void {
    for (const [picture, held] of this.held) {
      this.releasePixels(picture, held);
      this.load(picture, held);
    }
  }

  /** Frees what nobody has shown for some seconds. */
  sweep(seconds = KEPT): void {
    const limit = performance.now() - seconds * 1000;
    for (const [picture, held] of this.held) {
      if (held.users.size > 0 || held.unusedSince > limit) continue;
      this.held.delete(picture);
      free(held);
      this.releasePixels(picture, held);
    }
  }

  private releasePixels(picture: Picture, held: Held): void {
    this.arrived.get(held)?.destroy();
    this.arrived.delete(held);
    this.platform.releasePicture(picture);
  }

  private hold(picture: Picture): Held {
    let held = this.held.get(picture);
    if (!held) {
      held = { users: new Set(), unusedSince: 0 };
      this.held.set(picture, held);
      this.load(picture, held);
    }
    return held;
  }

  private async load(picture: Picture, held: Held): Promise<void> {
    try {
      await this.pending.track(`picture ${picture.path}`, this.platform.loadPicture(picture));
    } catch (error) {
      if (!this.missing.has(picture.path)) console.error(`The picture "${picture.path}" cannot be shown:`, error);
      this.missing.add(picture.path);
      return;
    }
    if (this.held.get(picture) !== held || !picture.bitmap || this.arrived.has(held)) return;
    this.arrived.set(held, new PictureSource(picture, 'clamp-to-edge'));
  }
}

function show(held: Held, source: PictureSource): void {
  free(held);
  held.texture = new Texture({ source });
  for (const node of held.users) node.touch(Changed.content);
}

function free(held: Held): void {
  held.texture?.destroy(true);
  held.tiles?.destroy(true);
  held.tiles = undefined;
}
