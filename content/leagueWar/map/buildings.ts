import { BuildType } from '#features/leagueWar/map/warMapFile';

interface Kind {
  readonly res: string;
  readonly buildType?: string;
  readonly hp: number;
  readonly score: number;
  /** In the order in which the plan is read. */
  readonly names: string;
}

/** By their letters in the plan, from the rim to the middle. */
// biome-ignore format: a table
export const kinds: Readonly<Record<string, Kind>> = {
  M: { res: 'camp', buildType: BuildType.MAIN, hp: 3000, score: 100, names: '北辰大营 白虎大营 青龙大营 赤霄大营 朱雀大营' },
  F: { res: 'farm', hp: 200, score: 10, names: '早稻田 晚稻田 茯苓圃 当归圃 莲藕塘 桑麻坞 芝草坡 荞麦岭 老茶园 萝卜地' },
  T: { res: 'tower', hp: 400, score: 20, names: '望北楼 听风楼 迎曦楼 落霞楼 数雁楼' },
  K: { res: 'market', hp: 400, score: 30, names: '灯草集 骡马市 纸伞街 盐茶墟 三文渡' },
  O: { res: 'mine', hp: 300, score: 20, names: '玄铁矿 寒玉矿 白银坑 青铜坑 云母洞 朱砂洞 火石窑 紫晶窟 赤金沟 硫黄沟' },
  S: { res: 'spring', hp: 500, score: 40, names: '洗剑泉 漱玉泉 不冻泉 煮茶泉 照影泉' },
  P: { res: 'pass', hp: 600, score: 50, names: '雁回关 铁锁关 一线关 留步关 问名关' },
  A: { res: 'altar', hp: 800, score: 80, names: '玄水坛 锐金坛 青木坛 厚土坛 离火坛' },
  H: { res: 'hall', buildType: BuildType.HALL, hp: 2000, score: 300, names: '中央大殿' },
};

/** `number` counts the buildings of a kind from 1. */
export const nameKey = ({ res }: Kind, number: number): string => `slg.building.${res}${number}`;

export const buildingNames: Readonly<Record<string, string>> = Object.fromEntries(
  Object.values(kinds).flatMap(kind => kind.names.split(' ').map((name, i) => [nameKey(kind, i + 1), name])),
);
