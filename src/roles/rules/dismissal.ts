import type { TableSet } from '#config/TableSet';
import { parseRewardItemList, type RewardItem, resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';

/** What so many dismissed roles give, at the altar or straight from a draw. */
export function dismissalYield({ constantTpl }: Pick<TableSet, 'constantTpl'>, count: number): RewardItem[] {
  if (count === 0) return [];
  const fate = resource(EHeadResType.FATE, constantTpl.getConstantValue('role.resolve.fate.number'));
  const items = parseRewardItemList(constantTpl.getConstantValueStr('role.resolve.fate.item'));
  return [fate, ...items].map(thing => ({ ...thing, number: thing.number * count }));
}
