import { EHeadResType, EQualityType } from '#enums';
import { dal } from '../dal';

/** The quality of what a reward gives: an item, a role or a resource. */
export function GetRewardQuality(id: number, type: EHeadResType): number {
  const { itemTpl, roleTpl, resourceTpl } = dal.tploader;
  if (type === EHeadResType.GOODS) return itemTpl.getItem(id)?.quality() ?? 0;
  if (type === EHeadResType.ROLE) return roleTpl.getRoleTpl(id)?.quality() ?? 0;
  return resourceTpl.getResourceTpl(type).quality();
}

/** The grade, from 1, that frames and backgrounds tell apart: the realms above `highest` look alike. */
export const getShowQuality = (quality: number, highest = EQualityType.XIANREN): number =>
  Math.min(Math.max(quality, 1), highest);
