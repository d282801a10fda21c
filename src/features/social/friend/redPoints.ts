import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "friend". */
export class RedPointFriend extends RedPointCompBase {}
