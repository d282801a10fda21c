import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "normalSign". */
export class RedPointNormalSign extends RedPointCompBase {}

/** Keys that begin with "noviceSign". */
export class RedPointNoviceSign extends RedPointCompBase {}
