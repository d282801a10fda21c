import { clamp, type Vec2 } from '#engine';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { BOSS } from '../fighters/bosses';

export interface Box {
  readonly left: number;
  readonly right: number;
  readonly bottom: number;
  readonly top: number;
}

/** The room that a usual fighter takes in the picture, with its bar, measured from its feet. */
const USUAL = { aside: 68, below: 24, above: 172 };
/** Half the width of the sign that rises behind a caster. */
export const HALO = 126;

/** The part of the picture that a fighter takes where it now stands. */
export function boxOf({ node, roleInfo: { isBoss, isSelf } }: BattleRoleItem, halo = 0): Box {
  const { aside, below, above } = isBoss ? BOSS.box : { ...USUAL, aside: Math.max(halo, USUAL.aside) };
  const x = node.x + (isBoss ? BOSS.x * (isSelf ? 1 : -1) : 0);
  return { left: x - aside, right: x + aside, bottom: node.y - below, top: node.y + above };
}

/** Where the camera looks, and how near, so that all boxes fill the room. */
export function frame(
  boxes: readonly Box[],
  room: Box,
  nearest: number,
): { readonly focus: Vec2; readonly scale: number } {
  const [left, right] = [Math.min(...boxes.map(box => box.left)), Math.max(...boxes.map(box => box.right))];
  const [bottom, top] = [Math.min(...boxes.map(box => box.bottom)), Math.max(...boxes.map(box => box.top))];
  const fitting = Math.min((room.right - room.left) / (right - left), (room.top - room.bottom) / (top - bottom));
  const scale = clamp(fitting, 1, nearest);
  const focus = {
    x: (scale * (left + right) - room.left - room.right) / 2,
    y: (scale * (bottom + top) - room.bottom - room.top) / 2,
  };
  return { focus, scale };
}
