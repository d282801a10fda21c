import type { tpl } from '#config/schema';
import { type ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import type { RewardItem } from '#core/text/rewards';
import { getShowQuality } from '#core/util/quality';
import { EItemType } from '#enums';
import { pictureOf } from './pictureOf';

/** A thing and its amount, as a table, a message or another icon has it. */
export type Thing =
  tpl.RewardInfo | tpl.ConsumeInfo | (RewardItem & { readonly quality?: number }) | ItemIconParamsInfo;

/** A new record with options of its own, so that one set of options can serve a whole list. */
export function iconOf(thing: Thing, options: ItemIconOptions = {}): ItemIconParamsInfo {
  if (thing instanceof ItemIconParamsInfo) {
    return new ItemIconParamsInfo(thing.type, thing.itemId, thing.amount, { ...thing.options, ...options });
  }
  if ('itemId' in thing) {
    return new ItemIconParamsInfo(thing.type, thing.itemId, thing.number, { quality: thing.quality, ...options });
  }
  return new ItemIconParamsInfo(thing.type(), thing.id(), thing.num(), { ...options });
}

/** What the picture lies on: the form of a tile follows from its grade, and from whether it holds a face. */
export type Tile = readonly [grade: number, holdsFace: boolean];

export const tileOf = (record: ItemIconParamsInfo): Tile => [
  pictureOf(record) ? getShowQuality(record.localQuality) : 0,
  record.toRole !== null || record.toItem?.type() === EItemType.ROLE_SOUL,
];

/** Fills in what the layers read and the table knows: a camp, or the grid that a bare destiny item stands for. */
export function completeOptions(record: ItemIconParamsInfo): void {
  const item = record.toItem;
  const camp = record.toRole?.camp() ?? (item?.type() === EItemType.PJ_DOG ? item.spiritBody()?.subType() : undefined);
  if (camp !== undefined) {
    record.options ??= {};
    record.options.roleOptions ??= {};
    record.options.roleOptions.camp = camp;
  }
  if (item?.type() === EItemType.DESTINY && lacksGrid(record)) {
    const destinyGridInfo = { id: record.itemId, level: 0, instanceId: 0, roleId: 0, quality: item.quality() };
    record.options ??= {};
    record.options.roleDestinyGridOptions = { destinyGridInfo, showHead: false };
  }
}

/** Whether the options have no destiny grid, or only the preview of another item that they served before. */
function lacksGrid({ options, itemId }: ItemIconParamsInfo): boolean {
  if (!options?.roleDestinyGridOptions) return true;
  const grid = options.roleDestinyGridOptions.destinyGridInfo;
  return grid?.instanceId === 0 && grid.id !== itemId;
}
