import { ExtensionType, type GLTextureUploader, type GlTextureSystem, TextureSource } from 'pixi.js';
import type { Picture } from '../assets/Picture';
import type { Pixels } from '../platform/browser/pixels';

/** Bytes of a pixel. */
const RGBA = 4;

/**
 * A picture on the GPU. A large one would take several frames' time to get there, so it may go in bands. Its pixels are
 * not kept: whoever needs them again has them made anew.
 */
export class PictureSource extends TextureSource<Pixels> {
  override readonly uploadMethodId = 'bands';
  /** The number of rows that the next upload is to reach. */
  wantedRows = this.pixelHeight;
  /** The number of rows that are on the GPU. */
  sentRows = 0;
  private readonly hasMipmaps = this.autoGenerateMipmaps;

  constructor({ border, isGround }: Picture, pixels: Pixels) {
    super({
      width: pixels.width,
      height: pixels.height,
      // That is how both kinds of pixels come.
      alphaMode: 'premultiplied-alpha',
      // Icons are drawn at many sizes, grounds at their own.
      // Smaller copies blur the middle of a picture that is stretched from its edges.
      autoGenerateMipmaps: !border && !isGround,
    });
    // PixiJS keeps what it is given in the options for ever.
    this.resource = pixels;
  }

  get area(): number {
    return this.pixelWidth * this.pixelHeight;
  }

  /** Bytes on the GPU: the smaller copies take a third of the picture's own. */
  get bytes(): number {
    return this.area * RGBA * (this.hasMipmaps ? 4 / 3 : 1);
  }

  get missingPixels(): number {
    return (this.pixelHeight - this.sentRows) * this.pixelWidth;
  }

  /** Sends the next band, of about so many pixels. */
  send(system: GlTextureSystem, pixels: number): void {
    this.wantedRows = Math.min(this.pixelHeight, this.sentRows + Math.ceil(pixels / this.pixelWidth));
    system.initSource(this);
    if (this.sentRows < this.wantedRows) {
      // The smaller copies are made from the whole picture.
      this.autoGenerateMipmaps = this.hasMipmaps && this.wantedRows === this.pixelHeight;
      this.update();
    }
    if (this.missingPixels === 0) (this as { resource?: Pixels }).resource = undefined;
  }

  /** Goes on beyond its edges from now on, for sprites that are filled with it again and again. */
  repeat(): void {
    if (this.addressMode === 'repeat') return;
    this.addressMode = 'repeat';
    this.style.update();
  }
}

export const bandUploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'bands' },
  id: 'bands',
  upload(source, glTexture, gl, webGLVersion) {
    const picture = source as PictureSource;
    const { pixelWidth: width, pixelHeight: height, wantedRows, resource: pixels } = picture;
    const { format, type, internalFormat, target } = glTexture;
    const isNew = glTexture.width !== width;
    const top = isNew ? 0 : picture.sentRows;
    glTexture.width = width;
    glTexture.height = height;
    if ('bytes' in pixels) {
      if (isNew) gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      const band = pixels.bytes.subarray(top * width * RGBA, wantedRows * width * RGBA);
      gl.texSubImage2D(target, 0, 0, top, width, wantedRows - top, format, type, band);
    } else if (isNew && (wantedRows === height || webGLVersion === 1)) {
      // WebGL 1 cannot take a part of a bitmap.
      gl.texImage2D(target, 0, internalFormat, format, type, pixels);
      picture.wantedRows = height;
    } else {
      if (isNew) gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
      gl.texSubImage2D(target, 0, 0, top, width, wantedRows - top, format, type, pixels);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    }
    picture.sentRows = picture.wantedRows;
  },
};
