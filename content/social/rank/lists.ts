import type { Row, Rows } from '#content/compiler/Feature';
import { Item, stageId } from '#content/ids';
import { goods, resource } from '#content/write';
import { ERankType as Rank, EHeadResType as Res } from '#enums';

interface List {
  readonly type: Rank;
  readonly name: string;
  /** What a value of the list is. */
  readonly value: string;
  readonly functionId?: number;
  /** Values whose first owner is remembered; from then on everybody gains something, too. */
  readonly goals?: readonly number[];
  /** How a goal reads. */
  readonly goal?: string;
}

const road = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(chapter => stageId(chapter, chapter === 1 ? 5 : 10));

export const lists: readonly List[] = [
  {
    type: Rank.TYPE102,
    name: '战力',
    value: '战力',
    goals: [3000, 8000, 15_000, 25_000, 40_000, 70_000, 120_000, 200_000],
    goal: '首位战力达到{0}的守灯人',
  },
  { type: Rank.TYPE201, name: '历练', value: '关卡', goals: road, goal: '首位通关历练{0}的守灯人' },
  {
    type: Rank.TYPE202,
    name: '不周山',
    value: '层数',
    functionId: 116,
    goals: [10, 30, 60, 100, 150, 200],
    goal: '首位登上不周山{0}层的守灯人',
  },
  {
    type: Rank.TYPE_237,
    name: '归墟',
    value: '层数',
    functionId: 106,
    goals: [10, 30, 50, 70, 100],
    goal: '首位下到归墟{0}层的守灯人',
  },
  {
    type: Rank.TYPE_244,
    name: '洪荒',
    value: '星数',
    functionId: 1003,
    goals: [30, 90, 150, 240, 360],
    goal: '首位在洪荒摘得{0}颗星的守灯人',
  },
  {
    type: Rank.TYPE30001,
    name: '无尽塔',
    value: '层数',
    goals: [70, 140, 280, 420, 560],
    goal: '首位登塔{0}层的守灯人',
  },
  {
    type: Rank.TYPE113,
    name: '侠客',
    value: '积分',
    goals: [300, 800, 1500, 2500, 4000, 6000],
    goal: '首位侠客积分达到{0}的守灯人',
  },
  { type: Rank.TYPE107, name: '仙家侠客', value: '积分' },
  { type: Rank.TYPE108, name: '皇族侠客', value: '积分' },
  { type: Rank.TYPE109, name: '兵家侠客', value: '积分' },
  { type: Rank.TYPE110, name: '禅门侠客', value: '积分' },
  { type: Rank.TYPE111, name: '道门侠客', value: '积分' },
  { type: Rank.TYPE112, name: '儒门侠客', value: '积分' },
  { type: Rank.TYPE203, name: '论剑峰', value: '积分', functionId: 122 },
  { type: Rank.TYPE209, name: '万仙证道', value: '积分' },
  { type: Rank.TYPE_231, name: '断戟峰', value: '层数', functionId: 116 },
  { type: Rank.TYPE_232, name: '无门山', value: '层数', functionId: 116 },
  { type: Rank.TYPE_233, name: '漂云岭', value: '层数', functionId: 116 },
  { type: Rank.TYPE_234, name: '藏锋崖', value: '层数', functionId: 116 },
  { type: Rank.TYPE_235, name: '传奇论剑', value: '积分', functionId: 1001 },
  { type: Rank.TYPE_236, name: '三生石', value: '星数' },
  { type: Rank.TYPE_239, name: '荣耀殿', value: '名次', functionId: 1030 },
  { type: Rank.TYPE_242, name: '心愿之约', value: '伤害' },
  { type: Rank.TYPE_245, name: '谷口石碑', value: '请人次数' },
  { type: Rank.TYPE10011, name: '勤勉勋章', value: '活跃' },
  { type: Rank.TYPE10012, name: '镇山勋章', value: '挑战次数' },
  { type: Rank.TYPE10013, name: '远行勋章', value: '关卡' },
  { type: Rank.TYPE10014, name: '同心勋章', value: '侠客数' },
  { type: Rank.TYPE10015, name: '相助勋章', value: '相助次数' },
  { type: Rank.TYPE30002, name: '盟战', value: '积分' },
  { type: Rank.TYPE30003, name: '盟战个人', value: '积分' },
];

export const RankConfig: Rows<'RankConfig'> = lists.map(({ type, name, value, functionId }, sort) => ({
  rankType: type,
  name: `${name}榜`,
  tip: `按${value}排名，同分者先到的在前`,
  topTip: `${name}榜第一人`,
  cellDes: value,
  openFunctionId: functionId,
  maxAmount: 1000,
  sort,
  dailyLikeTimes: 3,
  likeReward: [resource(Res.COIN, 5000)],
  showAmount: 100,
}));

export const rankReward: Rows<'rankReward'> = lists.flatMap(({ type, goals = [] }) =>
  goals.map(
    (param, i): Row<'rankReward'> => ({
      id: 100 * type + i + 1,
      type,
      param,
      rewards: [resource(Res.LING_SHI, 20 * (i + 1))],
      firstRewards: [goods(Item.RECRUIT_TICKET, i + 1)],
    }),
  ),
);
