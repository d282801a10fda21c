import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "climb". */
export class RedPointClimb extends RedPointCompBase {}
