/** On the card of a book that waits: "jihuo" to be activated, "shengji" to be raised. */
export const BOOK_HINT = 'spine/ui/tujian/hint';
