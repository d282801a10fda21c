import { inRect, type Touch } from '#engine';
import { type FormationPlayerItem, ROLE_HOME } from './FormationPlayerItem';

/** A finger that stays nearer than this to where it began taps. */
const DRAG_THRESHOLD = 20;
const ABOVE_ALL = 100;

export interface SlotHands {
  onTap(slot: number): void;
  onDrop(from: number, to: number): void;
}

/** Lets the player tap the roles of a side and drag them from slot to slot, one at a time. */
export function handleSlots(slots: readonly FormationPlayerItem[], hands: SlotHands): void {
  let held: Touch | undefined;
  let isMoving = false;
  /** The drawing order of the slot whose role is held, to give it back. It changes with the team. */
  let priority = 0;

  for (const [index, { node, roleNode }] of slots.entries()) {
    const letGo = () => {
      held = undefined;
      node.priority = priority;
      roleNode.position = ROLE_HOME;
    };

    roleNode.on('touchStart', (touch: Touch) => {
      if (held) return;
      held = touch;
      isMoving = false;
      priority = node.priority;
      node.priority = ABOVE_ALL;
    });
    roleNode.on('touchMove', (touch: Touch) => {
      if (touch !== held) return;
      isMoving ||= Math.hypot(touch.x - touch.startX, touch.y - touch.startY) >= DRAG_THRESHOLD;
      if (isMoving) roleNode.worldPosition = touch;
    });
    roleNode.on('touchCancel', (touch: Touch) => {
      if (touch === held) letGo();
    });
    roleNode.on('touchEnd', (touch: Touch) => {
      if (touch !== held) return;
      letGo();
      const target = slots.findIndex(slot => inRect(slot.node.worldBox, touch));
      if (!isMoving) hands.onTap(index);
      else if (target >= 0) hands.onDrop(index, target);
    });
  }
}
