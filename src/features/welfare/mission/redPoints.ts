import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "mission". */
export class RedPointMission extends RedPointCompBase {}

/** Keys that begin with "openServerCelebration". */
export class RedPointOpenServerCelebration extends RedPointCompBase {}
