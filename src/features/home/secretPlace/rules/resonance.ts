import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { SkillLevel } from '#config/values';
import { ECampType, EGeniusType, EHomeGodResonanceType as Kind } from '#enums';
import { amountsOf, type Sums, sumOf } from '#roles/rules/sums';

export type ResonancePoint = tpl.HomeGodResonanceMapTpl;
export type PointState = 'ACTIVE' | 'CAN_ACTIVE' | 'LOCK';

export interface PointLevel {
  readonly point: number;
  readonly level: number;
}

type Tables = Pick<TableSet, 'homeGodResonanceMapTpl' | 'roleTpl' | 'constantTpl'>;

const ROOTS: readonly Kind[] = [Kind.SIXI_BORN, Kind.XI_HUANG_BORN];
const NEVER_RAISED: readonly Kind[] = [Kind.NONE, Kind.EMPTY_GRID, ...ROOTS];

/** The camps that have a branch. */
export const RESONANCE_CAMPS: readonly ECampType[] = [
  ECampType.WARRIOR,
  ECampType.ZEN,
  ECampType.TAOISM,
  ECampType.CONFUCIANIST,
  ECampType.FAIRY_EMPEROR,
];

export const branchOf = (camp: ECampType): ECampType =>
  camp === ECampType.FAIRY || camp === ECampType.EMPEROR ? ECampType.FAIRY_EMPEROR : camp;

export const isRoot = (row: ResonancePoint | null): boolean => row !== null && ROOTS.includes(row.pointType());

export function topLevelOf(row: ResonancePoint): number {
  if (NEVER_RAISED.includes(row.pointType())) return 0;
  return row.pointType() === Kind.ROLE_SKILL ? 1 : row.levelsLength();
}

/** The rules and bonuses that follow from a player's points, for screens, red points and the local server alike. */
export class Resonance {
  constructor(
    private readonly tables: Tables,
    private readonly records: readonly PointLevel[],
  ) {}

  levelOf(pointId: number): number {
    return this.records.find(({ point }) => point === pointId)?.level ?? 0;
  }

  recordsOf(camp: ECampType): PointLevel[] {
    return this.records.filter(({ point }) => this.rowOf(point)?.campType() === camp);
  }

  /** The points of one kind in a camp; of role-skill points only those whose role has the genius. */
  recordsOfKind(kind: Kind, camp: ECampType, genius = EGeniusType.JIA): PointLevel[] {
    return this.recordsOf(camp).filter(({ point }) => {
      const row = this.rowOf(point)!;
      return row.pointType() === kind && (kind !== Kind.ROLE_SKILL || this.geniusOf(row) === genius);
    });
  }

  totalLevelOf(camp: ECampType): number {
    return this.recordsOf(camp).reduce((sum, { level }) => sum + level, 0);
  }

  /** A root, or a point that touches one. */
  isAtRoot(pointId: number): boolean {
    const row = this.rowOf(pointId);
    return isRoot(row) || elements(row, 'connectPoint').some(id => isRoot(this.rowOf(id)));
  }

  stateOf(row: ResonancePoint): PointState {
    if (this.levelOf(row.pointId()) > 0) return 'ACTIVE';
    const hasLitNeighbour = elements(row, 'connectPoint').some(id => this.levelOf(id) > 0);
    return hasLitNeighbour || this.isAtRoot(row.pointId()) ? 'CAN_ACTIVE' : 'LOCK';
  }

  /** From the level below to this one. */
  costOf(row: ResonancePoint, level: number): tpl.ConsumeInfo | undefined {
    if (level > topLevelOf(row)) return undefined;
    if (row.pointType() === Kind.ROLE_SKILL) return elements(row, 'skillCost').at(0);
    return elements(this.tables.homeGodResonanceMapTpl.getLevelTpl(row, level), 'cost').at(0);
  }

  /** Nothing for a point that is complete. */
  nextCostOf(row: ResonancePoint): tpl.ConsumeInfo | undefined {
    return this.costOf(row, this.levelOf(row.pointId()) + 1);
  }

  /** The camp's total level that a role-skill point asks for. It rises with the skills that are open already. */
  thresholdOf(camp: ECampType, row: ResonancePoint): number | undefined {
    const genius = this.geniusOf(row);
    if (genius === undefined || genius < EGeniusType.JIA) return undefined;
    const key = genius === EGeniusType.JIA ? 'resonance.role.level.s' : 'resonance.role.level.s.plus';
    const steps = this.tables.constantTpl.getConstantPairs(key);
    const count = this.recordsOfKind(Kind.ROLE_SKILL, camp, genius).length;
    return (steps.find(([bound]) => bound > count) ?? steps.at(-1))?.[1];
  }

  meetsThreshold(row: ResonancePoint, totalLevel: number): boolean {
    if (row.pointType() !== Kind.ROLE_SKILL) return true;
    return totalLevel >= (this.thresholdOf(row.campType(), row) ?? Number.POSITIVE_INFINITY);
  }

  /** The whole bonus of a point at a level. */
  attributesAt(pointId: number, level: number): Sums {
    return sumOf(amountsOf(elements(this.tables.homeGodResonanceMapTpl.getLevelTpl(pointId, level), 'attr')));
  }

  attributesOf(camp: ECampType): Sums {
    return sumOf(...this.recordsOf(branchOf(camp)).map(({ point, level }) => this.attributesAt(point, level)));
  }

  /** By the role's id in the tables. */
  skillsOf(roleId: number): SkillLevel[] {
    return this.records.flatMap(({ point, level }) => {
      const row = this.rowOf(point);
      return level > 0 && row?.roleId() === roleId ? [{ skillId: row.skill(), level: 1 }] : [];
    });
  }

  private rowOf(pointId: number): ResonancePoint | null {
    return this.tables.homeGodResonanceMapTpl.getTpl(pointId);
  }

  private geniusOf(row: ResonancePoint): EGeniusType | undefined {
    return this.tables.roleTpl.getRoleTpl(row.roleId())?.genius();
  }
}
