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
} as const;

export type BuffId = (typeof Buff)[keyof typeof Buff];

const good = { goodBuff: true };
const stacks = (upperLimit: number) => ({ isRepeat: true, upperLimit });
const attributes = (...gains: [Attr, number][]) => gains.map(([type, value]) => `${type}_${value}`).join('|');

export const buffs: readonly BuffRow[] = [
  buff(Buff.STUN, Type.TYPE_101, 0, forActions(1)),
  buff(Buff.SILENCE, Type.TYPE_102, 0, forActions(2)),
  buff(Buff.TAUNT, Type.TYPE_103, 0, forActions(1)),
  buff(Buff.FREEZE, Type.TYPE_107, 0, forActions(1)),
  buff(Buff.SLEEP, Type.TYPE_108, 0, forActions(2)),
  buff(Buff.ANGER_LOCK, Type.TYPE_109, 0, forTurns(2)),
  buff(Buff.BURN, Type.TYPE_104, 4000, forTurns(2)),
  buff(Buff.POISON, Type.TYPE_104, 1500, { ...forTurns(3), ...stacks(5) }),
  buff(Buff.BLEED, Type.TYPE_105, 600, { ...forActions(2), params: '8000' }),
  buff(Buff.CURSE, Type.TYPE_122, 16000, forTurns(2)),
  buff(Buff.MARK, Type.TYPE_115, 3500, { ...forTurns(3), ...stacks(3) }),
  buff(Buff.ANGER_LEAK, Type.TYPE_118, 15, forTurns(2)),
  buff(Buff.FORCE_DOWN, Type.TYPE_201, attributes([Attr.FORCE_PERCE_PERCENT, -2000]), forTurns(2)),
  buff(Buff.DEFENCE_DOWN, Type.TYPE_201, attributes([Attr.DEFENCE_PERCE_PERCENT, -3500]), forTurns(2)),
  buff(Buff.AGILITY_DOWN, Type.TYPE_201, attributes([Attr.AGILITY_PERCE_PERCENT, -3000]), forTurns(2)),
  buff(Buff.BLIND, Type.TYPE_201, attributes([Attr.HIT_PC, -3500]), forActions(2)),
  buff(Buff.WITHER, Type.TYPE_201, attributes([Attr.CURE_SUFFER_REDUCE_PC, 5000]), forTurns(2)),

  buff(Buff.FORCE_UP, Type.TYPE_201, attributes([Attr.FORCE_PERCE_PERCENT, 2000]), { ...forTurns(2), ...good }),
  buff(Buff.DEFENCE_UP, Type.TYPE_201, attributes([Attr.DEFENCE_PERCE_PERCENT, 3000]), { ...forTurns(2), ...good }),
  buff(Buff.AGILITY_UP, Type.TYPE_201, attributes([Attr.AGILITY_PERCE_PERCENT, 2500]), { ...forTurns(2), ...good }),
  buff(Buff.CRITICAL_UP, Type.TYPE_201, attributes([Attr.CRITICAL_PC, 3000], [Attr.CRITICAL_HURT_ADD_PC, 2000]), {
    ...forActions(2),
    ...good,
  }),
  buff(Buff.DODGE_UP, Type.TYPE_201, attributes([Attr.DODGE_PC, 3000]), { ...forActions(1), ...good }),
  buff(Buff.LEECH, Type.TYPE_201, attributes([Attr.BLOOD_SUCKING_PC, 3500]), { ...forActions(2), ...good }),
  buff(
    Buff.LAST_STAND,
    Type.TYPE_212,
    attributes([Attr.FORCE_PERCE_PERCENT, 4000], [Attr.AGILITY_PERCE_PERCENT, 3000]),
    {
      ...good,
      params: '5000',
      isNotClean: true,
    },
  ),
  buff(Buff.REGENERATION, Type.TYPE_106, 3500, { ...forTurns(2), ...good }),
  buff(Buff.ROOTS, Type.TYPE_119, 500, { ...good, isNotClean: true, ...forTurns(0) }),
  buff(Buff.SPRING, Type.TYPE_117, 15, { ...forTurns(2), ...good }),
  buff(Buff.THORNS, Type.TYPE_112, 3000, { ...forTurns(2), ...good }),
  buff(Buff.IRON_SKIN, Type.TYPE_116, 3000, { ...forTurns(2), ...good }),
  buff(Buff.POISON_SKIN, Type.TYPE_121, 0, { ...good, params: String(Buff.POISON), isNotClean: true }),
  buff(Buff.GOLDEN_BODY, Type.TYPE_136, 0, { ...forActions(1), ...good, immune: Type.TYPE_101 }),
  buff(Buff.GATHERING, Type.TYPE_143, 10000, { ...good, params: '2500', isNotReplace: true }),
  buff(Buff.REBIRTH, Type.TYPE_127, 4000, { ...forTurns(0), ...good, isNotClean: true }),
  buff(Buff.KILL_INTENT, Type.TYPE_130, 500, { ...good, params: '10', isNotClean: true }),
  buff(Buff.CHARGE, Type.TYPE_131, 6000, { ...good, ...stacks(2) }),
  buff(Buff.HUNT, Type.TYPE_164, 3000, { ...good, isNotReplace: true }),
  buff(Buff.FORCE_SHIELD, Type.TYPE_120, 7000, { ...forTurns(2), ...good }),
  buff(Buff.BODY_SHIELD, Type.TYPE_139, 900, { ...forTurns(2), ...good }),
  buff(Buff.MOUNTAIN_SHIELD, Type.TYPE_150, 0, { ...forTurns(3), ...good, params: '2500' }),
  buff(Buff.ECHO_SHIELD, Type.TYPE_134, 5000, { ...forTurns(2), ...good, params: '1500,3000', isRepeat: true }),
  buff(Buff.GRACE_SHIELD, Type.TYPE_161, 0, { ...forTurns(2), ...good }),
  buff(Buff.BELL, Type.TYPE_168, 2, { ...forTurns(3), ...good }),
];

/** Which attribute protects from which buffs. */
export const buffImmune: readonly Row<typeof tpl.BuffImmuneTpl>[] = [
  { attr: Attr.TYPE_3001, immuneBuffs: [Buff.STUN] },
  { attr: Attr.TYPE_3002, immuneBuffs: [Buff.SILENCE] },
  { attr: Attr.TYPE_3003, immuneBuffs: [Buff.FREEZE] },
  { attr: Attr.TYPE_3004, immuneBuffs: [Buff.SLEEP, Buff.TAUNT] },
  { attr: Attr.TYPE_3005, immuneBuffs: [Buff.BURN, Buff.POISON, Buff.BLEED, Buff.CURSE] },
  { attr: Attr.TYPE_3006, immuneBuffs: [Buff.ANGER_LOCK, Buff.ANGER_LEAK] },
  {
    attr: Attr.TYPE_3007,
    immuneBuffs: [Buff.FORCE_DOWN, Buff.DEFENCE_DOWN, Buff.AGILITY_DOWN, Buff.BLIND, Buff.WITHER],
  },
];
