/** Characters that a player's name may have at most. */
export const NAME_LENGTH = 12;
/** Characters that a signature may have at most. */
export const SIGNATURE_LENGTH = 80;
