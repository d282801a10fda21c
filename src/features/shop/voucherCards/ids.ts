/** The cards that pay vouchers, from the cheapest. Vouchers cannot buy them. */
export const VOUCHER_CARDS: readonly number[] = [205, 206, 207];
