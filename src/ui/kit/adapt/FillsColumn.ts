import { Component, Layout } from '#engine';
import { beyondPhone } from './beyondPhone';

/** Stretches a node as wide as a phone's column to the wider column of a tablet, and to the width of a list's line. */
export class FillsColumn extends Component {
  static override readonly single = true;

  protected override onEnable(): void {
    const column = this.node.parent?.getComponent(Layout);
    const isStretching = column?.direction === 'column' && (column.align ?? 'stretch') === 'stretch';
    if (isStretching && beyondPhone(column.node) > 0) this.node.autoWidth = true;
  }
}
