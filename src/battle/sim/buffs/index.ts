import { EBuffType as Type } from '#enums';
import { addHp, revive } from '../addHp';
import { addMp, removeMp } from '../anger';
import type { BattleBuffInfo } from '../BattleBuffInfo';
import type { Hit } from '../Hit';
import { removeHp } from '../removeHp';
import { shareOf } from '../shareOf';
import { takeBuff } from '../takeBuff';
import type { BuffRule } from './BuffRule';
import { damageOverTime } from './overTime';
import { shields } from './shields';

/** Fighters, casts or target choice look for these kinds themselves. */
const handledElsewhere: BuffRule = {};

const more = (factor: (buff: BattleBuffInfo) => number) => (buff: BattleBuffInfo, hit: Hit) =>
  hit.damageInfo.damage * buff.facts.share * factor(buff);

const suffers: BuffRule = {
  act: (buff, carrier) => void removeHp(carrier, buff, buff.caster, Math.max(1, damageOverTime(buff, carrier))),
};

/** The rule of each kind of buff; `docs/battle.md` tells them in words. */
export const buffRules: ReadonlyMap<Type, BuffRule> = new Map<Type, BuffRule>([
  [Type.STUN, handledElsewhere],
  [Type.SILENCE, handledElsewhere],
  [Type.TAUNT, handledElsewhere],
  [Type.HURT_BY_CASTER_FORCE, suffers],
  [Type.HURT_BY_MAX_HP, suffers],
  [Type.HEAL_BY_CASTER_FORCE, { act: (buff, carrier) => addHp(carrier, buff, buff.caster, buff.forceShare) }],
  [Type.FREEZE, handledElsewhere],
  [Type.SLEEP, handledElsewhere],
  [Type.NO_ANGER_GAIN, handledElsewhere],
  [Type.REFLECT, handledElsewhere],
  [
    Type.MARK,
    {
      up: more(() => 1),
      attackEnd: (buff, { caster, target }) => {
        if (caster.teamType !== target.teamType) buff.useStack();
      },
    },
  ],
  [Type.DAMAGE_CUT, handledElsewhere],
  [Type.ANGER_ADD, { act: (buff, carrier) => addMp(carrier, buff, buff.caster, buff.facts.valueInt) }],
  [Type.ANGER_DECREASE, { act: (buff, carrier) => void removeMp(carrier, buff, buff.caster, buff.facts.valueInt) }],
  [
    Type.HEAL_BY_MAX_HP,
    {
      act: (buff, carrier) =>
        addHp(carrier, buff, buff.caster, shareOf(carrier.property.maxHp * buff.mergeNumber, buff.facts.valueInt)),
    },
  ],
  [
    Type.BUFF_ON_ATTACKER,
    {
      attackEnd({ facts }, { caster, target, cast }) {
        const reply = target.logic.tables.buff(facts.paramsList[0]);
        if (reply && cast.isNormalAttack && caster.alive)
          takeBuff(caster, reply, target, { stacks: 1, limit: reply.upperLimit, cast });
      },
    },
  ],
  [Type.HURT_AT_END, { runOut: (buff, carrier) => void removeHp(carrier, buff, buff.caster, buff.forceShare) }],
  [
    Type.REVIVE,
    {
      rise(buff, carrier) {
        revive(carrier, buff, buff.caster, buff.facts.valueInt);
        buff.exhaust();
      },
    },
  ],
  [Type.HIT_MORE_PER_HIT, { attackUp: more(buff => buff.killValue) }],
  [
    Type.HIT_MORE_NEXT_CAST,
    { attackUp: more(buff => buff.mergeNumber), castEnd: buff => buff.carrier.removeBuff(buff.buffId) },
  ],
  [Type.DAMAGE_AVERT, handledElsewhere],
  [
    Type.DAMAGE_CUT_UNTIL_ANGER,
    { up: ({ facts }, { damageInfo }) => (-damageInfo.damage * (facts.paramsList[0] ?? 0)) / 10000 },
  ],
  [Type.HIT_MORE_UNTIL_KILL, { attackUp: more(() => 1) }],
  [Type.PROPERTY_CHANGE, handledElsewhere],
  [Type.PROPERTY_CHANGE_IF_LOW_HP, handledElsewhere],
  ...shields,
]);
