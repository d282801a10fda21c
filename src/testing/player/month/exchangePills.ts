import { EShopType } from '#enums';
import { search, text } from '../../hands';
import type { Sitting } from '../Sitting';
import { bringIntoSight } from './lures';

const SPIRIT_BODY = /无名灵/;

/** Has pills that no level needs changed for spirit bodies, which rises lack. */
export async function exchangePills(player: Sitting): Promise<void> {
  const door = (await player.press('Tab_DONG_TIAN')) && search('Unit_WANG_BAO_GE');
  if (!door || !bringIntoSight(door)) return;
  await player.tap(door, door.name);
  if (!(await player.press('ShopWindow TabItem2', `ShopWindow Pill${EShopType.XUAN_YUAN}`))) return;
  for (let index = 0; ; index++) {
    const goods = `ShopWindow Goods ${index}`;
    const cell = search(goods);
    if (!cell) return;
    bringIntoSight(cell);
    // The next cells are made once there is room for them.
    if (!search(`ShopWindow Goods ${index + 1}`)) await player.wait();
    if (!SPIRIT_BODY.test(text(cell)) || search(`${goods} SoldOut`)) continue;
    await player.press(goods, 'ShopBuyWindow AddMax', 'ShopBuyWindow BtnBuy');
    await player.see('ShopWindow');
  }
}
