import type { tpl } from '#config/schema';
import type { ItemIconParamsInfo } from '#config/values';
import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { EItemType } from '#enums';
import { GoodsService } from '#protocol/goods';

export interface BagItem {
  readonly itemId: number;
  readonly amount: number;
  readonly tpl: tpl.ItemTpl;
}

export interface UsableEntry {
  readonly id: number;
  readonly num: number;
  /** Once it is set, the item no longer calls for attention. */
  readonly status: boolean;
}

export class Goods extends CompBase {
  /** The ids of the items that were added or changed. */
  readonly evtGoodsIdListUpdate = new Event1<readonly number[]>(this);
  readonly evtGoodsIdListDeleteUpdate = new Event(this);

  goodsService!: GoodsService;

  override onServerConnect(server: Server): void {
    this.goodsService = new GoodsService(server);
  }

  getGoodsAmount(_itemId: number): number {
    return 0;
  }

  getBagItemsByType(_type: EItemType): readonly BagItem[] {
    return [];
  }

  /** Opens the tips with which an item is used, for those who lie below the item views. */
  openItemUseTips(_info: ItemIconParamsInfo): void {}

  /** Everything that can be used, or with `debris` only role souls and pieces of equipment. */
  getBagItemsCanUse(_debris = false): readonly UsableEntry[] {
    return [];
  }
}
