import { dal } from '#core/dal';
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

/** The record of a role that nobody owns. What is not given is as the role starts. */
export function createIRoleInfo(fields: Partial<IRoleInfo>): IRoleInfo {
  const level = fields.level ?? 1;
  const quality = fields.quality || (dal.tploader.roleTpl.getRoleTpl(fields.id ?? 0)?.quality() ?? EQualityType.NONE);
  return roleRecord({ orginLevel: level, ...fields, level, quality });
}
