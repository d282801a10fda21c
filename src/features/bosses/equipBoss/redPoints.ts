import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "equipBoss". */
export class RedPointEquipBoss extends RedPointCompBase {}
