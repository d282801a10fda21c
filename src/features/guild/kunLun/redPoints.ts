import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "kunlun". */
export class RedPointKunLun extends RedPointCompBase {}
