import { engine } from '../current';
import type { Touch } from '../input/Touch';
import { type ImageTag, parseMarkup } from './text/parseMarkup';
import { TextBox } from './text/TextBox';
import type { Link, Span, TextStyle } from './text/TextStyle';

/**
 * A text with marks: `<color=#c8a050>`, `<size=24>`, `<outline color=#000000 width=2>`, `<b>`, `<i>`, `<u>`, `<br/>`,
 * `<img src='ui/icon/x' width=30 height=30 offset=-4/>` and `<on click='name' param='value'>`; "&lt;" writes "<".
 */
export class RichText extends TextBox {
  private _onLink: ((link: Link) => void) | undefined;

  /** Called with the name and value of a tapped `<on …>` part. */
  get onLink(): ((link: Link) => void) | undefined {
    return this._onLink;
  }
  set onLink(value: ((link: Link) => void) | undefined) {
    this._onLink = value;
    if (value) this.node.on('touchEnd', this.tap, this);
    else this.node.off('touchEnd', this.tap, this);
  }

  protected override spans(): readonly Span[] {
    const spans = parseMarkup(this.text, this.style, inline);
    return spans.length > 0 ? spans : [{ text: '', style: this.style }];
  }

  private tap(touch: Touch): void {
    if (touch.isDrag) return;
    const { x, y } = this.node.toLocal(touch);
    const hit = this.lines
      .flatMap(line => line.pieces)
      .find(({ x: left, y: base, width, style: { link, size } }) => {
        return link && x >= left && x <= left + width && y >= base - size * 0.4 && y <= base + size;
      });
    if (hit?.style.link) this._onLink?.(hit.style.link);
  }
}

/** A picture without a size is at most as high as the text around it. */
function inline({ path, width, height, lift }: ImageTag, style: TextStyle): Span {
  const picture = engine.assets.picture(path);
  const shape = picture.width / picture.height;
  const ownHeight = height ?? (width ? width / shape : Math.min(picture.height, style.size * 1.2));
  return { text: '', style, inline: { picture, width: width ?? ownHeight * shape, height: ownHeight, lift } };
}
