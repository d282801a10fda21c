/** Widths of the edges that keep their size when a picture is stretched. */
export interface Border {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

/** A picture that is drawn instead of loaded: an SVG document of a known size. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly svg: string;
  /** Gives the document in place of `svg`, where the code that draws it is loaded only when it is shown. */
  readonly later?: () => Promise<string>;
  readonly border?: Border;
}

/** A picture by its path. Its size is known at once, so that a layout never jumps; its pixels come when it is shown. */
export class Picture {
  /** @internal Its pixels as the platform holds them (in a browser: what can be uploaded as a texture), once loaded. */
  bitmap: unknown;

  constructor(
    readonly path: string,
    readonly width: number,
    readonly height: number,
    readonly source: { readonly url: string } | Pick<Drawing, 'svg' | 'later'>,
    readonly border?: Border,
  ) {}
}
