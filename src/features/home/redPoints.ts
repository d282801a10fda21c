import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "shuiyuedongtian". */
export class RedPointShuiYueDongTian extends RedPointCompBase {}

/** Keys that begin with "homeSecret". */
export class RedPointHomeSecret extends RedPointCompBase {}
