import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "godfight". */
export class RedPointGodFight extends RedPointCompBase {}
