import type { AnyPrefab, Node } from '#engine';

/** Gives the container one child for each entry: children are used again in their order, made or destroyed as needed. */
export function UpdateLayoutItemList<T>(
  container: Node,
  prefab: AnyPrefab,
  list: readonly T[],
  setUp: (node: Node, data: T, index: number) => void,
): void {
  for (const surplus of container.children.slice(list.length)) surplus.destroy();
  for (const [index, data] of list.entries()) {
    let node = container.children[index];
    if (!node) container.addChild((node = prefab.make().node));
    node.active = true;
    setUp(node, data, index);
  }
}

export { UpdateLayoutItemList as UpdateLayoutItemList1 };
