import type { Vec2 } from '../scene/geometry';
import type { Node } from '../scene/Node';

/**
 * A window (`view`) and the content that moves behind it. Offsets count from the top left corner of the content to that
 * of the window, whatever the anchors of both.
 */
export class Viewport {
  private contentSize;
  private viewSize;

  constructor(
    readonly content: Node,
    readonly view: Node,
  ) {
    this.contentSize = content.size;
    this.viewSize = view.size;
  }

  get offset(): Vec2 {
    const { content, view } = this;
    return {
      x: content.anchorX * content.width - content.x - view.anchorX * view.width,
      y: content.y + (1 - content.anchorY) * content.height - (1 - view.anchorY) * view.height,
    };
  }

  get maxOffset(): Vec2 {
    const { content, view } = this;
    return { x: Math.max(0, content.width - view.width), y: Math.max(0, content.height - view.height) };
  }

  placeX(offset: number): void {
    const { content, view } = this;
    content.x = content.anchorX * content.width - view.anchorX * view.width - offset;
  }

  placeY(offset: number): void {
    const { content, view } = this;
    content.y = offset + (1 - view.anchorY) * view.height - (1 - content.anchorY) * content.height;
  }

  /** How far the offset has slipped because one of the two grew or shrank since the last call. */
  slip(): Vec2 {
    const { content, view, contentSize, viewSize } = this;
    this.contentSize = content.size;
    this.viewSize = view.size;
    return {
      x: content.anchorX * (content.width - contentSize.width) - view.anchorX * (view.width - viewSize.width),
      y:
        (1 - content.anchorY) * (content.height - contentSize.height) -
        (1 - view.anchorY) * (view.height - viewSize.height),
    };
  }
}
