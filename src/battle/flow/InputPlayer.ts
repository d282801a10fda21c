import type { FightInput } from '#protocol/fight';
import type { BattleLogic } from '../sim/BattleLogic';
import { EFightInputKind } from '../sim/wireEnums';

export interface InputLog {
  /** In the order of their steps. */
  readonly inputs: readonly FightInput[];
  /** The number of steps after which the wave runs on auto. If left out, the log holds to the end. */
  readonly steps?: number;
}

/** Gives a simulation the inputs of a log, each at its step. */
export class InputPlayer {
  isAuto = false;
  private next = 0;

  constructor(private readonly log: InputLog) {}

  follow(logic: BattleLogic, steps: number): void {
    const { inputs, steps: last = Number.POSITIVE_INFINITY } = this.log;
    while (this.next < inputs.length && inputs[this.next].step <= Math.min(steps, last))
      this.give(logic, inputs[this.next++]);
    if (steps >= last) this.takeOver(logic);
  }

  private give(logic: BattleLogic, { kind, posindex }: FightInput): void {
    switch (kind) {
      case EFightInputKind.AUTO_ON:
      case EFightInputKind.AUTO_OFF:
        this.isAuto = kind === EFightInputKind.AUTO_ON;
        break;
      case EFightInputKind.POWER_SPELL: {
        const fighter = logic.fighterAt(posindex);
        if (fighter && logic.canRequest(fighter)) logic.usePowerSpell(posindex);
        break;
      }
      case EFightInputKind.JOINT_SPELL:
        castJointSpell(logic, posindex);
        break;
    }
  }

  private takeOver(logic: BattleLogic): void {
    this.isAuto = true;
    for (const grid of logic.hub.combinationVirtualHumanMap.keys()) castJointSpell(logic, grid);
  }
}

function castJointSpell(logic: BattleLogic, grid: number): void {
  const fighter = logic.hub.combinationVirtualHumanMap.get(grid);
  if (fighter && logic.canRequest(fighter)) logic.useCombinationSKill(grid);
}
