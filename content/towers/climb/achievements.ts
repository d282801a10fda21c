import type { Rows } from '#content/compiler/Feature';
import { Item } from '#content/ids';
import { goods, resource } from '#content/write';
import { EHeadResType as Res } from '#enums';

/** Each names a layer and on how many of the five mountains it must be reached. */
const goals: readonly (readonly [layer: number, mountains: number, text: string])[] = [
  [10, 1, '任意一座山登上10层'],
  [20, 2, '任意两座山登上20层'],
  [30, 1, '任意一座山登上30层'],
  [30, 3, '任意三座山登上30层'],
  [50, 1, '任意一座山登上50层'],
  [40, 5, '五座山皆登上40层'],
  [60, 3, '任意三座山登上60层'],
  [100, 1, '任意一座山登上100层'],
  [70, 5, '五座山皆登上70层'],
  [100, 3, '任意三座山登上100层'],
  [100, 5, '五座山皆登上100层'],
];

export const climbAchievement: Rows<'climbAchievement'> = goals.map(([layer, targetValue, text], i) => ({
  id: i + 1,
  layer,
  targetValue,
  text,
  reward: [resource(Res.LING_SHI, 50 * (i + 1)), goods(Item.RECRUIT_TICKET, 1 + Math.floor(i / 2))],
}));
