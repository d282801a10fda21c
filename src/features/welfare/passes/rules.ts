import { EFunctionOpenId, EGatePassType, EHeadResType } from '#enums';

/** Their places in a pass's `activeInfos` and a level's `infos`. */
export enum PassLine {
  FREE = 0,
  ADVANCED = 1,
}

/** Of a level's line. It does not say whether the level is reached. */
export enum LineStatus {
  UNCLAIMED = 0,
  CLAIMED = 2,
}

export const PASSES = [EGatePassType.HEDAO, EGatePassType.EXPERIENCE] as const;

export type Pass = (typeof PASSES)[number];

/** The function that opens each pass, and the resource that counts as its points. */
export const passTerms = {
  [EGatePassType.HEDAO]: { functionId: EFunctionOpenId.HEDAO_PASS, points: EHeadResType.JI_YUAN_ACTIVE },
  [EGatePassType.EXPERIENCE]: { functionId: EFunctionOpenId.EXPERIENCE_PASS, points: EHeadResType.PVE_ACTIVE },
} as const;

export const isPass = (type: number): type is Pass => type in passTerms;
