import type { Node } from '../scene/Node';
import { Align } from './Align';
import { columnsOf, gridColumns, gridHeight, gridLines, gridWidth } from './grid';
import { Layout } from './Layout';
import { across, type Item, largest, lineLength, lineSizes, lineUp, type Slot } from './line';
import type { Axis, Measure } from './Measure';
import { isSized } from './Sized';

/**
 * Lays out a node with all below it that is not laid out yet: the widths first, so that texts know where to break, then
 * the heights. Returns the nodes whose size has changed, outer ones first. The caller sets these sizes at the end, when
 * everything has its place.
 */
export function layOut(root: Node): Node[] {
  const resized: Node[] = [];
  for (const axis of ['width', 'height'] as const) {
    const { parent } = root;
    if (parent) placeFreely(root, parent, axis, parent[axis], resized);
    else settle(root, axis, natural(root, axis), resized);
  }
  return resized;
}

/** Whether a node's size matters to its parent: for the parent's own size, or for the places of the other children. */
export function counts(node: Node, parent: Node): boolean {
  if (parent.getComponent(Layout)) return isInLine(node);
  return (parent.autoWidth || parent.autoHeight) && node.active && !node.floating;
}

const isInLine = (node: Node) => node.active && !node.floating && !node.getComponent(Align);
const isAuto = (node: Node, axis: Axis) => (axis === 'width' ? node.autoWidth : node.autoHeight);
const measureOf = (node: Node): Measure => (node.measure ??= { width: {}, height: {} });

/** The size that a node asks for: its own, or that of its content. */
function natural(node: Node, axis: Axis): number {
  if (!isAuto(node, axis)) return node[axis];
  return (measureOf(node)[axis].natural ??= contentSize(node, axis));
}

function contentSize(node: Node, axis: Axis): number {
  const layout = node.getComponent(Layout);
  if (layout) {
    const [before, after] = layout.edges(axis);
    return before + after + lineContent(layout, axis);
  }
  const sized = node.components.filter(isSized);
  const width = measureOf(node).width.size!;
  const sizes = sized.map(one => (axis === 'width' ? one.naturalWidth() : one.naturalHeight(width)));
  return Math.max(0, ...(sizes.length > 0 ? sizes : node.children.map(child => reach(child, axis))));
}

/**
 * The space that a freely placed child needs in a parent that follows its content: its size, and its distance from an
 * edge or the centre. The child's position does not count.
 */
function reach(child: Node, axis: Axis): number {
  if (!child.active || child.floating) return 0;
  const { start, end, center = 0 } = child.getComponent(Align)?.along(axis) ?? {};
  if (start !== undefined && end !== undefined) return 0;
  return natural(child, axis) + (start ?? end ?? 2 * Math.abs(center));
}

/** Gives a node its size, and the children theirs with their places. */
function settle(node: Node, axis: Axis, size: number, resized: Node[]): void {
  const measure = measureOf(node);
  if (measure[axis].size === size) return;
  measure[axis].size = size;
  if (axis === 'width') measure.height = {};
  else if (node.width !== measure.width.size || node.height !== size) resized.push(node);

  const layout = node.getComponent(Layout);
  if (layout) placeLine(layout, axis, size, resized);
  for (const child of node.children) {
    if (child.active && !(layout && isInLine(child))) placeFreely(child, node, axis, size, resized);
  }
}

function placeFreely(node: Node, parent: Node, axis: Axis, room: number, resized: Node[]): void {
  const { start, end, center } = node.getComponent(Align)?.along(axis) ?? {};
  const isStretched = start !== undefined && end !== undefined;
  const size = isStretched ? Math.max(0, room - start - end) : natural(node, axis);
  settle(node, axis, size, resized);
  if (start !== undefined) place(node, parent, axis, room, { start, size });
  else if (end !== undefined) place(node, parent, axis, room, { start: room - end - size, size });
  else if (center !== undefined) place(node, parent, axis, room, { start: (room - size) / 2 + center, size });
}

function place(node: Node, parent: Node, axis: Axis, room: number, { start, size }: Slot): void {
  if (axis === 'width') node.x = start - parent.anchorX * room + node.anchorX * size;
  else node.y = (1 - parent.anchorY) * room - start - (1 - node.anchorY) * size;
}

// Rows, columns and grids

const inLine = (layout: Layout) => layout.node.children.filter(isInLine);

const itemsOf = (nodes: readonly Node[], axis: Axis) =>
  nodes.map((node): Item => {
    const isSoft = isAuto(node, axis) && !node.components.some(component => isSized(component) && component.isRigid);
    return {
      natural: natural(node, axis),
      grow: node.grow,
      stretches: isSoft,
      shrinks: isSoft && axis === 'width',
    };
  });

const isAlong = (layout: Layout, axis: Axis) => (layout.direction === 'column') === (axis === 'height');

/** The cells in a line of a grid, once its width is known. */
function columns(layout: Layout, nodes: readonly Node[]): number {
  const [left, right] = layout.edges('width');
  return columnsOf(layout, itemsOf(nodes, 'width'), measureOf(layout.node).width.size! - left - right);
}

function lineContent(layout: Layout, axis: Axis): number {
  const nodes = inLine(layout);
  const items = itemsOf(nodes, axis);
  if (layout.direction !== 'grid') return isAlong(layout, axis) ? lineLength(items, layout.gap) : largest(items);
  return axis === 'width' ? gridWidth(layout, items) : gridHeight(layout, items, columns(layout, nodes));
}

function placeLine(layout: Layout, axis: Axis, size: number, resized: Node[]): void {
  const nodes = inLine(layout);
  const [before, after] = layout.edges(axis);
  const length = size - before - after;
  const slots = slotsOf(layout, axis, nodes, length);
  nodes.forEach((node, i) => {
    const slot = slots[i];
    settle(node, axis, slot.size, resized);
    if (!layout.enabled) return;
    const isMirrored = layout.reversed && isAlong(layout, axis);
    const start = before + (isMirrored ? length - slot.start - slot.size : slot.start);
    place(node, layout.node, axis, size, { start, size: slot.size });
  });
}

function slotsOf(layout: Layout, axis: Axis, nodes: readonly Node[], length: number): Slot[] {
  const items = itemsOf(nodes, axis);
  if (layout.direction === 'grid') {
    const arrange = axis === 'width' ? gridColumns : gridLines;
    return arrange(layout, items, columns(layout, nodes), length);
  }
  if (isAlong(layout, axis)) return lineUp(lineSizes(items, layout.gap, length), layout.gap, length, layout.justify);
  const align = layout.align ?? (layout.direction === 'column' ? 'stretch' : 'center');
  return items.map(item => across(item, length, align));
}
