import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "noviceSign". */
export class RedPointNoviceSign extends RedPointCompBase {}
