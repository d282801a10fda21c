import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "privilege". */
export class RedPointPrivilege extends RedPointCompBase {}

/** Keys that begin with "gmVip". */
export class RedPointGmVip extends RedPointCompBase {}
