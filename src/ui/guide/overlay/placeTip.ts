import { clamp, type Rect, type Size, type Vec2 } from '#engine';
import { EGuidePopupDirectionType as Side } from '#enums';
import type { GuideTarget } from '../steps/records';

const MARGIN = 16;
/** Distance by which a tip reaches over the target's middle where it has to leave one side free. */
const OVERHANG = 50;

interface Wishes extends Pick<GuideTarget, 'popupDirectionType' | 'isTipBelow'> {
  /** Where the target is to be dragged, from its middle: that side stays free. */
  readonly drag?: Vec2;
}

/** The middle of a tip: on the side of the hole that has more room, `gap` away from it, and within the screen. */
export function placeTip(tip: Size, hole: Rect, screen: Size, gap: number, wishes: Wishes): Vec2 {
  const { popupDirectionType: side, drag } = wishes;
  const middle = { x: hole.x + hole.width / 2, y: hole.y + hole.height / 2 };
  const isLeft = side ? side === Side.LEFT : middle.x >= 0;
  const shift = side ? tip.width / 2 - OVERHANG : tip.width / 4;
  const x = middle.x + (isLeft ? -shift : shift);
  const isBelow = drag ? drag.y > 0 : middle.y >= 0 || wishes.isTipBelow;
  const y = middle.y + (isBelow ? -1 : 1) * (hole.height / 2 + gap + tip.height / 2);
  const reach = { x: (screen.width - tip.width) / 2 - MARGIN, y: (screen.height - tip.height) / 2 - MARGIN };
  return { x: clamp(x, -reach.x, reach.x), y: clamp(y, -reach.y, reach.y) };
}
