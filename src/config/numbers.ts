type RowText = string | null | undefined;

/** The numbers of a text such as "1,2,3". */
export const numbersOf = (text: RowText, mark = ','): number[] => (text ? text.split(mark).map(Number) : []);

/** The numbers of a text such as "1_20|2_50", group by group. */
export const numberGroups = (text: RowText): number[][] =>
  (text ?? '')
    .split('|')
    .filter(Boolean)
    .map(group => numbersOf(group, '_'));
