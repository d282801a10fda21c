import type { TableSet } from '#config/TableSet';
import { type ECampType, type EGeniusType, EOutlineType, type EQualityType } from '#enums';

/** What choosing and raising a role depends on, read from its row once. */
export interface Candidate {
  readonly id: number;
  readonly camp: ECampType;
  readonly outline: EOutlineType;
  readonly genius: EGeniusType;
  readonly firstQuality: EQualityType;
  readonly lastQuality: EQualityType;
}

/** The roles that players can have. */
export const castOf = ({ roleTpl }: TableSet): Candidate[] =>
  roleTpl
    .getAllRoleTpl()
    .filter(row => row.onShow() && row.outline() !== EOutlineType.NONE)
    .map(row => ({
      id: row.id(),
      camp: row.camp(),
      outline: row.outline(),
      genius: row.genius(),
      firstQuality: row.quality(),
      lastQuality: row.qualityMax(),
    }));
