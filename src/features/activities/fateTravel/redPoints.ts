import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "fateTravel". */
export class RedPointFateTravel extends RedPointCompBase {}
