import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "lunjiantai". */
export class RedPointLunjiantai extends RedPointCompBase {}
