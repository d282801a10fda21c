import { engine } from '../../current';
import type { Sized } from '../../layout/Sized';
import type { Font } from '../../platform/Platform';
import type { Color } from '../../scene/geometry';
import { withSettings } from '../../scene/settings';
import { Drawable } from '../Drawable';
import { TextFlow } from './TextFlow';
import { moveLine, type Span, type TextLine, type TextStyle } from './TextStyle';

export interface TextFields {
  text: string;
  fontSize: number;
  color: Color;
  bold: boolean;
  italic: boolean;
  face: Font['face'];
  outlineColor: Color;
  /** 0 draws no outline. */
  outlineWidth: number;
  /** 0 follows the font size. */
  lineHeight: number;
  align: 'left' | 'center' | 'right';
  verticalAlign: 'top' | 'center' | 'bottom';
  /** Goes on in another line where the node's width ends. */
  wrap: boolean;
  /** With `wrap`: the maximum width that a text gives its node by itself. 0 sets no limit. */
  maxWidth: number;
  /**
   * What happens to a text that its node cannot hold: it sticks out, it is cut, or it is drawn smaller, and cut only
   * where it could not be read otherwise.
   */
  overflow: 'none' | 'clamp' | 'shrink';
}

/** The part of the free room that lies before the text, or above it. */
const SHARE = { left: 0, center: 0.5, right: 1, top: 0, bottom: 1 } as const;
const LOOKS = new Set(['color', 'outlineColor', 'outlineWidth']);
/** Smaller characters cannot be read on a phone. */
const SMALLEST_FONT = 12;

const DEFAULTS: TextFields = {
  text: '',
  fontSize: 24,
  color: 0x2b2620,
  bold: false,
  italic: false,
  face: 'body',
  outlineColor: 0x000000,
  outlineWidth: 0,
  lineHeight: 0,
  align: 'left',
  verticalAlign: 'center',
  wrap: true,
  maxWidth: 0,
  overflow: 'none',
};

/** What labels and rich texts have in common: they break their lines and find their size without a screen. */
export abstract class TextBox extends withSettings(DEFAULTS, Drawable) implements Sized {
  private _flow: TextFlow | undefined;
  private _lines: readonly TextLine[] = [];
  private _linesFor = '';

  protected abstract spans(): readonly Span[];

  protected get style(): TextStyle {
    const { fontSize, face, bold, italic, color, outlineColor, outlineWidth } = this;
    const font = { size: fontSize, face, bold, italic };
    return { ...font, color, outlineColor, outlineWidth, opacity: 1, outlineOpacity: 1, underline: false };
  }

  naturalWidth(): number {
    const { maxWidth } = this;
    const width = this.flow.width();
    return maxWidth > 0 && this.wrap ? Math.min(width, maxWidth) : width;
  }

  naturalHeight(width: number): number {
    return this.flow.height(this.limit(width));
  }

  /** What is drawn, line by line, in the node's own space: `y` is the base line. */
  get lines(): readonly TextLine[] {
    const { width, height, anchorX, anchorY } = this.node;
    const box = `${width} ${height} ${anchorX} ${anchorY}`;
    if (box !== this._linesFor) {
      this._linesFor = box;
      this._lines = this.place();
    }
    return this._lines;
  }

  protected override settingsChanged(name: string): void {
    this._flow = undefined;
    this._linesFor = '';
    if (!LOOKS.has(name)) this.resized();
    this.redraw();
  }

  private get flow(): TextFlow {
    this._flow ??= new TextFlow(this.spans(), engine.characterWidths, this.lineHeight);
    return this._flow;
  }

  /** A node without a width has none to break lines at. */
  private limit(width: number): number {
    return this.wrap && width > 0 ? width : Number.POSITIVE_INFINITY;
  }

  private place(): TextLine[] {
    const { flow, node, overflow, align, verticalAlign } = this;
    const { x, y, width, height } = node.box;
    const scale = overflow === 'shrink' ? this.fittingScale() : 1;
    const isCut = width > 0 && (overflow === 'clamp' || (overflow === 'shrink' && height > 0 && !this.fits(scale)));
    const room = isCut ? [width / scale, height / scale] : [];
    const lines = flow.lines(this.limit(width / scale), ...room);
    const textHeight = lines.reduce((sum, line) => sum + line.height, 0) * scale;
    const top = y + height - (height - textHeight) * SHARE[verticalAlign];
    return lines.map(line => moveLine(line, scale, x + (width - line.width * scale) * SHARE[align], top));
  }

  private fits(scale: number): boolean {
    const { width, height } = this.node;
    const limit = this.limit(width / scale);
    return this.flow.width(limit) * scale <= width + 0.5 && this.flow.height(limit) * scale <= height + 0.5;
  }

  /** The largest whole font size at which everything fits, as a share of the full one. */
  private fittingScale(): number {
    const { fontSize } = this;
    const { width, height } = this.node;
    if (width <= 0 || height <= 0 || this.fits(1)) return 1;
    let low = Math.min(SMALLEST_FONT, fontSize);
    let high = Math.ceil(fontSize);
    while (high - low > 1) {
      const middle = Math.floor((low + high) / 2);
      if (this.fits(middle / fontSize)) low = middle;
      else high = middle;
    }
    return low / fontSize;
  }
}
