import { cutByList, nameOf, type Seen } from './inView';

/** A row or cell that its list cuts where no scrolling brings the rest into view. Its list is told once for all. */
export function rowFaults({ node, masks: [view] }: Seen): string[] {
  const isRow = view !== undefined && node.parent?.parent === view;
  const distance = isRow ? cutByList(node.worldBox, view) : 0;
  return distance > 0 ? [`a row of ${nameOf(view.parent!)} is cut by its list by ${distance}`] : [];
}
