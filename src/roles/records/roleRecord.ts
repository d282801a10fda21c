import { EQualityType } from '#enums';
import type { IRoleInfo } from '#protocol/role';

/** A whole record from the fields that matter. */
export const roleRecord = (fields?: Partial<IRoleInfo>): IRoleInfo => ({
  instanceId: 0,
  id: 0,
  level: 0,
  quality: EQualityType.NONE,
  starlevel: 0,
  linkId: 0,
  area: 0,
  orginLevel: 0,
  artifactId: 0,
  artifactLevel: 0,
  gridLock: false,
  godwareId: 0,
  exp: 0,
  lock: false,
  talentIds: [],
  talentAttrs: [],
  ...fields,
});
