/*
 * Finds shops by id and their goods by filtering the goods table on `shopId`, so each goods row
 * names its shop and a shop row isn't needed to list them.
 */
import type { EShopType } from '#enums';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class ShopGoodsTpl extends KeyedTable(tpl.ShopGoodsDict, 'shopGoods') {
  getShopGoodsTpl(id: number) {
    return this.plain(id);
  }

  getGoodsList(shopId: EShopType) {
    return this.all(row => row.shopId() === shopId);
  }

  getShopGoodsDataSize() {
    return this.length;
  }
}

export class ShopTpl extends KeyedTable(tpl.ShopDict, 'shop') {
  getShopTpl(id: EShopType) {
    return this.plain(id);
  }

  getAllShopConfigs() {
    return this.all();
  }
}
