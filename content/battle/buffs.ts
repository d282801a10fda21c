import type { Row, tpl } from '#config/schema';
import { EAttributeType as Attr, EBuffType as Type } from '#enums';
import { type BuffRow, buff, forActions, forTurns } from './rows';

export const Buff = {
  STUN: 501,
  SILENCE: 502,
  TAUNT: 503,
  FREEZE: 504,
  SLEEP: 505,
  ANGER_LOCK: 506,
  BURN: 511,
  POISON: 512,
  BLEED: 513,
  CURSE: 514,
  MARK: 515,
  ANGER_LEAK: 516,
  FORCE_DOWN: 521,
  DEFENCE_DOWN: 522,
  AGILITY_DOWN: 523,
  BLIND: 524,
  WITHER: 525,

  FORCE_UP: 601,
  DEFENCE_UP: 602,
  AGILITY_UP: 603,
  CRITICAL_UP: 604,
  DODGE_UP: 605,
  LEECH: 606,
  LAST_STAND: 607,
  REGENERATION: 611,
  ROOTS: 612,
  SPRING: 613,
  THORNS: 614,
  IRON_SKIN: 615,
  POISON_SKIN: 616,
  GOLDEN_BODY: 617,
  GATHERING: 618,
  REBIRTH: 619,
  KILL_INTENT: 621,
  CHARGE: 622,
  HUNT: 623,
  FORCE_SHIELD: 631,
  BODY_SHIELD: 632,
  MOUNTAIN_SHIELD: 633,
  ECHO_SHIELD: 634,
  GRACE_SHIELD: 635,
  BELL: 636,
  DRUNK: 637,
  RIVER: 638,
} as const;

export type BuffId = (typeof Buff)[keyof typeof Buff];

const good = { goodBuff: true };
const stacks = (upperLimit: number) => ({ isRepeat: true, upperLimit });
const attributes = (...gains: [Attr, number][]) => gains.map(([type, value]) => `${type}_${value}`).join('|');

export const buffs: readonly BuffRow[] = [
  buff(Buff.STUN, Type.STUN, 0, forActions(1)),
  buff(Buff.SILENCE, Type.SILENCE, 0, forActions(2)),
  buff(Buff.TAUNT, Type.TAUNT, 0, forActions(1)),
  buff(Buff.FREEZE, Type.FREEZE, 0, forActions(1)),
  buff(Buff.SLEEP, Type.SLEEP, 0, forActions(2)),
  buff(Buff.ANGER_LOCK, Type.NO_ANGER_GAIN, 0, forTurns(2)),
  buff(Buff.BURN, Type.HURT_BY_CASTER_FORCE, 4000, forTurns(2)),
  buff(Buff.POISON, Type.HURT_BY_CASTER_FORCE, 1500, { ...forTurns(3), ...stacks(5) }),
  buff(Buff.BLEED, Type.HURT_BY_MAX_HP, 600, { ...forActions(2), params: '8000' }),
  buff(Buff.CURSE, Type.HURT_AT_END, 16000, forTurns(2)),
  buff(Buff.MARK, Type.MARK, 3500, { ...forTurns(3), ...stacks(3) }),
  buff(Buff.ANGER_LEAK, Type.ANGER_DECREASE, 15, forTurns(2)),
  buff(Buff.FORCE_DOWN, Type.PROPERTY_CHANGE, attributes([Attr.FORCE_PERCE_PERCENT, -2000]), forTurns(2)),
  buff(Buff.DEFENCE_DOWN, Type.PROPERTY_CHANGE, attributes([Attr.DEFENCE_PERCE_PERCENT, -3500]), forTurns(2)),
  buff(Buff.AGILITY_DOWN, Type.PROPERTY_CHANGE, attributes([Attr.AGILITY_PERCE_PERCENT, -3000]), forTurns(2)),
  buff(Buff.BLIND, Type.PROPERTY_CHANGE, attributes([Attr.HIT_PC, -3500]), forActions(2)),
  buff(Buff.WITHER, Type.PROPERTY_CHANGE, attributes([Attr.CURE_SUFFER_REDUCE_PC, 5000]), forTurns(2)),

  buff(Buff.FORCE_UP, Type.PROPERTY_CHANGE, attributes([Attr.FORCE_PERCE_PERCENT, 2000]), { ...forTurns(2), ...good }),
  buff(Buff.DEFENCE_UP, Type.PROPERTY_CHANGE, attributes([Attr.DEFENCE_PERCE_PERCENT, 3000]), {
    ...forTurns(2),
    ...good,
  }),
  buff(Buff.AGILITY_UP, Type.PROPERTY_CHANGE, attributes([Attr.AGILITY_PERCE_PERCENT, 2500]), {
    ...forTurns(2),
    ...good,
  }),
  buff(
    Buff.CRITICAL_UP,
    Type.PROPERTY_CHANGE,
    attributes([Attr.CRITICAL_PC, 3000], [Attr.CRITICAL_HURT_ADD_PC, 2000]),
    {
      ...forActions(2),
      ...good,
    },
  ),
  buff(Buff.DODGE_UP, Type.PROPERTY_CHANGE, attributes([Attr.DODGE_PC, 3000]), { ...forActions(1), ...good }),
  buff(Buff.LEECH, Type.PROPERTY_CHANGE, attributes([Attr.BLOOD_SUCKING_PC, 3500]), { ...forActions(2), ...good }),
  buff(
    Buff.LAST_STAND,
    Type.PROPERTY_CHANGE_IF_LOW_HP,
    attributes([Attr.FORCE_PERCE_PERCENT, 4000], [Attr.AGILITY_PERCE_PERCENT, 3000]),
    {
      ...good,
      params: '5000',
      isNotClean: true,
    },
  ),
  buff(Buff.REGENERATION, Type.HEAL_BY_CASTER_FORCE, 3500, { ...forTurns(2), ...good }),
  buff(Buff.ROOTS, Type.HEAL_BY_MAX_HP, 500, { ...good, isNotClean: true, ...forTurns(0) }),
  buff(Buff.SPRING, Type.ANGER_ADD, 15, { ...forTurns(2), ...good }),
  buff(Buff.THORNS, Type.REFLECT, 3000, { ...forTurns(2), ...good }),
  buff(Buff.IRON_SKIN, Type.DAMAGE_CUT, 3000, { ...forTurns(2), ...good }),
  buff(Buff.POISON_SKIN, Type.BUFF_ON_ATTACKER, 0, { ...good, params: String(Buff.POISON), isNotClean: true }),
  buff(Buff.GOLDEN_BODY, Type.DAMAGE_AVERT, 0, { ...forActions(1), ...good, immune: Type.STUN }),
  buff(Buff.GATHERING, Type.DAMAGE_CUT_UNTIL_ANGER, 10000, { ...good, params: '2500', isNotReplace: true }),
  buff(Buff.REBIRTH, Type.REVIVE, 4000, { ...forTurns(0), ...good, isNotClean: true }),
  buff(Buff.KILL_INTENT, Type.HIT_MORE_PER_HIT, 500, { ...good, params: '10', isNotClean: true }),
  buff(Buff.CHARGE, Type.HIT_MORE_NEXT_CAST, 6000, { ...good, ...stacks(2) }),
  buff(Buff.HUNT, Type.HIT_MORE_UNTIL_KILL, 3000, { ...good, isNotReplace: true }),
  buff(Buff.FORCE_SHIELD, Type.SHIELD_BY_CASTER_FORCE, 7000, { ...forTurns(2), ...good }),
  buff(Buff.BODY_SHIELD, Type.SHIELD_BY_CASTER_MAX_HP, 900, { ...forTurns(2), ...good }),
  buff(Buff.MOUNTAIN_SHIELD, Type.SHIELD_BY_PARAMS, 0, { ...forTurns(3), ...good, params: '2500' }),
  buff(Buff.ECHO_SHIELD, Type.SHIELD_BY_DAMAGE, 5000, { ...forTurns(2), ...good, params: '1500,3000', isRepeat: true }),
  buff(Buff.GRACE_SHIELD, Type.SHIELD_BY_HEALING, 0, { ...forTurns(2), ...good }),
  buff(Buff.BELL, Type.SHIELD_BY_HITS, 2, { ...forTurns(3), ...good }),
  buff(Buff.DRUNK, Type.DAMAGE_CUT, 8500, { ...good, immune: Type.STUN }),
  buff(Buff.RIVER, Type.DAMAGE_AVERT, 0, { ...good, immune: Type.STUN }),
];

export const harmfulBuffs = buffs.filter(row => !row.goodBuff).map(row => row.buffId);

/** Which attribute protects from which buffs. */
export const buffImmune: readonly Row<typeof tpl.BuffImmuneTpl>[] = [
  { attr: Attr.RESIST_STUN_PC, immuneBuffs: [Buff.STUN] },
  { attr: Attr.RESIST_SILENCE_PC, immuneBuffs: [Buff.SILENCE] },
  { attr: Attr.RESIST_FREEZE_PC, immuneBuffs: [Buff.FREEZE] },
  { attr: Attr.RESIST_BEWITCHING_PC, immuneBuffs: [Buff.SLEEP, Buff.TAUNT] },
  { attr: Attr.RESIST_BLOOD_LOSS_PC, immuneBuffs: [Buff.BURN, Buff.POISON, Buff.BLEED, Buff.CURSE] },
  { attr: Attr.RESIST_ANGER_LOSS_PC, immuneBuffs: [Buff.ANGER_LOCK, Buff.ANGER_LEAK] },
  {
    attr: Attr.RESIST_WEAKENING_PC,
    immuneBuffs: [Buff.FORCE_DOWN, Buff.DEFENCE_DOWN, Buff.AGILITY_DOWN, Buff.BLIND, Buff.WITHER],
  },
];
