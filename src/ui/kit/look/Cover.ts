import { type Node, type Picture, type Size, Sprite } from '#engine';
import { FitsParent } from './FitsParent';

/** Maximum factor by which the picture of a place is stretched sideways. On a wider screen all of it grows. */
const STRETCH = 1.2;

/**
 * Returns the size at which a picture covers its parent. The picture of a place keeps its heights on a tablet, and with
 * them its relation to what the window lays over it. Other pictures keep their shape.
 */
export function covering(
  { width, height, phoneWidth }: Pick<Picture, 'width' | 'height' | 'phoneWidth'>,
  parent: Size,
): Size {
  const across = parent.width / width;
  const least = phoneWidth ? Math.max(Math.min(1, parent.width / phoneWidth), across / STRETCH) : across;
  const scale = Math.max(parent.height / height, least);
  return { width: width * Math.max(scale, across), height: height * scale };
}

/** Makes a picture large enough to cover its parent, whatever the shape of the screen. */
export class Cover extends FitsParent {
  static override readonly needs = [Sprite];

  protected fitTo(parent: Node): void {
    const { picture } = this.getComponent(Sprite)!;
    if (!picture) return;
    const { width, height } = covering(picture, parent);
    this.node.setSize(width, height);
  }
}
