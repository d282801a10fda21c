/** Widths of the edges that keep their size when a picture is stretched. */
export interface Border {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

/** Units of the longer side from which on a picture counts as a ground: the background of a whole screen. */
const GROUND = 800;

/** A picture that is drawn instead of loaded: an SVG document of a known size. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly svg: string;
  /** Gives the document in place of `svg`, where the code that draws it is loaded only when it is shown. */
  readonly later?: () => Promise<string>;
  readonly border?: Border;
  /** For a background: the part of its width that a phone shows, in its own size. Wider screens show more. */
  readonly phoneWidth?: number;
}

/** A picture by its path. Its size is known at once, so that a layout never jumps; its pixels come when it is shown. */
export class Picture {
  /** @internal Its pixels (in a browser: what can be uploaded as a texture), from their making until they are uploaded. */
  bitmap: unknown;
  /** Full of tiles, which are seen from near and from afar. */
  isSheet = false;
  /** For a copy in another size: the picture that it was made from. */
  original: Picture | undefined;
  private readonly copies = new Map<number, Picture>();

  constructor(
    readonly path: string,
    readonly width: number,
    readonly height: number,
    readonly source: { readonly url: string } | Pick<Drawing, 'svg' | 'later'>,
    readonly border?: Border,
    readonly phoneWidth?: number,
  ) {}

  /** As large as a screen: it is seen in its own size, and other things stand on it. */
  get isGround(): boolean {
    return !this.isSheet && Math.max(this.width, this.height) >= GROUND;
  }

  /** A copy in another size, with fewer pixels: for a picture that is always shown that small. */
  scaled(scale: number): Picture {
    if (scale === 1) return this;
    const known = this.copies.get(scale);
    if (known) return known;
    const { path, width, height, source, border } = this;
    const edges = border && {
      left: border.left * scale,
      right: border.right * scale,
      top: border.top * scale,
      bottom: border.bottom * scale,
    };
    const copy = new Picture(`${path} × ${scale}`, width * scale, height * scale, source, edges);
    copy.original = this.original ?? this;
    this.copies.set(scale, copy);
    return copy;
  }
}
