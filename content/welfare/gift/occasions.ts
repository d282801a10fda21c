/** What brings a limited gift about: `type` of its row. */
export const After = { DEFEAT: 1, RISE: 2, RECRUIT: 3, CHAPTER: 4 } as const;

/** When a recommended gift can be bought again: `resetType` of its row. */
export const Reset = { NEVER: 0, DAILY: 1, WEEKLY: 2 } as const;
