import { GlobalEvent } from '#core/events/GlobalEvent';
import { Component, type Node } from '#engine';

/** Stands on the first scene and tells when everything on it has started. */
export class GameLauncher extends Component {
  static override readonly single = true;

  /** The interface's outermost node. */
  uiRoot!: Node;

  protected override start(): void {
    GlobalEvent.instance.emit(GlobalEvent.FRAMEWORK_READY, undefined);
  }
}
