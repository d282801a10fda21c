import { ESkillEffectType as Effect, ESpellTargetType as Target } from '#enums';
import { Buff } from '../battle/buffs';
import { hit, type SkillPlan } from '../battle/kit';
import { effect, put, self } from '../battle/rows';

const sometimes = (buffId: number, rate: number) => [put(buffId, { rate })];

/** The anger skill of each creature of the road, by its id. */
export const monsterKits: Readonly<Record<number, SkillPlan>> = {
  2101: [
    '偷油',
    hit('啃咬一名敌人，造成{damage}伤害并偷走{effect1.num}点怒气', Target.ENEMY_SIMGLE, 13000, {
      effects: [effect(Effect.ANGER_STEAL, 15)],
    }),
  ],
  2102: ['拔树', hit('抡起树干横扫前排，造成{damage}伤害', Target.ENEMY_COLUMN_FRONT, 9500)],
  2103: [
    '不动',
    hit('压向一名敌人，造成{damage}伤害，自身减伤{buff0}，持续{buff0.time}', Target.ENEMY_SIMGLE, 11000, {
      buffs: [put(Buff.IRON_SKIN, self)],
    }),
  ],
  2104: [
    '尾火',
    hit('甩出狐火烧向一行敌人，造成{damage}伤害，{buff0.rate}概率灼烧{buff0.time}', Target.ENEMY_ROW, 10500, {
      buffs: sometimes(Buff.BURN, 4000),
    }),
  ],
  2105: [
    '拖你下水',
    hit(
      '缠住攻击最高的敌人，造成{damage}伤害，{buff0.rate}概率使其沉默{buff0.time}',
      Target.ENEMY_MAX_INTERNAL,
      12000,
      { buffs: sometimes(Buff.SILENCE, 3500) },
    ),
  ],
  2106: ['千刀纸', hit('纸刃纷飞，对随机3名敌人造成{damage}伤害', Target.ENEMY_RANDOM, 8800, { targetNum: 3 })],
  2107: [
    '落轿',
    hit('重重落下，对前排造成{damage}伤害并嘲讽{buff0.time}', Target.ENEMY_COLUMN_FRONT, 7500, {
      buffs: [put(Buff.TAUNT)],
    }),
  ],
  2108: [
    '竹露',
    () => ({
      infoDes: '洒下竹露，全队恢复气血上限{effect0}的气血',
      targetType: Target.MY_ALL,
      effects: [effect(Effect.HEAL_BY_MAX_HP, 900)],
    }),
  ],
  2109: [
    '空响',
    hit('盔甲相撞，对前排造成{damage}伤害，{buff0.rate}概率眩晕{buff0.time}', Target.ENEMY_COLUMN_FRONT, 8000, {
      buffs: sometimes(Buff.STUN, 2500),
    }),
  ],
  2110: [
    '呵气',
    hit('呵出寒气，对后排造成{damage}伤害，{buff0.rate}概率冻结{buff0.time}', Target.ENEMY_COLUMN_BACK, 8000, {
      buffs: sometimes(Buff.FREEZE, 2500),
    }),
  ],
  2111: [
    '蜡泪',
    hit('滚烫的蜡泪落在2名敌人身上，造成{damage}伤害并灼烧{buff0.time}', Target.ENEMY_RANDOM, 10000, {
      targetNum: 2,
      buffs: [put(Buff.BURN)],
    }),
  ],
  2112: [
    '蛀字',
    hit('啃掉怒气最高的敌人{effect1.num}点怒气，造成{damage}伤害', Target.ENEMY_MAX_SPELL, 11000, {
      effects: [effect(Effect.ANGER_DECREASE, 25)],
    }),
  ],
  2113: ['翻浪', hit('掀起云浪，对全体敌人造成{damage}伤害', Target.ENEMY_ALL, 6800)],
  2114: ['一口气', hit('吹向气血比例最低的敌人，造成{damage}伤害', Target.ENEMY_LOW_BLOOD, 15500)],

  2001: [
    '赊酒',
    hit('泼出一坛酒，对全体敌人造成{damage}伤害；自身恢复气血上限{effect1}的气血', Target.ENEMY_ALL, 6500, {
      effects: [effect(Effect.HEAL_BY_MAX_HP, 500, self)],
    }),
  ],
  2002: [
    '过路钱',
    hit('浪头拍向前排，造成{damage}伤害并夺走{effect1.num}点怒气', Target.ENEMY_COLUMN_FRONT, 9500, {
      effects: [effect(Effect.ANGER_STEAL, 12)],
    }),
  ],
  2003: [
    '剪影',
    hit('剪下影子，对一行敌人造成{damage}伤害，攻击降低{buff0}，持续{buff0.time}', Target.ENEMY_ROW, 12000, {
      buffs: [put(Buff.FORCE_DOWN)],
    }),
  ],
  2004: [
    '抽笋',
    hit('竹笋破土，对后排造成{damage}伤害并使其流血{buff0.time}', Target.ENEMY_COLUMN_BACK, 9500, {
      buffs: [put(Buff.BLEED)],
    }),
  ],
  2005: [
    '点卯',
    hit('点到名的3名敌人受到{damage}伤害，{buff0.rate}概率眩晕{buff0.time}', Target.ENEMY_RANDOM, 9500, {
      targetNum: 3,
      buffs: sometimes(Buff.STUN, 3500),
    }),
  ],
  2006: [
    '三九',
    hit('寒潮席卷，对全体敌人造成{damage}伤害，{buff0.rate}概率冻结{buff0.time}', Target.ENEMY_ALL, 6800, {
      buffs: sometimes(Buff.FREEZE, 2000),
    }),
  ],
  2007: [
    '烧尾香',
    hit('对随机4名敌人造成{damage}伤害并灼烧{buff0.time}', Target.ENEMY_RANDOM, 8200, {
      targetNum: 4,
      buffs: [put(Buff.BURN)],
    }),
  ],
  2008: [
    '禁声',
    hit('合上书页，对后排造成{damage}伤害，{buff0.rate}概率沉默{buff0.time}', Target.ENEMY_COLUMN_BACK, 9500, {
      buffs: sometimes(Buff.SILENCE, 5000),
    }),
  ],
  2009: [
    '概不退换',
    hit('秤砣砸向攻击最高的2名敌人，造成{damage}伤害', Target.ENEMY_MAX_INTERNAL, 13500, { targetNum: 2 }),
  ],
  2010: [
    '吹灯',
    hit('扇子一合，全体敌人受到{damage}伤害并失去{effect1.num}点怒气', Target.ENEMY_ALL, 7200, {
      effects: [effect(Effect.ANGER_DECREASE, 15)],
    }),
  ],
};
