import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "dailyDeal". */
export class RedPointDailyDeal extends RedPointCompBase {}

/** Keys that begin with "totalRecharge". */
export class RedPointTotalRecharge extends RedPointCompBase {}
