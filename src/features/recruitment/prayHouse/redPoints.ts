import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "prayHouse". */
export class RedPointPrayHouse extends RedPointCompBase {}
