/** So many 1/10000 of an amount. Dividing comes last, or results that should be whole would be rounded down by one. */
export const shareOf = (amount: number, share: number): number => (amount * share) / 10000;
