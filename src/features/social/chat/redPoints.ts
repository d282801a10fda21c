import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "redPointChat". */
export class RedPointChat extends RedPointCompBase {}
