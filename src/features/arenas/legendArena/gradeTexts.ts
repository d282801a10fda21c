import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';

export function gradeName(grade: number): string {
  const row = dal.tploader.legendArenaGradeTpl.getLegendArenaGradeTpl(grade);
  return row ? Locale(row.name()) : '';
}

export const leastQualityName = (row: tpl.LegendArenaGradeTpl): string => Locale(`RoleQualityStr.${row.roleQuality()}`);
