import { Changed } from '../scene/Place';
import { Configured } from '../scene/settings';

/** A component that the renderer draws. It fills its node's rectangle. */
export abstract class Drawable extends Configured {
  /** Call it when something changes that can be seen. */
  protected redraw(): void {
    this.node?.touch(Changed.content);
  }

  protected override settingsChanged(_name: string): void {
    this.redraw();
  }

  /** Call it when the content asks for another size. A node that was given none follows it from then on. */
  protected resized(): void {
    const { node } = this;
    if (node?.width === 0 && node.height === 0) {
      node.autoWidth = true;
      node.autoHeight = true;
    }
    if (node?.autoWidth || node?.autoHeight) node.relayout();
  }
}
