import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "exorcism". */
export class RedPointExorcism extends RedPointCompBase {}
