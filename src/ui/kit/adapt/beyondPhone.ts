import { Align, engine, Layout, type Node } from '#engine';
import { DESIGN_SIZE } from '#engine/platform/Platform';

/** Whether a node gets its width from its parent, and not from a number or from its content. */
function isStretched(node: Node): boolean {
  const edges = node.getComponent(Align);
  if (edges) return edges.left !== undefined && edges.right !== undefined;
  const around = node.parent?.getComponent(Layout);
  if (!around || !node.autoWidth) return false;
  if (around.direction === 'row') return node.grow > 0;
  return around.direction === 'column' && (around.align ?? 'stretch') === 'stretch';
}

/** How much wider a place is than on a phone: nothing where it does not reach from edge to edge, as in a popup. */
export function beyondPhone(place: Node): number {
  const screen = engine.stage.root.width;
  if (screen <= DESIGN_SIZE.width) return 0;
  for (let node: Node | undefined = place; node && node.width < screen; node = node.parent) {
    if (!isStretched(node)) return 0;
  }
  return screen - DESIGN_SIZE.width;
}
