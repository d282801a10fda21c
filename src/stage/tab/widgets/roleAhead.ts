import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { roleOfReward } from '#roles/rules/roleOfReward';

/** The role that a group of the journey of fate brings, whole or in pieces; else that of the next group which brings one. */
export function roleAhead(tables: TableSet, groupId: number): tpl.RoleTpl | undefined {
  const [first] = tables.fateTravelReward.getTaskGroupList(groupId);
  if (!first) return undefined;
  return roleOfReward(tables, first.reward(0)) ?? roleAhead(tables, groupId + 1);
}
