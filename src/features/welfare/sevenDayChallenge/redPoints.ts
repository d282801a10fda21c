import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "sevenDayChallenge". */
export class RedPointSevenDayChallenge extends RedPointCompBase {}
