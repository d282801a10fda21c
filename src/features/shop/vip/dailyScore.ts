import type { TableSet } from '#config/TableSet';

/** The daily VIP score after logins on this number of days in a row. The table's last day holds for all later ones. */
export function dailyVipScore({ constantTpl }: Pick<TableSet, 'constantTpl'>, loginDays: number): number {
  const entries = constantTpl.getConstantPairs('vip.daily.score');
  const [, score = 0] = entries.findLast(([day]) => day <= loginDays) ?? [];
  return score;
}
