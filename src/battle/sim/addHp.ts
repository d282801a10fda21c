import { EAttributeType as Attr, EHiddenSpellType as Hidden } from '#enums';
import type { BattleCreature } from './BattleCreature';
import { EBattleSpellTriggerType as Trigger } from './BattleTriggerInfo';
import type { ResultReceiver } from './Hit';
import { shareOf } from './shareOf';
import { ESpellResultAddHpType, ESpellResultType } from './wireEnums';

/** Applies the attributes of healer and target that make a healing stronger or weaker. */
export function calculateAddHp(value: number, healer: BattleCreature, target: BattleCreature): number {
  const given = healer.getRealAttrValue(Attr.CURE_ADD_PC) - healer.getRealAttrValue(Attr.CURE_REDUCE_PC);
  const received =
    target.getRealAttrValue(Attr.CURE_SUFFER_ADD_PC) - target.getRealAttrValue(Attr.CURE_SUFFER_REDUCE_PC);
  return value * Math.max(0, 1 + given + received);
}

/** Heals a fighter, fallen ones too: who may be healed is up to the caller. */
export function addHp(
  target: BattleCreature,
  receiver: ResultReceiver,
  healer: BattleCreature,
  value: number,
  type = ESpellResultAddHpType.NONE,
): void {
  const isExact = type === ESpellResultAddHpType.LEECH || type === ESpellResultAddHpType.REVIVE;
  const hp = target.gainHp(isExact ? value : calculateAddHp(value, healer, target), healer);
  receiver.appendResult({
    type: ESpellResultType.ADD_HP,
    casterPosIndex: healer.grid,
    targetPosIndex: target.grid,
    addHP: { type, hp },
  });
  if (type === ESpellResultAddHpType.LEECH || type === ESpellResultAddHpType.TRIGGER) return;
  const trigger = { triggerCaster: healer, triggerSpell: receiver.asSpell, targets: [target] };
  target.logic.hub.triggerSpellEvent.trigger(Trigger.ADD_HP, trigger);
  if (hp > 0) healer.addTriggerSpell(Hidden.HEALED_SOMEBODY, trigger, { realAddHp: hp });
}

/** Revives a fallen fighter with `share`, in 1/10000, of its maximum hit points. */
export function revive(target: BattleCreature, receiver: ResultReceiver, caster: BattleCreature, share: number): void {
  addHp(target, receiver, caster, Math.max(1, shareOf(target.property.maxHp, share)), ESpellResultAddHpType.REVIVE);
}
