import type { AttrInfo, DestinyGridIconOptions, ItemIconOptions } from '#config/values';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { EHeadResType } from '#enums';
import type { DestinyGridInfo } from '#roles/records';

/** With its level, and the head of its wearer. */
export const gridIcon = (
  grid: DestinyGridInfo,
  layer: DestinyGridIconOptions = {},
  options: ItemIconOptions = {},
): ItemIconParamsInfo =>
  new ItemIconParamsInfo(EHeadResType.GOODS, grid.id, 0, {
    quality: grid.quality,
    level: grid.level,
    roleDestinyGridOptions: { destinyGridInfo: grid, showHead: true, ...layer },
    ...options,
  });

export const gridName = (grid: DestinyGridInfo): string => LocaleDesc(grid.itemTpl?.name());

export const gridTitle = (grid: DestinyGridInfo): string => `${gridName(grid)}+${grid.level}`;

/** As it is, or as it would be at another level or awakening. */
export const mainAttrOf = (grid: DestinyGridInfo, level = grid.level, awakenLevel = grid.awakenLevel): AttrInfo =>
  dal.destinyGrid.getAttrInfoByIdAndLevel(grid.id, grid.mainId, level, awakenLevel);
