import { ECampType as Camp, EGeniusType, EQualityType, ESex, EOutlineType as Outline } from '#enums';
import { roleAttributes } from '../battle';
import { skill } from '../battle/kit';
import type { RoleIdea } from '../battle/roles';
import type { SkillRow } from '../battle/rows';
import type { Rows } from '../compiler/Feature';
import { creatureKits } from './creatureKits';

/** What waits off the road: it has its own arts, and the strength of a creature of the road. */
export interface Creature {
  readonly id: number;
  readonly name: string;
  readonly camp: Camp;
  readonly outline: Outline;
  readonly sex: ESex;
  readonly story: string;
}

const { WARRIOR, ZEN, TAOISM, CONFUCIANIST } = Camp;
const { ATTACK, DEFENSE, CURE, CONTROL, FEATHER } = Outline;
const { MALE, FEMALE } = ESex;

/** Old things that came back when the lamps went out. */
export const Ancient = {
  RUST: 2201,
  CLERK: 2202,
  GRANNY: 2203,
  GAMBLER: 2204,
  STELE: 2205,
  CRANE: 2206,
  TURTLE: 2207,
  HALF_SWORD: 2208,
} as const;

// biome-ignore format: one creature a line reads better
const rows: readonly (readonly [id: number, name: string, camp: Camp, outline: Outline, sex: ESex, story: string])[] = [
  [Ancient.RUST, '锈将军', WARRIOR, ATTACK, MALE, '古战场上没人收的兵器攒成的一个人。走路叮当响，所以从不偷袭。'],
  [Ancient.CLERK, '错命书吏', CONFUCIANIST, CONTROL, MALE, '在命簿上写错过一个字，从此有个渔夫每天早上醒来都是皇帝。'],
  [Ancient.GRANNY, '三更婆婆', TAOISM, CURE, FEMALE, '替人把昨天缝到明天上，针脚很密，中间少的那一天归她。'],
  [Ancient.GAMBLER, '掷骰河神', ZEN, FEATHER, MALE, '河道每年改一次，改去哪边由他掷出来。下游的人也买了骰子。'],
  [Ancient.STELE, '无字碑', ZEN, DEFENSE, MALE, '立碑的人忘了要写什么，碑替他想了一千年，越想越气。'],
  [Ancient.CRANE, '食字鹤', TAOISM, FEATHER, FEMALE, '专吃书里的动词。被它读过的故事，人都还在，只是不动了。'],
  [Ancient.TURTLE, '校书老鼋', CONFUCIANIST, DEFENSE, MALE, '驮着一部书改了八百年错字，改完最后一个，发现开头又错了。'],
  [Ancient.HALF_SWORD, '半截剑', WARRIOR, ATTACK, FEMALE, '断成两截，另一截嫁了人。她逢人便问：你看见我的尖了吗？'],

  [2211, '讨债年兽', WARRIOR, ATTACK, MALE, '年关只来一次，利息是平时攒下的。红纸没有用，它认识字。'],
  [2212, '八百里加急', TAOISM, FEATHER, MALE, '一匹跑死了还在跑的驿马。信早已过期，收信的朝廷也是。'],
  [2213, '更夫的影子', CONFUCIANIST, CONTROL, MALE, '更夫回家睡了，影子没有。它敲的是第六更。'],
  [2214, '倒坐菩萨', ZEN, DEFENSE, FEMALE, '问她何故倒坐，她说是众生不肯回头。问她能否让路，她说不能。'],

  [2221, '守门石狮', ZEN, DEFENSE, MALE, '左边那只。右边那只去年走了，它一个人守两边，脾气不好。'],
  [2222, '偷钟猿', WARRIOR, ATTACK, MALE, '捂着耳朵去偷钟，偷成了，只是到现在都不敢把手放下来。'],
  [2223, '半山雾', TAOISM, CONTROL, FEMALE, '早晨上山，傍晚下山，顺路带走一两个没系鞋带的弟子。'],
  [2224, '镇山碑', CONFUCIANIST, DEFENSE, MALE, '当年立来镇山，如今山很安静，它自己闲得慌。'],
  [2225, '棋瘾祖师', TAOISM, CONTROL, MALE, '宗门开山祖师留在棋盘边的执念。赢他一盘可以走。至今没人走成，棋盘上长出了蘑菇。'],
  [2226, '山', ZEN, DEFENSE, MALE, '就是这座山。它说诸位在它背上吵了这些年，今天想翻个身。'],

  [2231, '妄言魔', CONFUCIANIST, CONTROL, MALE, '说过的大话都住在它肚子里，个个比原话更大。'],
  [2232, '贪睡魔', ZEN, CURE, FEMALE, '再睡一刻。再睡一刻。再睡一刻。'],
  [2233, '攀比魔', WARRIOR, ATTACK, MALE, '你有的它都有，而且比你的大一点点。'],
  [2234, '拖延魔', TAOISM, DEFENSE, MALE, '本该三百年前就来作乱，一直没准备好。'],
  [2235, '较真魔', CONFUCIANIST, FEATHER, FEMALE, '严格来说它不是魔，它会花两个时辰向你说明这一点。'],
  [2236, '无聊魔', TAOISM, ATTACK, MALE, '一个人待在山洞里久了，就会有它。两个人也会，只是慢些。'],

  [2241, '浑沌', TAOISM, DEFENSE, MALE, '没有七窍，很好客。上次有人好心替它凿，之后它就不太好客了。'],
  [2242, '头一场雨', CONFUCIANIST, CONTROL, FEMALE, '天地间下的第一场雨，还没学会什么时候该停。'],
  [2243, '火种', WARRIOR, ATTACK, MALE, '第一团火。它不坏，只是没见过不能烧的东西。'],
  [2244, '还没有名字的兽', ZEN, FEATHER, FEMALE, '万物得名那天它迟到了，至今填表都很麻烦。'],
];

export const creatures: ReadonlyMap<number, Creature> = new Map(
  rows.map(([id, name, camp, outline, sex, story]) => [id, { id, name, camp, outline, sex, story }]),
);

const baseOf = (id: number) => 100 * id + 10;

export const creatureSkill = (id: number): number => baseOf(id) + 1;

export const creatureSkills: readonly SkillRow[] = rows.flatMap(([id]) =>
  skill(baseOf(id), creatureKits[id], { displayId: baseOf(id) }, 1),
);

/** Nobody can own them. */
export const creatureRoles: Rows<'role'> = [...creatures.values()].map(({ id, name, camp, outline, sex, story }) => ({
  id,
  name,
  sex,
  quality: EQualityType.FANTI,
  qualityMax: EQualityType.FANTI,
  genius: EGeniusType.NONE,
  outline,
  camp,
  ...roleAttributes({ outline, genius: EGeniusType.NONE } as RoleIdea),
  skill: creatureSkill(id),
  serverSkill: {},
  description: story,
  image: id,
  posRolePaint: { x: 0, y: 0, scale: 1 },
}));
