import type { TableSet } from '#config/TableSet';
import { EWeekMonthGiftType as Kind } from '#enums';

/** A gift's `limit` where everybody may buy it. */
export const NO_CONDITION = '0';

const functions: { readonly [K in Kind]?: number } = { [Kind.Day]: 1014, [Kind.Week]: 1015, [Kind.Month]: 1016 };

/** The function that a kind of gifts needs; 0 for none. */
export const functionOfGifts = (kind: Kind): number => functions[kind] ?? 0;

/** On how many days, from the day of registration, the newcomers' gifts are sold. */
export const rookieDays = ({ constantTpl }: Pick<TableSet, 'constantTpl'>): number =>
  constantTpl.getConstantValue('guild.gift.time');
