import { elements } from '#config/elements';
import type { TableSet } from '#config/TableSet';
import { goods, type RewardItem, resource, thingOf } from '#core/text/rewards';
import { EHeadResType, EQualityType, KnownItem } from '#enums';
import { equipRowOf } from '#roles/rules/equipment';

// What the altar asks and gives, for its screens and for the server.

/** Only the plainest roles are dismissed; the others are spent on rises. */
export const DISMISSED_QUALITY = EQualityType.FANTI;
export const LOWEST_REBORN = EQualityType.GUANHAI;

export const washingPrice = ({ constantTpl }: TableSet): RewardItem =>
  resource(EHeadResType.LING_SHI, constantTpl.getConstantValue('role.washing.sycee'));

export function rebirthPrice({ constantTpl }: TableSet, quality: EQualityType): RewardItem {
  return quality >= constantTpl.getConstantValue('role.reborn.compute.num.quality')
    ? goods(KnownItem.REBIRTH_GRASS, constantTpl.getConstantValue('role.reborn.costNum'))
    : resource(EHeadResType.LING_SHI, constantTpl.getConstantValue('role.reborn.sycee'));
}

/** The row of its hardening level holds all of it. */
export function pieceReturns(tables: TableSet, { id, level }: { id: number; level: number }): RewardItem[] {
  const group = equipRowOf(tables, id)?.intensifyId() ?? 0;
  const row = tables.roleEquipIntensifyTpl.getRoleEquipIntensifyTpl(group, level);
  return elements(row, 'back').map(thingOf);
}

/** What a destiny grid returns: its own worth first, with all that its levels have cost. */
export function gridReturns(tables: TableSet, { id, level }: { id: number; level: number }): RewardItem[] {
  const itemTpl = tables.itemTpl.getItem(id);
  if (!itemTpl) return [];
  const destinyGridTpl = tables.destinyGridTpl.getDestinyGridTpl(id);
  return tables.destinyGridResolveTpl
    .getArriveLevelCost({ itemTpl, destinyGridTpl, level })
    .flatMap(cost => (cost?.amount ? [{ type: cost.type, itemId: cost.itemId, number: cost.amount }] : []));
}
