import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "nurturanceGift". */
export class RedPointNurturanceGift extends RedPointCompBase {}
