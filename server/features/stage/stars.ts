import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { Outcome } from '#server/fights';

/** The facts about a won battle on which its stars depend. */
interface Feat {
  readonly fallen: number;
  /** The turns of the longest wave. */
  readonly turns: number;
}

/** By the `type` of a row of "stageMisson". */
const conditions: Readonly<Record<number, (feat: Feat) => boolean>> = {
  1: () => true,
  2: ({ fallen }) => fallen <= 1,
  3: ({ fallen }) => fallen === 0,
  4: ({ turns }) => turns <= 10,
  5: ({ turns }) => turns <= 8,
  6: ({ turns }) => turns <= 5,
};

/** A bit for each of the stage's conditions that a won battle has met. */
export function starsOf(
  { stageMissionTpl }: TableSet,
  stage: Pick<tpl.StageDataTpl, 'mission'>,
  { waves }: Outcome,
): number {
  const feat: Feat = {
    fallen: waves.flatMap(({ own }) => own).filter(fighter => fighter?.health === 0).length,
    turns: Math.max(...waves.map(({ turns }) => turns)),
  };
  const types = numbersOf(stage.mission(), '|').map(id => stageMissionTpl.getStageMissionTpl(id).type());
  return types.reduce((bits, type, index) => (conditions[type]?.(feat) ? bits | (1 << index) : bits), 0);
}
