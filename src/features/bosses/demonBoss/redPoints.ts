import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "demonBoss". */
export class RedPointDemonBoss extends RedPointCompBase {}
