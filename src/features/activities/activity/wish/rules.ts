/** The `module` of each task list. */
export const WishTasks = { DRAWS: 1, BOSS: 2 } as const;

/** The `activityId` of the rows that pay the ranking. */
export const WISH_TIERS = 0;
