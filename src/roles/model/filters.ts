import type { tpl } from '#config/schema';
import { ECampType, EOutlineType } from '#enums';

/** Whether a role shows under a filter; `NONE` lets all pass. */
export const passes = (row: tpl.RoleTpl | null, camp: ECampType, outline: EOutlineType): boolean =>
  (camp === ECampType.NONE || row?.camp() === camp) && (outline === EOutlineType.NONE || row?.outline() === outline);
