/** The smallest of the first gifts. It is the first of the pay gifts, too. */
export const FIRST_GIFT = 1;
