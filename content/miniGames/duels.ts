import { miniFight } from '#battle/rules/miniFight';
import { type BattleRows, BattleTables } from '#battle/sim/BattleTables';
import { simulate } from '#battle/simulate';
import { sampleRows } from '../battle/tables';
import type { Feature, Row, World } from '../compiler/Feature';
import { series } from '../write';

type SkillRow = ReturnType<BattleRows['skill']>;
type NpcRow = ReturnType<BattleRows['npc']>;

interface Duel {
  /** The six places of each side, as rows name them; 0 is empty. */
  readonly own: readonly number[];
  readonly foes: readonly number[];
  /** Skills that everybody of the own side has learned for this fight. */
  readonly lessons?: readonly number[];
  /** In place of the full anger with which a mini battle begins. */
  readonly anger?: number;
  readonly seed?: number;
}

/** A fight as rows tell it: who stands at a place already, who can be chosen, and which places are open. */
interface StagedFight {
  readonly fixed?: string;
  readonly choice?: readonly number[];
  readonly places?: readonly number[];
  readonly foes?: readonly number[];
}

/** All ways in which people can stand in so many places. */
const orders = (people: readonly number[], places: number): readonly (readonly number[])[] =>
  places === 0
    ? [[]]
    : people.flatMap(one =>
        orders(
          people.filter(id => id !== one),
          places - 1,
        ).map(rest => [one, ...rest]),
      );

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

  isWon({ own, foes, lessons = [], anger, seed = 0 }: Duel): boolean {
    const begin = miniFight(this.rows, { own, foes, spellIds: lessons });
    const rolelist = begin.rolelist.map(fighter => ({ ...fighter, anger: anger ?? fighter.anger }));
    return simulate({ ...begin, randomSeed: seed, rolelist }, this.tables).isWin;
  }

  /** Whether there is a way to place the lent people that wins time and again. */
  isWinnable({ fixed = '', choice = [], places = [], foes = [] }: StagedFight): boolean {
    const [first, place] = fixed.split('_').map(Number);
    const free = places.filter(one => one !== place);
    for (const order of orders(choice, Math.min(free.length, choice.length))) {
      const own = series(1, 6, at => (at === place ? first : (order[free.indexOf(at)] ?? 0)));
      if (series(1, 4, seed => seed).every(seed => this.isWon({ own, foes, seed, anger: 0 }))) return true;
    }
    return false;
  }
}
