import { EActivityType as Activity } from '#enums';
import type { Rows } from '../compiler/Feature';
import { firstId } from '../ids';

/** One activity of each kind, known by the number of its kind. Days count from the first one of the realm. */
const runs: readonly (readonly [activity: Activity, name: string, openDay: number, keepDay: number, host: number])[] = [
  [Activity.GUI_GU_FREELY, '鬼谷奇行', 1, 14, 1021],
  [Activity.SMELT_MEDAL, '百炼徽章', 1, 7, 1002],
  [Activity.WISH_LIST, '心愿之约', 1, 7, 1012],
  [Activity.ARMOR_BOOK, '战甲宝典', 1, 14, 1035],
  [Activity.WITCH_ADVENTURE, '花灯街', 1, 7, 1015],
  [Activity.PRAY_HOUSE, '祈灵阁', 1, 7, 1024],
  [Activity.OPENING_CEREMONY, '开山大典', 1, 7, 1022],
];

export const activity: Rows<'activity'> = runs.map(([activityId, name, openDay, keepDay, showRole]) => ({
  activityId,
  type: activityId,
  openDay,
  keepDay,
  name,
  showRole,
}));

export const hostOf = (activity: Activity): number => runs.find(([id]) => id === activity)![4];

/** Where the numbers of an activity's own tasks, gifts and days begin. */
export const firstOf = (activity: Activity): number => firstId.activity + 10_000 * activity;
