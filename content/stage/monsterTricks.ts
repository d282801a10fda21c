import { ESkillEffectType as Effect, EHiddenSpellType as On, ESpellTargetType as Target } from '#enums';
import { Buff } from '../battle/buffs';
import { fallDisplay } from '../battle/displays/foeSkills';
import type { SkillPlan } from '../battle/kit';
import { damage, effect, on, put, self, timesEachTurn } from '../battle/rows';

/** What some creatures do by themselves, by their ids. Each chapter brings a trick that is new. */
export const monsterTricks: Readonly<Record<number, SkillPlan>> = {
  2103: [
    '垫脚石',
    () => ({
      infoDes: '队友气血低于{trigger0}时，为其撑起自身气血{buff0}的护盾，每回合{times}次',
      ...on(On.COMRADE_LOW_HP, 5000),
      buffs: [put(Buff.BODY_SHIELD)],
      ...timesEachTurn(1),
    }),
  ],
  2105: [
    '账没结清',
    () => ({
      infoDes: '首名队友倒下时拉它一把，下回合开始时以{buff0}气血复生',
      ...on(On.COMRADE_FALL),
      buffs: [put(Buff.REBIRTH, { specialNum: 1 })],
    }),
  ],
  2113: [
    '憋雨',
    () => ({
      infoDes: '第2、4、6回合开始时蓄势，下一次出手的伤害提高{buff0}',
      ...on(On.TURN_BEGIN),
      ...self,
      triggerRound: [2, 4, 6],
      buffs: [put(Buff.CHARGE)],
    }),
  ],
  2106: [
    '见火就着',
    () => ({
      infoDes: '倒下时烧成一团，对前排造成{damage}伤害',
      ...on(On.FALL),
      targetType: Target.ENEMY_COLUMN_FRONT,
      isHurtSpell: true,
      effects: [damage(6000)],
      displayId: fallDisplay(2106),
    }),
  ],
  2108: [
    '凉意',
    () => ({
      infoDes: '每回合结束时，气血比例最低的队友恢复{effect0}的气血',
      ...on(On.TURN_END),
      targetType: Target.MY_LOW_BLOOD,
      effects: [effect(Effect.HEAL_BY_MAX_HP, 1000)],
    }),
  ],
  2109: [
    '没有通知',
    () => ({
      infoDes: '首次倒下后，下回合开始时以{buff0}气血复生',
      ...on(On.OPENING),
      ...self,
      buffs: [put(Buff.REBIRTH)],
    }),
  ],
  2110: [
    '往这边走',
    () => ({
      infoDes: '普攻后，{buff0.rate}概率使目标冻结{buff0.time}',
      ...on(On.BASIC_ATTACK),
      buffs: [put(Buff.FREEZE, { rate: 2500 })],
    }),
  ],
  2111: [
    '烫手',
    () => ({
      infoDes: '受到攻击时灼烧对方{buff0.time}，每回合{times}次',
      ...on(On.AIMED_AT),
      buffs: [put(Buff.BURN)],
      ...timesEachTurn(1),
    }),
  ],
  2112: [
    '啃页边',
    () => ({
      infoDes: '普攻后，啃掉目标{effect0.num}个增益，自身恢复{effect1}的气血',
      ...on(On.BASIC_ATTACK),
      effects: [effect(Effect.GOOD_BUFF_REMOVE, 1), effect(Effect.HEAL_BY_MAX_HP, 500, self)],
    }),
  ],
  2009: [
    '顺手',
    () => ({
      infoDes: '普攻后，把目标的{effect0.num}个增益拿来自己用',
      ...on(On.BASIC_ATTACK),
      effects: [effect(Effect.GOOD_BUFF_STEAL, 1)],
    }),
  ],
  2114: [
    '节哀',
    () => ({
      infoDes: '敌人倒下时，全队获得{effect0.num}点怒气',
      ...on(On.ENEMY_FALL),
      targetType: Target.MY_ALL,
      effects: [effect(Effect.ANGER_ADD, 10)],
    }),
  ],
};
