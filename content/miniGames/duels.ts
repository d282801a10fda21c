import { BattleConfig } from '#battle/sim/BattleConfig';
import { BattleTables } from '#battle/sim/BattleTables';
import type { FighterRecord } from '#battle/sim/BeginRecord';
import { attrList } from '#battle/sim/battleAttributes';
import { EFightRoleType } from '#battle/sim/wireEnums';
import { simulate } from '#battle/simulate';
import { EAttributeType as Attr, EFightType } from '#enums';
import { sampleRows } from '../battle/tables';
import type { Npc } from '../bosses/foes';
import type { Feature, Row, World } from '../compiler/Feature';
import { series } from '../write';

type SkillRow = ReturnType<ReturnType<typeof sampleRows>['skill']>;

/** Anger with which a mini battle begins. */
const Angry = 100;

interface Duel {
  /** The six places of each side, as rows name them; 0 is empty. */
  readonly own: readonly number[];
  readonly foes: readonly number[];
  /** Skills that everybody of the own side has learned for this fight. */
  readonly lessons?: readonly number[];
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
  private readonly npcs: ReadonlyMap<number, Npc>;
  private readonly tables: BattleTables;

  constructor(world: World) {
    const rowsOf = <F extends 'npcInstance' | 'role' | 'roleSkill'>(file: F): Row<F>[] =>
      Object.values(world).flatMap((feature: Feature) => (feature[file] ?? []) as Row<F>[]);
    const roles = new Map(rowsOf('role').map(row => [row.id, row]));
    const skills = new Map(rowsOf('roleSkill').map(row => [row.id, row]));
    this.npcs = new Map(rowsOf('npcInstance').map(row => [row.id!, row as Npc]));
    this.tables = new BattleTables({
      ...sampleRows(),
      role(id) {
        const { camp, outline, sex } = roles.get(id) ?? {};
        return camp === undefined ? undefined : { id, camp, outline, sex };
      },
      skill: id => skills.get(id) as SkillRow,
    });
  }

  isWon({ own, foes, lessons = [], anger = Angry, seed = 0 }: Duel): boolean {
    const { SelfRoleGridList, EmeryRoleGridList } = BattleConfig;
    const side = (places: readonly number[], grids: readonly number[], learned: readonly number[]) =>
      places.flatMap((id, i) => (id === 0 ? [] : [this.fighter(id, grids[i], learned, anger)]));
    const { isWin } = simulate(
      {
        fighttype: EFightType.MINI_GAME,
        randomSeed: seed,
        maxRound: 0,
        rolelist: [...side(own, SelfRoleGridList, lessons), ...side(foes, EmeryRoleGridList, [])],
        otherRolelist: [],
      },
      this.tables,
    );
    return isWin;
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

  private fighter(id: number, posindex: number, learned: readonly number[], anger: number): FighterRecord {
    const npc = this.npcs.get(id);
    if (!npc) throw new Error(`There is no npc ${id}`);
    const { roleId = 0, level = 1, quality = 0, skill = 0, passiveSkill = [], attribute = [] } = npc;
    const values = new Map(attribute.map(row => [row.id!, row.value ?? 0]));
    return {
      typeid: EFightRoleType.PLAYER,
      roleId,
      posindex,
      maxhp: values.get(Attr.BLOOD) ?? 0,
      anger,
      level,
      quality,
      power: 0,
      attr: attrList(values),
      spellId: { skillId: skill, level: 1 },
      passiveskill: [...passiveSkill, ...learned].map(skillId => ({ skillId, level: 1 })),
    };
  }
}
