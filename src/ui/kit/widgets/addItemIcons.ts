import type { ItemIconParamsInfo } from '#config/values';
import { type Component, engine, type Node } from '#engine';

type ItemIcon = Component & { init(item: ItemIconParamsInfo): void };

/** Gives a node an icon for each item. Item views lie above the kit, which knows them by bundle and path alone. */
export async function addItemIcons(container: Node, items: readonly ItemIconParamsInfo[]): Promise<void> {
  const bundle = await engine.assets.bundles.load('items');
  const prefab = bundle?.prefabs?.ItemIcon;
  if (!prefab || !container.isValid) return;
  for (const item of items) {
    const icon = prefab.make() as ItemIcon;
    icon.init(item);
    container.addChild(icon.node);
  }
}
