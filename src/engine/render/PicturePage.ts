import { ExtensionType, type GLTextureUploader, Rectangle, Texture, TextureSource } from 'pixi.js';
import type { Painting } from '../platform/browser/paint/paintAside';
import type { Pixels } from '../platform/browser/pixels';

/** Bytes of a pixel. */
const RGBA = 4;
/** Pixels by which a picture's edge is repeated around it: neighbours must not shine into its smaller copies. */
const RIM = 8;
/** Cells in a row. */
const CELLS = 8;
/**
 * Pixels of a cell's edge, with the rims. Icons are larger and get no cell: lists bring them by the hundred, and laying
 * them into pages would cost frames.
 */
const SIZES = [64, 96];

/** A small picture's place in a page. */
class PagedTexture extends Texture<PicturePage> {
  constructor(
    private readonly page: PicturePage,
    private readonly cell: number,
    { width, height }: Painting,
  ) {
    super({ source: page, frame: new Rectangle(page.left(cell) + RIM, page.top(cell) + RIM, width, height) });
  }

  override destroy(): void {
    super.destroy(false);
    this.page.free.push(this.cell);
  }
}

/** Small pictures side by side, so that many can be drawn in one go. */
export class PicturePage extends TextureSource {
  override readonly uploadMethodId = 'pages';
  readonly free = Array.from({ length: CELLS * CELLS }, (_, cell) => cell);
  /** Pictures that have not been sent to the GPU yet. */
  readonly waiting: { readonly cell: number; readonly painting: Painting }[] = [];

  constructor(readonly size: number) {
    super({ width: size * CELLS, height: size * CELLS, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
  }

  /** Bytes on the GPU, with the smaller copies. */
  get bytes(): number {
    return (this.pixelWidth * this.pixelHeight * RGBA * 4) / 3;
  }

  left(cell: number): number {
    return (cell % CELLS) * this.size;
  }

  top(cell: number): number {
    return Math.floor(cell / CELLS) * this.size;
  }

  add(painting: Painting): Texture<PicturePage> {
    const cell = this.free.pop()!;
    this.waiting.push({ cell, painting });
    return new PagedTexture(this, cell, painting);
  }
}

export class PicturePages {
  private pages: PicturePage[] = [];

  get bytes(): number {
    return this.pages.reduce((sum, page) => sum + page.bytes, 0);
  }

  /** A place for a small picture. Large ones have none, nor have those that the browser itself has drawn. */
  take(pixels: Pixels): Texture<PicturePage> | undefined {
    if (!('bytes' in pixels)) return undefined;
    const size = SIZES.find(one => one >= Math.max(pixels.width, pixels.height) + 2 * RIM);
    if (!size) return undefined;
    let page = this.pages.find(one => one.size === size && one.free.length > 0);
    if (!page) this.pages.push((page = new PicturePage(size)));
    return page.add(pixels);
  }

  /** Sends what is new to the GPU. */
  send(): void {
    for (const page of this.pages) if (page.waiting.length > 0) page.update();
  }

  /** Gives empty pages back. */
  tidy(): void {
    const isEmpty = ({ free }: PicturePage) => free.length === CELLS * CELLS;
    for (const page of this.pages.filter(isEmpty)) page.destroy();
    this.pages = this.pages.filter(page => !page.destroyed);
  }
}

export const pageUploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'pages' },
  id: 'pages',
  upload(source, glTexture, gl) {
    const page = source as unknown as PicturePage;
    const { pixelWidth, pixelHeight, size, waiting } = page;
    const { format, type, internalFormat, target } = glTexture;
    if (glTexture.width !== pixelWidth)
      gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
    glTexture.width = pixelWidth;
    glTexture.height = pixelHeight;
    for (const { cell, painting } of waiting.splice(0)) {
      const pixels = inCell(painting, size);
      gl.texSubImage2D(target, 0, page.left(cell), page.top(cell), size, size, format, type, pixels);
    }
  },
};

/** The pixels of a whole cell, so that nothing is left of the picture that was there before. */
function inCell({ bytes, width, height }: Painting, size: number): Uint8Array {
  const isAligned = bytes.byteOffset % RGBA === 0;
  const { buffer, byteOffset } = isAligned ? bytes : bytes.slice();
  const from = new Uint32Array(buffer, byteOffset, width * height);
  const to = new Uint32Array(size * size);
  const right = RIM + width;
  // Plain steps: in rows as short as these, `fill` and `set` cost more than what they copy.
  for (let y = 0; y < height; y++) {
    const row = y * width;
    const start = (y + RIM) * size;
    for (let x = 0; x < RIM; x++) to[start + x] = from[row];
    for (let x = 0; x < width; x++) to[start + RIM + x] = from[row + x];
    for (let x = right; x < size; x++) to[start + x] = from[row + width - 1];
  }
  const bottom = (RIM + height) * size;
  for (let y = 0; y < RIM; y++) to.copyWithin(y * size, RIM * size, (RIM + 1) * size);
  for (let start = bottom; start < to.length; start += size) to.copyWithin(start, bottom - size, bottom);
  return new Uint8Array(to.buffer);
}
