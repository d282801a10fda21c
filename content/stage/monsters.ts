import { WICK_IMAGE } from '#art/creatures/ids';
import { KEEPER_IMAGE } from '#art/heroes';
import { PLAYER_ROLE } from '#content/ids';
import { ECampType as Camp, EGeniusType, EQualityType, ESex, EOutlineType as Outline } from '#enums';
import { roleAttributes } from '../battle';
import { bannerColors, skill } from '../battle/kit';
import type { RoleIdea } from '../battle/roles';
import type { SkillRow } from '../battle/rows';
import type { Row, Rows } from '../compiler/Feature';
import { monsterKits } from './monsterKits';
import { monsterTricks, rareTricks } from './monsterTricks';

/** A creature of the road. Its `idea` is the text that players read about it. */
export interface Monster extends RoleIdea {
  /** The role that fights most like it. */
  readonly like: number;
  readonly image: number;
}

const { WARRIOR, ZEN, TAOISM, CONFUCIANIST } = Camp;
const { ATTACK, DEFENSE, CURE, CONTROL, FEATHER } = Outline;
const { MALE, FEMALE } = ESex;

// biome-ignore format: one creature a line reads better
const rows: readonly (readonly [id: number, name: string, camp: Camp, outline: Outline, sex: ESex, like: number, idea: string])[] = [
  [2101, '偷灯鼠', TAOISM, FEATHER, MALE, 1010, '灯油偷得太多，胖得进不了自己的洞，只好把洞也偷大了。'],
  [2102, '山魈', WARRIOR, ATTACK, MALE, 1020, '住在后山，嫌人吵。人搬走以后，又嫌太静。'],
  [2103, '苔石', ZEN, DEFENSE, MALE, 1002, '本是台阶，被踩了八百年，某天决定站起来。'],
  [2104, '赤尾狐', TAOISM, CONTROL, FEMALE, 1018, '会变成别人的样子，只有尾巴不肯配合。'],
  [2105, '水鬼', CONFUCIANIST, CONTROL, MALE, 1028, '生前是渡口的账房，死后仍在等一个人来结账。'],
  [2106, '纸兵', WARRIOR, ATTACK, MALE, 1003, '薄如蝉翼，忠心耿耿，怕水、怕火、怕折。'],
  [2107, '纸轿', ZEN, DEFENSE, FEMALE, 1006, '轿里没有新娘，只有一盏没点的灯。'],
  [2108, '竹夫人', TAOISM, CURE, FEMALE, 1012, '夏夜抱着睡觉的那种。她说请称呼全名。'],
  [2109, '空甲', WARRIOR, DEFENSE, MALE, 1040, '主人回乡种地去了，盔甲没有收到通知。'],
  [2110, '雪魅', CONFUCIANIST, CONTROL, FEMALE, 1021, '替迷路的人指路，指的都是冷的那条。'],
  [2111, '烛奴', ZEN, ATTACK, MALE, 1025, '头顶一截蜡烛，说话必须简短。'],
  [2112, '书蠹', CONFUCIANIST, FEATHER, MALE, 1033, '吃完一部史书，打嗝时会漏出几个年号。'],
  [2113, '云蛟', TAOISM, ATTACK, MALE, 1022, '渡劫三次，三次都下雨，如今替人看天吃饭。'],
  [2114, '灭灯人', CONFUCIANIST, ATTACK, MALE, 1007, '吹灯客的徒弟，人手一把小扇，很有礼貌。'],

  [2001, '醉山神', ZEN, ATTACK, MALE, 1020, '青云峰的山神，香火断了三百年，酒一天也没断。'],
  [2002, '柳渡河伯', TAOISM, DEFENSE, MALE, 1026, '渡船归他，桥也归他，所以桥总是坏的。'],
  [2003, '剪纸婆', WARRIOR, CONTROL, FEMALE, 1028, '丈夫、儿子、邻居、狗，都是她一剪一剪剪回来的。'],
  [2004, '竹海翁', TAOISM, DEFENSE, MALE, 1029, '整片竹林是他一个人。问路要当心，他处处都指向自己。'],
  [2005, '无头将军', WARRIOR, ATTACK, MALE, 1002, '头还在京城领俸禄，身子在关上站岗。'],
  [2006, '白螭', CONFUCIANIST, CONTROL, FEMALE, 1021, '盘在灯上睡了三百年，因为那里最后还有一点暖。'],
  [2007, '烛阴方丈', ZEN, CONTROL, MALE, 1014, '守着一炷烧了三百年的香。他说香不能灭，没有说为什么。'],
  [2008, '掌书使', CONFUCIANIST, FEATHER, FEMALE, 1032, '沉书阁在水下，借书须憋气，逾期者留下。'],
  [2009, '槎上掌柜', TAOISM, ATTACK, MALE, 1009, '浮槎上什么都卖，包括你刚才丢的那样东西。'],
  [2010, '吹灯客', CONFUCIANIST, ATTACK, MALE, 1031, '第一个守灯人。九盏灯是他点的，也是他吹的。'],
];

export const monsters: ReadonlyMap<number, Monster> = new Map(
  rows.map(([id, name, camp, outline, sex, like, idea]) => [
    id,
    { id, name, camp, outline, sex, like, idea, image: id, genius: EGeniusType.NONE },
  ]),
);

const baseOf = (id: number) => 100 * id + 10;

/** Used by a creature itself; its basic attack needs no row. */
export const monsterSkill = (id: number): number => baseOf(id) + 1;

const tricksOf = (id: number) => rareTricks[id] ?? [monsterTricks[id]].filter(plan => plan !== undefined);

/** What it does by itself on the road, if anything. */
export const monsterPassives = (id: number): number[] => tricksOf(id).map((_, i) => baseOf(id) + 10 * (i + 1) + 1);

const trickRows = ({ id, camp }: Monster) =>
  tricksOf(id).flatMap((plan, i) => skill(baseOf(id) + 10 * (i + 1), plan, { fontColor: bannerColors[camp] }, 1));

export const monsterSkills: readonly SkillRow[] = [...monsters.values()].flatMap(monster => [
  ...skill(baseOf(monster.id), monsterKits[monster.id], { displayId: baseOf(monster.id) }, 1),
  ...trickRows(monster),
]);

/** How each boss of the road fights, as its card says before the battle: the fact first, then the joke. */
const manners: Readonly<Record<number, string>> = {
  2001: '群攻又自愈，醉着不怕疼',
  2002: '打前排、夺怒气，过河都要收费',
  2003: '打一行、降攻击，剪刀不认人',
  2004: '打后排、使其流血，笋从脚底冒',
  2005: '随机打三人，可能打晕，全凭手感',
  2006: '群攻，可能冻住人，起床气很大',
  2007: '随机打四人并灼烧，香火很旺',
  2008: '打后排，可能使其沉默，馆内请安静',
  2009: '专打攻击最高的两人，还顺走增益',
  2010: '群攻并吹掉怒气，只动一下扇子',
};

/** Nobody can own these. */
const bystander = (one: Omit<Monster, 'like'>): Row<'role'> => ({
  id: one.id,
  name: one.name,
  sex: one.sex,
  quality: EQualityType.FANTI,
  qualityMax: EQualityType.FANTI,
  genius: one.genius,
  outline: one.outline,
  camp: one.camp,
  ...roleAttributes(one),
  description: one.idea,
  location: manners[one.id],
  image: one.image,
  posRolePaint: { x: 0, y: 0, scale: 1 },
  serverSkill: {},
});

const talker = { camp: Camp.FAIRY, outline: Outline.NONE, genius: EGeniusType.NONE };

const keeper = { ...talker, name: '守灯人', sex: MALE, image: KEEPER_IMAGE, idea: '青云峰的守灯人。' };

export const otherRoles: Rows<'role'> = [
  ...[...monsters.values()].map(monster => ({ ...bystander(monster), skill: monsterSkill(monster.id) })),
  // The dummies around a role whose skills are previewed.
  bystander({
    ...talker,
    id: 28,
    name: '陪练木人',
    sex: MALE,
    image: 2199,
    idea: '挨打也是修行。',
  }),
  // The lamp's spirit, and the player in the talks after a battle.
  bystander({
    ...talker,
    id: 2000,
    name: '灯芯儿',
    sex: FEMALE,
    image: WICK_IMAGE,
    idea: '灯芯成精，三百岁，一尺二寸。',
  }),
  bystander({ ...keeper, id: PLAYER_ROLE }),
  // Who walks the maps of the era.
  bystander({ ...keeper, id: 10001 }),
];
