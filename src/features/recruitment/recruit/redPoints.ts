import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "recruit". */
export class RedPointRecruit extends RedPointCompBase {}
