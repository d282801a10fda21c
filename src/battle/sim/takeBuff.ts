import { EBuffType } from '#enums';
import { BattleBuffInfo } from './BattleBuffInfo';
import type { BattleCreature } from './BattleCreature';
import type { BattleSpell } from './BattleSpell';
import type { BuffFacts } from './buffFacts';
import { ESpellResultType } from './wireEnums';

export interface BuffLanding {
  readonly stacks: number;
  /** Maximum number of stacks; 0: any number. */
  readonly limit: number;
  readonly cast: BattleSpell;
}

/** Puts a buff on a fighter; false when it does not take it. */
export function takeBuff(
  target: BattleCreature,
  facts: BuffFacts,
  caster: BattleCreature,
  { stacks, limit, cast }: BuffLanding,
): boolean {
  const known = target.getBuff(facts.buffId);
  if ((known && facts.isNotReplace) || isImmune(target, facts)) return false;
  if (facts.gainType > 0 && !facts.isNotConflict) dropRivals(target, facts);
  if (facts.immune !== EBuffType.NONE) target.removeBuffType(facts.immune);

  const buff = known ?? target.addBuff(new BattleBuffInfo(facts, caster, target));
  buff.start(caster, stacks, limit, cast);
  target.attributesHaveChanged();
  cast.appendResult({
    type: ESpellResultType.ADD_BUFF,
    casterPosIndex: caster.grid,
    targetPosIndex: target.grid,
    buff: { buffId: facts.buffId, num: buff.mergeNumber, value: buff.buffValue },
  });
  target.logic.hub.buffHitEvent.trigger({ caster, target, buffId: facts.buffId, triggerSpell: cast });
  return true;
}

function isImmune(target: BattleCreature, { buffType }: BuffFacts): boolean {
  if (target.buffs.some(({ facts }) => facts.immune !== EBuffType.NONE && facts.immune === buffType)) return true;
  if (buffType !== EBuffType.FREEZE) return false;
  // A frozen fighter hides behind the others, so one of a side always stays unfrozen.
  return target.logic.getTeamCreateAliveFrozenList(target.teamType, target.grid).liveNotFrozenList.length === 0;
}

/** Removes other buffs with the same `gainType`: a fighter has only the latest of them. */
function dropRivals(target: BattleCreature, { gainType, buffId }: BuffFacts): void {
  for (const rival of target.buffs)
    if (rival.buffId !== buffId && rival.isConflict && rival.facts.gainType === gainType)
      target.removeBuff(rival.buffId);
}
