import type { EQualityType } from '#enums';

export interface TalentAttr {
  readonly pos: number;
  readonly level: number;
  /** Places, from 1, among the attributes that the slot offers. */
  readonly number: readonly number[];
}

/** What the rules need to know of a role, whoever owns it. */
export interface Grown {
  /** Of its row. */
  readonly id: number;
  readonly level: number;
  readonly quality: EQualityType;
  /** By slot; 0 for an empty one. */
  readonly talentIds?: readonly number[];
  readonly talentAttrs?: readonly TalentAttr[];
}
