import { EBuffType, EHiddenSpellType as Hidden } from '#enums';
import { BattleConfig } from './BattleConfig';
import type { BattleCreature } from './BattleCreature';
import { EBattleSpellTriggerType as Trigger } from './BattleTriggerInfo';
import { MaxReflections } from './battleRules';
import type { ResultReceiver } from './Hit';
import { shareOf } from './shareOf';
import { ESpellResultRemoveHpType, ESpellResultType } from './wireEnums';

export interface DamageOptions {
  readonly type?: ESpellResultRemoveHpType;
  readonly isCrit?: boolean;
  readonly isRestrain?: boolean;
  readonly skillId?: number;
  /** How often this damage has been thrown back already. */
  readonly reflections?: number;
}

/** Damages a fighter. Returns the damage that reached its hit points, which may be more than it had left. */
export function removeHp(
  target: BattleCreature,
  receiver: ResultReceiver,
  caster: BattleCreature,
  damage: number,
  options: DamageOptions = {},
): number {
  if (!target.alive) return 0;
  const { type = ESpellResultRemoveHpType.NONE, isCrit = false, isRestrain = false, skillId = 0 } = options;
  const struck = passImmunity(target, Math.floor(damage));
  reflect(target, receiver, caster, struck, options.reflections ?? 0);
  if (!target.alive) return 0;
  const cut = cutDamage(target, struck);
  const afterShields = absorb(target, cut);
  const before = { damage: afterShields, resistanceSpellId: 0, results: receiver };
  target.spellTrigger.invokeEffectBeforeDamage(before);
  const hp = Math.max(0, Math.floor(before.damage));

  target.loseHp(hp, caster);
  receiver.appendResult({
    type: ESpellResultType.REMOVE_HP,
    casterPosIndex: caster.grid,
    targetPosIndex: target.grid,
    removeHP: {
      type,
      hp,
      shieldValue: cut - afterShields,
      isCrit,
      isRestrain,
      resistanceSpellId: before.resistanceSpellId,
    },
  });

  const trigger = { triggerCaster: caster, triggerSpell: receiver.asSpell, targets: [target] };
  if (hp > 0 && caster !== target) caster.addTriggerSpell(Hidden.HURT_SOMEBODY, trigger, { realDamage: hp });
  target.removeBuffType(EBuffType.SLEEP);
  if (!target.alive) {
    target.onDeath();
    caster.removeBuffType(EBuffType.HIT_MORE_UNTIL_KILL);
  }
  target.logic.hub.triggerSpellEvent.trigger(Trigger.REMOVE_HP_LATER, trigger);
  if (skillId !== 0) caster.getBuffByType(EBuffType.HIT_MORE_PER_HIT)?.onKillIdeaBuff();
  if (!target.alive) freeComrades(target);
  return hp;
}

function passImmunity(target: BattleCreature, damage: number): number {
  if (target.hasBuffType(EBuffType.DAMAGE_AVERT)) return 0;
  const shield = target.getBuffByType(EBuffType.SHIELD_BY_HITS);
  if (!shield) return damage;
  shield.updateShieldValue(shield.shieldValue - 1);
  if (shield.shieldValue <= 0) target.removeBuff(shield.buffId);
  return 0;
}

/** Throws a share of the damage back at the attacker, who takes it first. Both losses are reported together. */
function reflect(
  target: BattleCreature,
  receiver: ResultReceiver,
  caster: BattleCreature,
  damage: number,
  reflections: number,
): void {
  if (!BattleConfig.isRoleGrid(caster.grid) || caster.teamType === target.teamType) return;
  const back = shareOf(damage, target.getBuffByType(EBuffType.REFLECT)?.facts.valueInt ?? 0);
  if (back <= 0 || !caster.alive || reflections >= MaxReflections) return;
  removeHp(caster, receiver, target, back, { reflections: reflections + 1 });
}

function cutDamage(target: BattleCreature, damage: number): number {
  const cut = target.getBuffByType(EBuffType.DAMAGE_CUT);
  return cut ? Math.max(0, Math.floor(damage * (1 - cut.facts.share))) : damage;
}

/** What the shields let through. */
function absorb(target: BattleCreature, damage: number): number {
  let rest = damage;
  if (target.buffs.length === 0) return rest;
  for (const type of target.logic.hub.shieldBuffTypes) {
    if (rest <= 0) break;
    const shield = target.getBuffByType(type);
    if (!shield) continue;
    if (shield.shieldValue > rest) {
      shield.updateShieldValue(shield.shieldValue - rest);
      return 0;
    }
    rest -= shield.shieldValue;
    target.removeBuff(shield.buffId);
  }
  return rest;
}

/** Thaws the frozen fighters of a side once there are no others left to stand in front of them. */
function freeComrades({ logic, teamType }: BattleCreature): void {
  const { liveFrozenList, liveNotFrozenList } = logic.getTeamCreateAliveFrozenList(teamType);
  if (liveNotFrozenList.length > 0) return;
  for (const comrade of liveFrozenList) {
    comrade.removeBuffType(EBuffType.FREEZE);
    logic.raise(logic.hub.buffUpdateEvent, comrade.onBuffUpdate());
  }
}
