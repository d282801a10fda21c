import { BattleConfig } from '#battle/sim/BattleConfig';
import { BattleTables } from '#battle/sim/BattleTables';
import type { BeginRecord, FighterRecord } from '#battle/sim/BeginRecord';
import { attrTypeToIndex } from '#battle/sim/battleAttributes';
import { simulate } from '#battle/simulate';
import { EAttributeType as Attr, EFightType } from '#enums';
import { fighterRecord, npcRecord } from '../battle/fighter';
import { sampleRows } from '../battle/tables';
import type { Feature, Row, World } from '../compiler/Feature';
import { strengthOf } from '../roles/growth';
import { levelAt, qualityAt } from '../stage/pace';
import { series } from '../write';
import type { Npc } from './foes';

/** Whom a player usually has where the modes begin, and who else is there in the end. */
const early = [1026, 1006, 1013, 1023, 1005, 1033];
const late = [1035, 1002, 1001, 1015, 1012, 1022];
const FirstLate = 60;

const grown = [Attr.BLOOD, Attr.FORCE, Attr.DEFENCE].map(attrTypeToIndex);

type Gains = Readonly<Record<number, number>>;

/** A role without any gear, as strong as a place of the road expects. */
function ownRole(roleId: number, place: number, depth: number, more: Gains): FighterRecord {
  const record = fighterRecord(roleId, BattleConfig.SelfRoleGridList[place], { level: levelAt(depth), skillLevel: 2 });
  const strength = strengthOf(qualityAt(depth));
  return {
    ...record,
    maxhp: Math.floor(record.maxhp * strength + (more[attrTypeToIndex(Attr.BLOOD)] ?? 0)),
    attr: record.attr.map((value, i) => (grown.includes(i) ? Math.floor(value * strength + (more[i] ?? 0)) : value)),
  };
}

/** All line-ups of a world can be fought here, by the ids that its rows name. */
export class Arena {
  private readonly npcs: ReadonlyMap<number, Npc>;
  private readonly tables: BattleTables;

  constructor(world: World) {
    const rowsOf = <F extends 'npcInstance' | 'role' | 'roleSkill'>(file: F): Row<F>[] =>
      Object.values(world).flatMap((feature: Feature) => (feature[file] ?? []) as Row<F>[]);
    const npcs = new Map(rowsOf('npcInstance').map(row => [row.id!, row as Npc]));
    const roles = new Map(rowsOf('role').map(row => [row.id, row]));
    const skills = new Map(rowsOf('roleSkill').map(row => [row.id, row]));
    this.npcs = npcs;
    this.tables = new BattleTables({
      ...sampleRows(),
      role(id) {
        const { camp, outline, sex } = roles.get(id) ?? {};
        return camp === undefined ? undefined : { id, camp, outline, sex };
      },
      npc: id => ({ id, roleId: npcs.get(id)?.roleId }),
      skill: id => skills.get(id) as ReturnType<ReturnType<typeof sampleRows>['skill']>,
    });
  }

  /** Share of fights that a usual line-up of a depth wins against a line-up, given as its six places. */
  winsAgainst(places: readonly number[], depth: number, fights = 10, more: Gains = {}): number {
    const team = depth < FirstLate ? early : late;
    const begin = (randomSeed: number): BeginRecord => ({
      fighttype: EFightType.PVE,
      randomSeed,
      maxRound: 0,
      rolelist: [
        ...team.map((roleId, place) => ownRole(roleId, place, depth, more)),
        ...places.flatMap((id, place) => {
          const npc = this.npcs.get(id);
          return npc ? [npcRecord(npc, BattleConfig.EmeryRoleGridList[place])] : [];
        }),
      ],
      otherRolelist: [],
    });
    const won = series(1, fights, seed => simulate(begin(seed), this.tables)).filter(({ isWin }) => isWin);
    return won.length / fights;
  }
}
