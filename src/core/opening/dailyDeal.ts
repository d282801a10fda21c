/** The function of the deals; their button has another id. */
export const DAILY_DEAL_FUNCTION = 1069;
