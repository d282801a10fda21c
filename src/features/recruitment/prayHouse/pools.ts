import { numbersOf } from '#config/numbers';
import { dal } from '#core/dal';
import { KnownItem } from '#enums';

export interface Pool {
  readonly poolType: number;
  /** The incense that it takes. */
  readonly ticket: number;
  /** Rows of "recruit". */
  readonly one: number;
  readonly ten: number;
  /** What its bowl plays in a draw. */
  readonly animation: string;
}

/** The three bowls, from the plainest. Screens know them by their index. */
export const pools: readonly Pool[] = [
  { poolType: 18, ticket: KnownItem.ACTIVITY_TICKET, one: 38, ten: 41, animation: 'juqibaokai_qing' },
  { poolType: 19, ticket: KnownItem.FINE_ACTIVITY_TICKET, one: 39, ten: 42, animation: 'juqibaokai_zi' },
  { poolType: 20, ticket: KnownItem.GREAT_ACTIVITY_TICKET, one: 40, ten: 43, animation: 'juqibaokai_hong' },
];

export const bowlNameKey = (index: number): string => `prayHouse.bowl${index + 1}`;

/** Who comes for sure, and after how many more draws at the latest. */
export function guaranteeOf({ poolType }: Pool): { roleId: number; drawsLeft: number } {
  const row = dal.tploader.recruitTpl.getRecruitConfigsByPoolType(poolType);
  const [roleId = 0, within = 0] = numbersOf(row?.roleIdNum(), '_');
  return { roleId, drawsLeft: within - (dal.recruit.recruitFloorNumQywInfo.get(poolType) ?? 0) };
}
