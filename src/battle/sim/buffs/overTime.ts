import { EAttributeType, EBuffType } from '#enums';
import type { BattleBuffInfo } from '../BattleBuffInfo';
import type { BattleCreature } from '../BattleCreature';
import { shareOf } from '../shareOf';

export const isOverTime = ({ buffType }: BattleBuffInfo) =>
  buffType === EBuffType.HURT_BY_CASTER_FORCE || buffType === EBuffType.HURT_BY_MAX_HP;

/** What a burning, poisoned or bleeding fighter loses each time. */
export function damageOverTime(buff: BattleBuffInfo, carrier: BattleCreature): number {
  const gain = buff.caster.getRealAttrValue(EAttributeType.OVER_TIME_HURT_ADD_PC);
  const factor = Math.max(0, 1 + gain - carrier.getRealAttrValue(EAttributeType.OVER_TIME_HURT_REDUCE_PC));
  if (buff.buffType === EBuffType.HURT_BY_CASTER_FORCE) return buff.forceShare * factor;
  const loss = shareOf(carrier.property.maxHp * buff.mergeNumber, buff.facts.valueInt);
  const [cap] = buff.facts.paramsList;
  return (cap ? Math.min(loss, shareOf(buff.force, cap)) : loss) * factor;
}
