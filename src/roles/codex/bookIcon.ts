import type { tpl } from '#config/schema';
import { type ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { EHeadResType } from '#enums';

/** The icon of a role that need not be owned. */
export const bookIcon = (row: tpl.RoleTpl, options: ItemIconOptions): ItemIconParamsInfo =>
  new ItemIconParamsInfo(EHeadResType.ROLE, row.id(), 1, {
    roleOptions: { camp: row.camp(), genius: row.genius() },
    ...options,
  });
