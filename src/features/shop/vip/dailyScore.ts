import type { TableSet } from '#config/TableSet';

/** The VIP score for so many days of logins in a row. The table's last day holds for all later ones. */
export function dailyVipScore({ constantTpl }: Pick<TableSet, 'constantTpl'>, loginDays: number): number {
  const entries = constantTpl
    .getConstantValueStr('vip.daily.score')
    .split('|')
    .map(entry => entry.split('_').map(Number));
  const [, score = 0] = entries.findLast(([day]) => day <= loginDays) ?? [];
  return score;
}
