/** The card whose benefits `PrivilegeInfo` adds to the others. */
export const PRIVILEGE_CARD = 204;
