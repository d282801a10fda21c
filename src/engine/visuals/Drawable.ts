import { Component } from '../scene/Component';
import { Changed } from '../scene/Node';

/** A component that the renderer draws. It fills its node's rectangle. */
export abstract class Drawable extends Component {
  /** Call it when something changes that can be seen. */
  protected redraw(): void {
    this.node?.touch(Changed.content);
  }
}
