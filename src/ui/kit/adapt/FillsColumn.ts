import { Component, Layout } from '#engine';
import { beyondPhone } from './beyondPhone';

/** For what is as wide as a phone's column: it fills that of a tablet, too, and a line of a list. */
export class FillsColumn extends Component {
  static override readonly single = true;

  protected override onEnable(): void {
    const column = this.node.parent?.getComponent(Layout);
    const isStretching = column?.direction === 'column' && (column.align ?? 'stretch') === 'stretch';
    if (isStretching && beyondPhone(column.node) > 0) this.node.autoWidth = true;
  }
}
