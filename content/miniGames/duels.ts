import { miniFight } from '#battle/rules/miniFight';
import { type BattleRows, BattleTables } from '#battle/sim/BattleTables';
import { type SimulatedFight, simulate } from '#battle/simulate';
import { worldRows } from '../battle/tables';
import type { World } from '../compiler/Feature';

interface Duel {
  /** The six places of each side, as rows name them; 0 is empty. */
  readonly own: readonly number[];
  readonly foes: readonly number[];
  /** Skills that everybody of the own side has learned for this fight. */
  readonly lessons?: readonly number[];
}

/** Fights of a world in which both sides are given: nobody brings roles of their own. */
export class Duels {
  private readonly rows: BattleRows;
  private readonly tables: BattleTables;

  constructor(world: World) {
    this.rows = worldRows(world);
    this.tables = new BattleTables(this.rows);
  }

  fight({ own, foes, lessons = [] }: Duel): SimulatedFight {
    const begin = miniFight(this.rows, { own, foes, spellIds: lessons });
    return simulate(begin, this.tables);
  }
}
