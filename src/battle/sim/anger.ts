/*
 * Changes a fighter's anger and reports the real difference to the receiver. Gains also feed the
 * running total, may end a buff and set off the `MP_CHANGE` trigger; losses do none of this.
 */
import { EBuffType } from '#enums';
import type { BattleCreature } from './BattleCreature';
import { EBattleSpellTriggerType as Trigger } from './BattleTriggerInfo';
import type { ResultReceiver } from './Hit';
import { ESpellResultAddMpType, ESpellResultRemoveMpType, ESpellResultType } from './wireEnums';

export function addMp(target: BattleCreature, receiver: ResultReceiver, caster: BattleCreature, value: number): void {
  if (target.hasBuffType(EBuffType.NO_ANGER_GAIN)) return;
  const { property } = target;
  const before = property.mp;
  property.mp = Math.min(before + Math.floor(value), property.maxMp);
  // What was really gained after rounding and the cap: with 10 missing to the maximum, a value of
  // 25.7 counts as 10.
  const mp = property.mp - before;
  property.addTotalAddMp(mp);
  const waiting = target.getBuffByType(EBuffType.DAMAGE_CUT_UNTIL_ANGER);
  // Looks only at the oldest buff of this type, and also when the anger was already full.
  if (waiting && property.mpPercent >= waiting.facts.share) target.removeBuff(waiting.buffId);
  const trigger = { triggerCaster: caster, triggerSpell: receiver.asSpell, targets: [target] };
  // Fires even for a gain of 0, and before the gain itself is reported.
  target.logic.hub.triggerSpellEvent.trigger(Trigger.MP_CHANGE, trigger);
  if (mp === 0) return;
  receiver.appendResult({
    type: ESpellResultType.ADD_MP,
    casterPosIndex: caster.grid,
    targetPosIndex: target.grid,
    addMP: { type: ESpellResultAddMpType.NONE, mp },
  });
}

/** Takes anger from a fighter, and returns how much it really lost. */
export function removeMp(
  target: BattleCreature,
  receiver: ResultReceiver,
  caster: BattleCreature,
  value: number,
): number {
  // Never takes more than the fighter has, so `mp` cannot drop below 0 here.
  const mp = Math.min(target.property.mp, Math.floor(value));
  if (mp <= 0) return 0;
  target.property.mp -= mp;
  receiver.appendResult({
    type: ESpellResultType.REMOVE_MP,
    casterPosIndex: caster.grid,
    targetPosIndex: target.grid,
    removeMP: { type: ESpellResultRemoveMpType.NONE, mp },
  });
  return mp;
}
