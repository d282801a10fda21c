import { miniFight } from '#battle/rules/miniFight';
import { type BattleRows, BattleTables } from '#battle/sim/BattleTables';
import { simulate } from '#battle/simulate';
import { sampleRows } from '../battle/tables';
import type { Feature, Row, World } from '../compiler/Feature';

type SkillRow = ReturnType<BattleRows['skill']>;
type NpcRow = ReturnType<BattleRows['npc']>;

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
    const rowsOf = <F extends 'npcInstance' | 'role' | 'roleSkill'>(file: F): Row<F>[] =>
      Object.values(world).flatMap((feature: Feature) => (feature[file] ?? []) as Row<F>[]);
    const roles = new Map(rowsOf('role').map(row => [row.id, row]));
    const skills = new Map(rowsOf('roleSkill').map(row => [row.id, row]));
    const npcs = new Map(rowsOf('npcInstance').map(row => [row.id, row]));
    this.rows = {
      ...sampleRows(),
      role(id) {
        const { camp, outline, sex } = roles.get(id) ?? {};
        return camp === undefined ? undefined : { id, camp, outline, sex };
      },
      skill: id => skills.get(id) as SkillRow,
      npc: id => npcs.get(id) as NpcRow,
    };
    this.tables = new BattleTables(this.rows);
  }

  isWon({ own, foes, lessons = [] }: Duel): boolean {
    const begin = miniFight(this.rows, { own, foes, spellIds: lessons });
    return simulate(begin, this.tables).isWin;
  }
}
