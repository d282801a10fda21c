import type { Node } from '#engine';
import { SpineKit } from './SpineKit';

/** Shows a node for as long as one run of an effect takes. */
export function playOnce(item: Node, path: string, animation: string): void {
  item.active = true;
  SpineKit.createOrUpdate({ item, path, animation, completeCallback: () => (item.active = false) });
}
