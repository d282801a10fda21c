import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EHeadResType, EItemType } from '#enums';

/** The role whose pieces a reward is; null for any other reward. */
export function roleOfPieces(reward: tpl.RewardInfo): tpl.RoleTpl | null {
  const { itemTpl, roleTpl } = dal.tploader;
  const item = reward.type() === EHeadResType.GOODS ? itemTpl.getItem(reward.id()) : null;
  const pieces = item?.type() === EItemType.ROLE_SOUL ? item.prop() : null;
  return pieces ? roleTpl.getRoleTpl(pieces.usable()) : null;
}
