import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "xianyuanbang". */
export class RedPointXianYuanBang extends RedPointCompBase {}
