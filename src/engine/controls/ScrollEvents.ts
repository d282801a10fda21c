import { Emitter } from '../scene/Emitter';
import type { ScrollView } from './ScrollView';

interface Events {
  /** The content has moved, whoever moved it. */
  scrolling: ScrollView;
  /** The end of the content came into view; once in a series of `scrolling`. */
  reachedEnd: ScrollView;
  /** The finger that dragged it was lifted. Content that was pulled beyond its end has not moved back yet. */
  released: ScrollView;
  /** Everything stands still again; once after each series of `scrolling`. */
  ended: ScrollView;
}

export class ScrollEvents extends Emitter<Events> {
  constructor(private readonly view: ScrollView) {
    super();
  }

  protected override describe(): string {
    return this.view.node.path;
  }
}
