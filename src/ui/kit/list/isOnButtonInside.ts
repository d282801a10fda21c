import { Button, type Node, type Touch } from '#engine';

/** Whether a touch on a node began on a button that lies in it: such a tap is the button's own. */
export function isOnButtonInside(node: Node, touch: Touch): boolean {
  for (let inner: Node | undefined = touch.target; inner && inner !== node; inner = inner.parent) {
    if (inner.getComponent(Button)) return true;
  }
  return false;
}
