import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "miniGame". */
export class RedPointMiniGame extends RedPointCompBase {}
