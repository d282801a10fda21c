import { Component } from '../scene/Component';
import { Changed } from '../scene/Node';

/** A component that the renderer draws. It fills its node's rectangle. */
export abstract class Drawable extends Component {
  /** Call it when something changes that can be seen. */
  protected redraw(): void {
    this.node?.touch(Changed.content);
  }

  /** Called after one of the fields of `drawableWith` took another value. */
  protected fieldChanged(_name: string): void {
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

/** A base class with these fields; setting one to another value renews the picture. */
export function drawableWith<Fields extends object>(initial: Fields): abstract new () => Drawable & Fields {
  abstract class WithFields extends Drawable {
    readonly values = { ...initial } as Record<string, unknown>;
  }
  for (const name of Object.keys(initial)) {
    Object.defineProperty(WithFields.prototype, name, {
      get(this: WithFields) {
        return this.values[name];
      },
      set(this: WithFields, value: unknown) {
        if (this.values[name] === value) return;
        this.values[name] = value;
        this.fieldChanged(name);
      },
    });
  }
  return WithFields as unknown as abstract new () => Drawable & Fields;
}
