import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';

/** The demon itself, among its line-up. */
export const bossUnitOf = (row: tpl.GuildExorcismBossTpl) =>
  dal.tploader.npcInstance.getTpl(elements(row, 'bossFormation')[row.bossIndex() - 1] ?? 0);

export function bossNameOf(row: tpl.GuildExorcismBossTpl): string {
  const unit = bossUnitOf(row);
  return `${LocaleDesc(dal.tploader.roleTpl.getRoleTpl(unit.roleId())?.name())} Lv.${unit.level()}`;
}
