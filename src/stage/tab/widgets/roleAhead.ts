import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { EHeadResType } from '#enums';

function roleIdOf({ itemTpl }: TableSet, prize: tpl.RewardInfo | null): number {
  if (prize?.type() === EHeadResType.ROLE) return prize.id();
  return prize?.type() === EHeadResType.GOODS ? (itemTpl.getItem(prize.id())?.prop()?.usable() ?? 0) : 0;
}

/** The role that a group of the journey of fate brings, whole or in pieces; else that of the next group which brings one. */
export function roleAhead(tables: TableSet, groupId: number): tpl.RoleTpl | undefined {
  const [first] = tables.fateTravelReward.getTaskGroupList(groupId);
  if (!first) return undefined;
  const role = tables.roleTpl.getRoleTpl(roleIdOf(tables, first.reward(0)));
  return role?.id() ? role : roleAhead(tables, groupId + 1);
}
