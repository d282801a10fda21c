import {
  EAttributeType as Attr,
  ECampType as Camp,
  ESkillEffectType as Effect,
  EHiddenSpellType as On,
  ESpellTargetType as Target,
} from '#enums';
import { Buff } from './buffs';
import type { RoleKit } from './kit';
import { addition, damage, effect, gives, on, put, timesEachTurn } from './rows';

/** All who have ever sat on a throne on this side. */
const court = { targetType: Target.MY_ALL, campType: Camp.EMPEROR };

/**
 * Skills of the emperors. Each is strong by himself, and what strengthens one of them strengthens all emperors on his
 * side.
 */
export const emperorKits = {
  1044: {
    main: [
      '御驾亲征',
      at => ({
        infoDes: '斩向正面敌人及其四周，造成{damage}伤害；其他皇者随驾，各以{effect1}的普攻追击',
        targetType: Target.ENEMY_SHIZI,
        isHurtSpell: true,
        effects: [
          damage(at(9800, 900)),
          effect(Effect.COMRADE_STRIKE, at(5000, 800), { targetType: Target.MY_ALL_OTHER, campType: Camp.EMPEROR }),
        ],
      }),
    ],
    passives: [
      [
        '开疆',
        at => ({
          infoDes: '每回合开始时，场上每位皇者的攻击提高{effect0}，直到战斗结束',
          ...on(On.TURN_BEGIN),
          ...court,
          effects: [effect(Effect.PROPERTY_ADD, at(250, 80), { params: String(Attr.FORCE_PERCE_PERCENT) })],
        }),
      ],
      [
        '下马威',
        at => ({
          infoDes: '目标气血不低于{effect0.if}时，伤害提高{effect0}',
          ...addition,
          effects: [effect(Effect.HIT_MORE_IF_HIGH_HP, at(1500, 400), { params: '7000' })],
        }),
      ],
    ],
  },

  1045: {
    main: [
      '三道圣旨',
      at => ({
        infoDes: '宣旨给怒气最高的3名敌人，造成{damage}伤害，攻击降低{buff0}，{buff1.rate}概率封住怒气{buff1.time}',
        targetType: Target.ENEMY_MAX_SPELL,
        targetNum: 3,
        isHurtSpell: true,
        effects: [damage(at(8200, 800))],
        buffs: [put(Buff.FORCE_DOWN), put(Buff.ANGER_LOCK, { rate: at(5000, 800) })],
      }),
    ],
    passives: [
      [
        '减税',
        at => ({
          infoDes: '敌人施展绝技后，场上每位皇者获得{effect0.num}点怒气，每回合至多{times}次',
          ...on(On.ENEMY_MAIN_SKILL),
          ...court,
          effects: [effect(Effect.ANGER_ADD, at(7, 2))],
          ...timesEachTurn(2),
        }),
      ],
      [
        '退位',
        at => ({
          infoDes: '效果抵抗提高{attr0}，气血提高{attr1}',
          attrAddAbsolute: gives([Attr.RESIST_HARMFUL_BUFF_PC, at(600, 300)], [Attr.BLOOD_PERCE_PERCENT, at(400, 200)]),
        }),
      ],
    ],
  },

  1046: {
    main: [
      '护驾',
      at => ({
        infoDes:
          '掷出玉玺，对正面敌人造成{damage}伤害，攻击最高的队友以{effect1}的普攻跟上；自身获得气血上限{buff0}的护盾',
        targetType: Target.ENEMY_SIMGLE,
        isHurtSpell: true,
        effects: [
          damage(at(9500, 900)),
          effect(Effect.COMRADE_STRIKE, at(7000, 1000), { targetType: Target.MY_MAX_INTERNAL }),
        ],
        buffs: [put(Buff.BODY_SHIELD, { targetType: Target.MYSELF })],
      }),
    ],
    passives: [
      [
        '谁敢',
        at => ({
          infoDes: '受到普攻或绝技攻击后，{rate}概率由攻击最高的队友以{effect0}的普攻还击，每回合{times}次',
          ...on(On.AIMED_AT),
          triggerRate: at(6000, 1500),
          effects: [effect(Effect.COMRADE_STRIKE, at(5000, 700), { targetType: Target.MY_MAX_INTERNAL })],
          ...timesEachTurn(1),
        }),
      ],
      [
        '龙袍太大',
        at => ({
          infoDes:
            '气血提高{attr0}；受伤后气血低于{trigger0}时，场上每位皇者减伤{buff0}，持续{buff0.time}，每回合{times}次',
          ...on(On.LOW_HP, 5000),
          ...court,
          attrAddAbsolute: gives([Attr.BLOOD_PERCE_PERCENT, at(600, 300)]),
          buffs: [put(Buff.IRON_SKIN)],
          ...timesEachTurn(1),
        }),
      ],
    ],
  },
} satisfies Record<number, RoleKit>;
