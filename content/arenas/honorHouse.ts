import { EHeadResType as Res } from '#enums';
import type { Rows } from '../compiler/Feature';
import { Item } from '../ids';
import { goods, resource } from '../write';

const ranges: readonly (readonly [begin: number, end: number])[] = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 30],
  [31, 100],
  [101, 300],
  [301, 1000],
];

export const honorHouseRankReward: Rows<'honorHouseRankReward'> = ranges.map(([beginRank, endRank], i) => ({
  id: i + 1,
  beginRank,
  endRank,
  rewards: [
    resource(Res.GOD_FIGHT_MERIT, 60 * (ranges.length - i)),
    resource(Res.LING_SHI, 80 * (ranges.length - i)),
    goods(Item.AWAKENING_STONE, ranges.length - i),
  ],
}));
