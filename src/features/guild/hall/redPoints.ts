import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "factionMadal". */
export class RedPointFactionMadal extends RedPointCompBase {}

/** Keys that begin with "xianZuBiYou". */
export class RedPointXianZuBiYou extends RedPointCompBase {}
