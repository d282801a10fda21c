import { ESkillEffectType as Type } from '#enums';
import type { BattleCreature } from '../BattleCreature';
import type { BattleSpell } from '../BattleSpell';
import { damageOverTime, isOverTime } from '../buffs/overTime';
import { shareOf } from '../shareOf';
import type { EffectRule, EffectRules } from './EffectRule';

const loses = (amount: (target: BattleCreature, caster: BattleCreature, cast: BattleSpell) => number): EffectRule => ({
  act(target, effect, cast) {
    const damage = shareOf(amount(target, effect.owner, cast), effect.facts.value);
    cast.dealDamage(target, Math.max(1, effect.modifyHurtMax(damage)));
  },
});

export const damage: EffectRules = [
  [Type.HURT_BY_CASTER_FORCE, loses((_, caster) => caster.force)],
  [Type.HURT_BY_DAMAGE, loses((_target, _caster, cast) => cast.damageBehind)],
  [Type.HURT_BY_MAX_HP, loses(target => target.property.maxHp)],
  [
    Type.HURT_BY_BUFFS_AT_ONCE,
    {
      act(target, effect, cast) {
        const { facts } = effect;
        const buffs = target.buffs.filter(buff => facts.params.includes(buff.buffId) && isOverTime(buff));
        if (buffs.length === 0) return;
        let sum = 0;
        for (const buff of buffs) sum += damageOverTime(buff, target) * buff.timesLeft;
        const resultInfo = { results: cast, caster: cast.caster };
        target.removeBuffList(
          buffs.map(buff => buff.buffId),
          { resultInfo },
        );
        cast.dealDamage(target, effect.modifyHurtMax(sum));
      },
    },
  ],
  [
    Type.HURT_BY_CURRENT_HP,
    {
      act(target, effect, cast) {
        const { hp } = target.property;
        cast.dealDamage(target, Math.min(effect.modifyHurtMax(shareOf(hp, effect.facts.value)), hp - 1));
      },
    },
  ],
];
