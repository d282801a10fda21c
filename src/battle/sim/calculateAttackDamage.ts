import { EAttributeType as Attr, EOutlineType } from '#enums';
import { BattleConfig } from './BattleConfig';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpellTpl } from './BattleSpellTpl';
import type { BattleDamageInfo, BattleRateInfo } from './Hit';

const CriticalFactor = 1.5;
const ParryFactor = 0.5;
const RestrainFactor = 1.2;
/** However much a target takes off, this share of a hit gets through each kind of protection. */
const LeastFactor = 0.1;

const outlineAttributes: Partial<Record<EOutlineType, readonly [asAttacker: Attr, asTarget: Attr]>> = {
  [EOutlineType.ATTACK]: [Attr.TYPE_1017, Attr.TYPE_2017],
  [EOutlineType.DEFENSE]: [Attr.TYPE_1018, Attr.TYPE_2018],
  [EOutlineType.CURE]: [Attr.TYPE_1019, Attr.TYPE_2019],
  [EOutlineType.CONTROL]: [Attr.TYPE_1020, Attr.TYPE_2020],
  [EOutlineType.FEATHER]: [Attr.TYPE_1021, Attr.TYPE_2021],
};

/** What a fighter has for or against opponents of an outline. */
export function getOutlineHurtValue(fighter: BattleCreature, outline: EOutlineType, isAttacker: boolean): number {
  const attributes = outlineAttributes[outline];
  return attributes ? fighter.getRealAttrValue(attributes[isAttacker ? 0 : 1]) : 0;
}

/** The damage of one hit before any addition. Draws no random number. */
export function calculateAttackDamage(
  caster: BattleCreature,
  target: BattleCreature,
  spellTpl: BattleSpellTpl,
  rate: BattleRateInfo,
  { inside = 0 } = {},
): BattleDamageInfo {
  const { isHit, isCrit, isParry, isRestrain } = rate;
  if (!isHit) return { isHit, isCrit, isParry, isRestrain, damage: 0, leech: 0 };
  const difference = (add: Attr, reduce: Attr) => caster.getRealAttrValue(add) - target.getRealAttrValue(reduce);
  const factor = (gain: number) => Math.max(LeastFactor, 1 + gain);

  const { force } = caster;
  const defence = target.defence * Math.max(0, 1 - inside / 10000);
  let damage = (force * force) / (force + defence);
  if (isCrit)
    damage *= Math.max(1, CriticalFactor + difference(Attr.CRITICAL_HURT_ADD_PC, Attr.CRITICAL_HURT_REDUCE_PC));
  if (isParry) damage *= ParryFactor;
  if (isRestrain) damage *= Math.max(1, RestrainFactor + difference(Attr.TYPE_1016, Attr.TYPE_2016));
  damage *= factor(difference(Attr.FINAL_HURT_ADD_PC, Attr.FINAL_HURT_REDUCE_PC));
  damage *= factor(
    caster.isNpc || target.isNpc
      ? difference(Attr.PVE_HURT_ADD_PC, Attr.PVE_HURT_REDUCE_PC)
      : difference(Attr.PVP_HURT_ADD_PC, Attr.PVP_HURT_REDUCE_PC),
  );
  damage *= factor(
    getOutlineHurtValue(caster, target.outline, true) - getOutlineHurtValue(target, caster.outline, false),
  );
  if (!BattleConfig.isRoleGrid(caster.grid)) damage *= factor(difference(Attr.TYPE_5001, Attr.TYPE_5002));
  else if (spellTpl.isNormalAttack) damage *= factor(caster.getRealAttrValue(Attr.TYPE_1013));
  else if (spellTpl.isMainSpell) damage *= factor(caster.getRealAttrValue(Attr.TYPE_1014));
  damage = Math.max(1, damage);
  const leech = Math.floor(damage * caster.getRealAttrValue(Attr.BLOOD_SUCKING_PC));
  return { isHit, isCrit, isParry, isRestrain, damage, leech };
}
