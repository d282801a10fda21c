import { ItemIconParamsInfo } from '#config/values';
import type { EHeadResType } from '#enums';

/** A prize of a gift day. */
export interface Prize {
  /** Its place in the day's list, from 0. */
  readonly idx: number;
  readonly type: EHeadResType;
  readonly id: number;
  readonly num: number;
}

export const iconOfPrize = ({ type, id, num }: Prize): ItemIconParamsInfo => new ItemIconParamsInfo(type, id, num);
