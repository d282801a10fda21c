export const StreetTab = { GIFTS: '1', TASKS: '2', BOARD: '3', DAYS: '4' } as const;
