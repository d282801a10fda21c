import { EHeadResType } from '#enums';

/** Whether a cost of an awakening is a twin: another piece of the same item. It takes no other goods from the bag. */
export const isTwin = (type: EHeadResType): boolean => type === EHeadResType.GOODS;
