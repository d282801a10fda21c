import { ImageSource, Texture } from 'pixi.js';
import type { Picture } from '../assets/Picture';
import type { Pending } from '../Pending';
import type { Platform } from '../platform/Platform';
import type { Node } from '../scene/Node';
import { Changed } from '../scene/Place';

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
  private readonly missing = new Set<string>();

  constructor(
    private readonly platform: Platform,
    private readonly pending: Pending,
  ) {}

  get count(): number {
    return this.held.size;
  }

  /** A node begins to show a picture. It is drawn again once there is something to show. */
  use(picture: Picture, node: Node): void {
    let held = this.held.get(picture);
    if (!held) {
      held = { users: new Set(), unusedSince: 0 };
      this.held.set(picture, held);
      this.load(picture, held);
    }
    held.users.add(node);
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
    if (held?.texture) held.tiles ??= textureOf(picture, 'repeat');
    return held?.tiles;
  }

  /** Loads everything anew, for a screen of another density; until it is there, the old pixels are shown. */
  refresh(): void {
    for (const [picture, held] of this.held) {
      this.platform.releasePicture(picture);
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
      this.platform.releasePicture(picture);
    }
  }

  private async load(picture: Picture, held: Held): Promise<void> {
    try {
      await this.pending.track(`picture ${picture.path}`, this.platform.loadPicture(picture));
    } catch (error) {
      if (!this.missing.has(picture.path)) console.error(`The picture "${picture.path}" cannot be shown:`, error);
      this.missing.add(picture.path);
      return;
    }
    if (this.held.get(picture) !== held || !picture.bitmap) return;
    free(held);
    held.texture = textureOf(picture, 'clamp-to-edge');
    for (const node of held.users) node.touch(Changed.content);
  }
}

function free(held: Held): void {
  held.texture?.destroy(true);
  held.tiles?.destroy(true);
  held.tiles = undefined;
}

const textureOf = (picture: Picture, addressMode: 'clamp-to-edge' | 'repeat') =>
  new Texture({
    source: new ImageSource({
      resource: picture.bitmap as ImageBitmap,
      // Icons are drawn at many sizes.
      // Smaller copies blur the middle of a picture that is stretched from its edges.
      autoGenerateMipmaps: !picture.border,
      addressMode,
    }),
  });
