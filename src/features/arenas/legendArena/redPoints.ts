import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "arenaLegend". */
export class RedPointArenaLegend extends RedPointCompBase {}
