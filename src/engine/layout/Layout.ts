import { withSettings } from '../scene/settings';
import type { Axis } from './Measure';

export interface LayoutSettings {
  direction: 'row' | 'column' | 'grid';
  /** Between neighbours; negative to let them overlap. */
  gap: number;
  /** Between the lines of a grid; as large as `gap` where it is not given. */
  lineGap: number | undefined;
  /** One number, or top, right, bottom and left. */
  padding: number | readonly [top: number, right: number, bottom: number, left: number];
  /**
   * Where children lie across the direction. `stretch`, which columns use by default, widens those without a size of
   * their own and centres the rest. Rows and grids use `center`.
   */
  align: 'start' | 'center' | 'end' | 'stretch' | undefined;
  /** Where children lie along the direction, if none of them grows. */
  justify: 'start' | 'center' | 'end' | 'between';
  /** Cells in a line of a grid; 0 puts as many as its width holds. */
  columns: number;
  /** From right to left, or from the bottom up. */
  reversed: boolean;
}

const DEFAULTS: LayoutSettings = {
  direction: 'row',
  gap: 0,
  lineGap: undefined,
  padding: 0,
  align: undefined,
  justify: 'start',
  columns: 0,
  reversed: false,
};

/**
 * Places the children of its node one after another. Those that are inactive, `floating` or held to an edge are passed
 * by. Where the node has no size of its own, it follows its content. Scales do not count. While disabled it moves
 * nothing.
 */
export class Layout extends withSettings(DEFAULTS) {
  static override readonly single = true;

  protected override onEnable(): void {
    this.node.relayout();
  }

  protected override onDisable(): void {
    this.node.relayout();
  }

  protected override settingsChanged(): void {
    this.node?.relayout();
  }

  /** @internal The padding before and after the content: left and right, or top and bottom. */
  edges(axis: Axis): readonly [before: number, after: number] {
    const { padding } = this;
    if (typeof padding === 'number') return [padding, padding];
    const [top, right, bottom, left] = padding;
    return axis === 'width' ? [left, right] : [top, bottom];
  }
}
