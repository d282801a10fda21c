import { withSettings } from '../scene/settings';
import type { Axis } from './Measure';

export interface Edges {
  left: number | undefined;
  right: number | undefined;
  top: number | undefined;
  bottom: number | undefined;
  centerX: number | undefined;
  centerY: number | undefined;
}

const NO_EDGES: Edges = {
  left: undefined,
  right: undefined,
  top: undefined,
  bottom: undefined,
  centerX: undefined,
  centerY: undefined,
};

/**
 * Keeps a node at distances from its parent's edges, or from its centre, whatever the parent's size. Opposite edges
 * stretch it. Rows, columns and grids do not place such a node.
 */
export class Align extends withSettings(NO_EDGES) {
  static override readonly single = true;

  protected override onEnable(): void {
    this.node.relayout();
  }

  protected override settingsChanged(): void {
    this.node?.relayout();
  }

  /**
   * @internal The distances along an axis: `start` from the left or top edge, `end` from the opposite one, `center`
   * from the parent's centre, to the right or downwards.
   */
  along(axis: Axis): { start?: number; end?: number; center?: number } {
    if (!this.enabled) return {};
    if (axis === 'width') return { start: this.left, end: this.right, center: this.centerX };
    return { start: this.top, end: this.bottom, center: this.centerY === undefined ? undefined : -this.centerY };
  }
}
