/** A computed number without the digits that nobody reads: "28.999999999999996" is 29. */
export const FixNumber = (text: string | number): string => String(Number(Number(text).toFixed(3)));
