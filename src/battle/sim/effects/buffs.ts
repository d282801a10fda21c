import { ESkillEffectType as Type } from '#enums';
import type { BattleBuffInfo } from '../BattleBuffInfo';
import type { BattleCreature } from '../BattleCreature';
import type { BattleEffectTpl } from '../BattleEffectTpl';
import type { BattleSpell } from '../BattleSpell';
import { takeBuff } from '../takeBuff';
import type { EffectRules } from './EffectRule';

const isGood = ({ facts }: BattleBuffInfo) => facts.goodBuff;
const isHarmful = ({ facts }: BattleBuffInfo) => !facts.goodBuff;

/** Removes the newest buffs of a kind, as many as the effect says, and returns them. */
function cleanse(
  target: BattleCreature,
  { facts, owner }: BattleEffectTpl,
  cast: BattleSpell,
  isMeant: (buff: BattleBuffInfo) => boolean,
): readonly BattleBuffInfo[] {
  const found = target.buffs.filter(buff => isMeant(buff) && !buff.facts.isNotClean);
  const buffs = facts.value > 0 ? found.slice(-facts.value) : found;
  if (buffs.length > 0)
    target.removeBuffList(
      buffs.map(buff => buff.buffId),
      { isClean: true, resultInfo: { results: cast, caster: owner } },
    );
  return buffs;
}

export const buffs: EffectRules = [
  [Type.GOOD_BUFF_REMOVE, { act: (target, effect, cast) => void cleanse(target, effect, cast, isGood) }],
  [Type.HARMFUL_BUFF_REMOVE, { act: (target, effect, cast) => void cleanse(target, effect, cast, isHarmful) }],
  [
    Type.LISTED_BUFF_REMOVE,
    {
      act: (target, effect, cast) =>
        void cleanse(target, effect, cast, buff => effect.facts.params.includes(buff.buffId)),
    },
  ],
  [
    Type.GOOD_BUFF_STEAL,
    {
      act(target, effect, cast) {
        const { owner } = effect;
        for (const { facts, mergeNumber } of cleanse(target, effect, cast, isGood))
          takeBuff(owner, facts, owner, { stacks: mergeNumber, limit: facts.upperLimit, cast });
      },
    },
  ],
  [
    Type.HARMFUL_BUFF_LENGTHEN,
    {
      act(target, { facts }) {
        for (const buff of target.buffs) if (isHarmful(buff)) buff.lengthen(facts.value);
      },
    },
  ],
];
