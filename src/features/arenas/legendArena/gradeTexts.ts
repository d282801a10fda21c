import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { getRoleQualityName } from '#core/text/roleNames';

export function gradeName(grade: number): string {
  const row = dal.tploader.legendArenaGradeTpl.getLegendArenaGradeTpl(grade);
  return row ? LocaleDesc(row.name()) : '';
}

export const leastQualityName = (row: tpl.LegendArenaGradeTpl): string => getRoleQualityName(row.roleQuality());
