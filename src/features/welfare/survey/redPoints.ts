import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "answer". */
export class RedPointAnswer extends RedPointCompBase {}
