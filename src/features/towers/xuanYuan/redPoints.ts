import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "xuanyuan". */
export class RedPointXuanYuan extends RedPointCompBase {}
