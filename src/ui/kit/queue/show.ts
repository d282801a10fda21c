import { UIRoot } from '#core/UIRoot';
import { type ComponentClass, engine, type Node } from '#engine';
import type { EWindowType } from '#enums';
import type { DataOf } from '../WindowData';
import { WindowKit } from '../WindowKit';
import type { MessageBase } from './MessageBase';

/** The node that shows a message. Undefined if there is nothing to wait for. */
export type Shown = Node | undefined | Promise<Node | undefined>;

/**
 * Opens the window of a message. Returns nothing if it was open before: then it belongs to another message, or to none,
 * and this one does not wait for it.
 */
export async function showWindow<T extends EWindowType>(
  type: T,
  data: DataOf<T>,
  onOpened?: () => void,
): Promise<Node | undefined> {
  const kit = WindowKit.instance;
  const old = kit.getWindow(type);
  const window = await kit.OpenWindow<EWindowType>(type, data, onOpened);
  return window === old ? undefined : window?.node;
}

/** Finds what a popup's own `show` has put on the tips layer. */
export function newTip(show: () => unknown): Node | undefined {
  const { tipsUILayer } = UIRoot.instance;
  const before = new Set(tipsUILayer.children);
  show();
  return tipsUILayer.children.find(node => !before.has(node));
}

/**
 * Shows a popup of the item views, which lie above the kit: the class of the prefab has a static method that takes the
 * message and puts the popup on the tips layer.
 */
export async function showItemPopup(path: string, message: MessageBase, method = 'show'): Promise<Node | undefined> {
  const prefab = await engine.assets.load('prefab', 'items', path);
  const popup = prefab?.of as (ComponentClass & Record<string, (message: MessageBase) => void>) | undefined;
  return popup && newTip(() => popup[method](message));
}
