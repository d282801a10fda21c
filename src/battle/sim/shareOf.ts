/**
 * Returns `share`, in 1/10000, of an amount. Divides last: otherwise, some results that should be whole would come out
 * just below, and be rounded down.
 */
export const shareOf = (amount: number, share: number): number => (amount * share) / 10000;
