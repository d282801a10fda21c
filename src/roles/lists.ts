import type { tpl } from '#config/schema';
import { ECampType, EOutlineType } from '#enums';
import type { RoleInfo } from './records';

/** Whether a role shows under a filter; `NONE` lets all pass. */
export const passes = (row: tpl.RoleTpl | null, camp: ECampType, outline: EOutlineType): boolean =>
  (camp === ECampType.NONE || row?.camp() === camp) && (outline === EOutlineType.NONE || row?.outline() === outline);

/** The strongest role first. */
export const getRoleListSort = (a: RoleInfo, b: RoleInfo): number =>
  b.level - a.level || b.quality - a.quality || b.genius - a.genius || a.id - b.id || a.instanceId - b.instanceId;
