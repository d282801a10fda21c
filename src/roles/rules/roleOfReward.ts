import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { EHeadResType, EItemType } from '#enums';

type Tables = Pick<TableSet, 'itemTpl' | 'roleTpl'>;

/** The role that a reward brings, whole or in pieces; null for any other reward. */
export function roleOfReward({ itemTpl, roleTpl }: Tables, reward: tpl.RewardInfo | null): tpl.RoleTpl | null {
  if (reward?.type() === EHeadResType.ROLE) return roleTpl.getRoleTpl(reward.id());
  const item = reward?.type() === EHeadResType.GOODS ? itemTpl.getItem(reward.id()) : null;
  // Other items name something else in that field, such as a gift pack.
  return item?.type() === EItemType.ROLE_SOUL ? roleTpl.getRoleTpl(item.prop()?.usable() ?? 0) : null;
}
