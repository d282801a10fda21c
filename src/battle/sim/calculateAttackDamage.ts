import { EAttributeType as Attr, EFightType, EOutlineType } from '#enums';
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
  [EOutlineType.ATTACK]: [Attr.VS_ATTACK_HURT_ADD_PC, Attr.VS_ATTACK_HURT_REDUCE_PC],
  [EOutlineType.DEFENSE]: [Attr.VS_DEFENSE_HURT_ADD_PC, Attr.VS_DEFENSE_HURT_REDUCE_PC],
  [EOutlineType.CURE]: [Attr.VS_CURE_HURT_ADD_PC, Attr.VS_CURE_HURT_REDUCE_PC],
  [EOutlineType.CONTROL]: [Attr.VS_CONTROL_HURT_ADD_PC, Attr.VS_CONTROL_HURT_REDUCE_PC],
  [EOutlineType.FEATHER]: [Attr.VS_FEATHER_HURT_ADD_PC, Attr.VS_FEATHER_HURT_REDUCE_PC],
};

/** How much more damage a fighter deals to opponents of an outline or, as their target, how much less it takes. */
export function getOutlineHurtValue(fighter: BattleCreature, outline: EOutlineType, isAttacker: boolean): number {
  const attributes = outlineAttributes[outline];
  return attributes ? fighter.getRealAttrValue(attributes[isAttacker ? 0 : 1]) : 0;
}

/** Whether the PVE attributes count. On the Xuanyuan platform (XYT) they do, although the enemies there are roles. */
const isAgainstMonsters = (caster: BattleCreature, target: BattleCreature): boolean =>
  caster.isNpc || target.isNpc || caster.logic.fightInfo.fighttype === EFightType.XYT;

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
  if (isRestrain)
    damage *= Math.max(1, RestrainFactor + difference(Attr.RESTRAIN_HURT_ADD_PC, Attr.RESTRAIN_HURT_REDUCE_PC));
  damage *= factor(difference(Attr.FINAL_HURT_ADD_PC, Attr.FINAL_HURT_REDUCE_PC));
  damage *= factor(
    isAgainstMonsters(caster, target)
      ? difference(Attr.PVE_HURT_ADD_PC, Attr.PVE_HURT_REDUCE_PC)
      : difference(Attr.PVP_HURT_ADD_PC, Attr.PVP_HURT_REDUCE_PC),
  );
  damage *= factor(
    getOutlineHurtValue(caster, target.outline, true) - getOutlineHurtValue(target, caster.outline, false),
  );
  if (!BattleConfig.isRoleGrid(caster.grid))
    damage *= factor(difference(Attr.JOINT_SPELL_HURT_ADD_PC, Attr.JOINT_SPELL_HURT_REDUCE_PC));
  else if (spellTpl.isNormalAttack) damage *= factor(caster.getRealAttrValue(Attr.BASIC_ATTACK_HURT_ADD_PC));
  else if (spellTpl.isMainSpell) damage *= factor(caster.getRealAttrValue(Attr.MAIN_SKILL_HURT_ADD_PC));
  damage = Math.max(1, damage);
  const leech = Math.floor(damage * caster.getRealAttrValue(Attr.BLOOD_SUCKING_PC));
  return { isHit, isCrit, isParry, isRestrain, damage, leech };
}
