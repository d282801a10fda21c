import { ItemIconParamsInfo, type RoleEquipIconOptions } from '#config/values';
import type { Vec2 } from '#engine';

export interface TipsRequest {
  readonly itemData: ItemIconParamsInfo;
  /** The place on the screen of what was tapped. */
  readonly pos: Vec2;
  /** Offers the ways to gain it. */
  readonly showGain: boolean;
}

/** Asks for the tips of a thing itself, without the amount and the marks of the icon that was tapped. */
export function tipsRequest(
  { type, itemId }: Pick<ItemIconParamsInfo, 'type' | 'itemId'>,
  pos: Vec2,
  roleEquipOptions?: RoleEquipIconOptions,
): TipsRequest {
  const options = { showName: false, canTouch: false, scale: 0.8, roleEquipOptions };
  return { itemData: new ItemIconParamsInfo(type, itemId, 0, options), pos, showGain: false };
}
