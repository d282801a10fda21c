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
const lookedFor: BuffRule = {};

const more = (factor: (buff: BattleBuffInfo) => number) => (buff: BattleBuffInfo, hit: Hit) =>
  hit.damageInfo.damage * buff.facts.share * factor(buff);

const suffers: BuffRule = {
  act: (buff, carrier) => void removeHp(carrier, buff, buff.caster, Math.max(1, damageOverTime(buff, carrier))),
};

/** The rule of each kind of buff; `docs/battle.md` tells them in words. */
export const buffRules: ReadonlyMap<Type, BuffRule> = new Map<Type, BuffRule>([
  [Type.TYPE_101, lookedFor],
  [Type.TYPE_102, lookedFor],
  [Type.TYPE_103, lookedFor],
  [Type.TYPE_104, suffers],
  [Type.TYPE_105, suffers],
  [Type.TYPE_106, { act: (buff, carrier) => addHp(carrier, buff, buff.caster, buff.forceShare) }],
  [Type.TYPE_107, lookedFor],
  [Type.TYPE_108, lookedFor],
  [Type.TYPE_109, lookedFor],
  [Type.TYPE_112, lookedFor],
  [
    Type.TYPE_115,
    {
      up: more(() => 1),
      attackEnd: (buff, { caster, target }) => {
        if (caster.teamType !== target.teamType) buff.useStack();
      },
    },
  ],
  [Type.TYPE_116, lookedFor],
  [Type.TYPE_117, { act: (buff, carrier) => addMp(carrier, buff, buff.caster, buff.facts.valueInt) }],
  [Type.TYPE_118, { act: (buff, carrier) => void removeMp(carrier, buff, buff.caster, buff.facts.valueInt) }],
  [
    Type.TYPE_119,
    {
      act: (buff, carrier) =>
        addHp(carrier, buff, buff.caster, shareOf(carrier.property.maxHp * buff.mergeNumber, buff.facts.valueInt)),
    },
  ],
  [
    Type.TYPE_121,
    {
      attackEnd({ facts }, { caster, target, cast }) {
        const reply = target.logic.tables.buff(facts.paramsList[0]);
        if (reply && cast.isNormalAttack && caster.alive)
          takeBuff(caster, reply, target, { stacks: 1, limit: reply.upperLimit, cast });
      },
    },
  ],
  [Type.TYPE_122, { runOut: (buff, carrier) => void removeHp(carrier, buff, buff.caster, buff.forceShare) }],
  [
    Type.TYPE_127,
    {
      rise(buff, carrier) {
        revive(carrier, buff, buff.caster, buff.facts.valueInt);
        buff.exhaust();
      },
    },
  ],
  [Type.TYPE_130, { attackUp: more(buff => buff.killValue) }],
  [Type.TYPE_131, { attackUp: more(buff => buff.mergeNumber), castEnd: buff => buff.carrier.removeBuff(buff.buffId) }],
  [Type.TYPE_136, lookedFor],
  [Type.TYPE_143, { up: ({ facts }, { damageInfo }) => (-damageInfo.damage * (facts.paramsList[0] ?? 0)) / 10000 }],
  [Type.TYPE_164, { attackUp: more(() => 1) }],
  [Type.TYPE_201, lookedFor],
  [Type.TYPE_212, lookedFor],
  ...shields,
]);
