import { ESkillEffectType as Type } from '#enums';
import type { BattleCreature } from '../BattleCreature';
import type { BattleEffectTpl } from '../BattleEffectTpl';
import type { BattleSpell } from '../BattleSpell';
import type { EffectRules } from './EffectRule';

/** Queues one more basic attack. It does not trigger the passives that wait for a fighter's action. */
function strike(attacker: BattleCreature, target: BattleCreature, { facts }: BattleEffectTpl, cast: BattleSpell): void {
  cast.appendActionInfo({
    spellTpl: attacker.aimedSpell,
    spellCaster: attacker,
    targets: [target],
    triggerSpell: cast,
    isPursuit: true,
    damageRatio: facts.share,
    changeInside: facts.effectType === Type.STRIKE_IGNORING_DEFENCE ? facts.params[0] : 0,
  });
}

export const extraCasts: EffectRules = [
  [Type.STRIKE, { act: (target, effect, cast) => strike(effect.owner, target, effect, cast) }],
  [Type.STRIKE_IGNORING_DEFENCE, { act: (target, effect, cast) => strike(effect.owner, target, effect, cast) }],
  [
    Type.CAST_SKILL,
    {
      act(target, { facts, owner }, cast) {
        const spellTpl = owner.extraSpell(facts.params[0]);
        if (spellTpl) cast.appendActionInfo({ spellTpl, spellCaster: owner, targets: [target], triggerSpell: cast });
      },
    },
  ],
  [
    Type.COMRADE_STRIKE,
    {
      act(comrade, effect, cast) {
        const victim = cast.targets.find(target => target.alive && target.teamType !== comrade.teamType);
        if (victim) strike(comrade, victim, effect, cast);
      },
    },
  ],
];
