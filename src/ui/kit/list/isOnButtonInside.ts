import { Button, type Node, Toggle, type Touch } from '#engine';

/** Whether a touch on a node began on a button that lies in it, or on an icon with tips: such a tap is their own. */
export function isOnButtonInside(node: Node, touch: Touch): boolean {
  for (let inner: Node | undefined = touch.target; inner && inner !== node; inner = inner.parent) {
    const button = inner.getComponent(Button);
    // A toggle that cannot be worked only shows the cell's state.
    if (button ? button.interactable || !(button instanceof Toggle) : inner.hasListener('touchEnd', true)) return true;
  }
  return false;
}
