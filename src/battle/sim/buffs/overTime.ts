import { EAttributeType, EBuffType } from '#enums';
import type { BattleBuffInfo } from '../BattleBuffInfo';
import type { BattleCreature } from '../BattleCreature';
import { shareOf } from '../shareOf';

export const isOverTime = ({ buffType }: BattleBuffInfo) =>
  buffType === EBuffType.TYPE_104 || buffType === EBuffType.TYPE_105;

/** What a burning, poisoned or bleeding fighter loses each time. */
export function damageOverTime(buff: BattleBuffInfo, carrier: BattleCreature): number {
  const gain = buff.caster.getRealAttrValue(EAttributeType.TYPE_1015);
  const factor = Math.max(0, 1 + gain - carrier.getRealAttrValue(EAttributeType.TYPE_2015));
  if (buff.buffType === EBuffType.TYPE_104) return buff.forceShare * factor;
  const loss = shareOf(carrier.property.maxHp * buff.mergeNumber, buff.facts.valueInt);
  const [cap] = buff.facts.paramsList;
  return (cap ? Math.min(loss, shareOf(buff.force, cap)) : loss) * factor;
}
