import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('shop', {
  [EWindowType.SHOP]: fullWindow(() => import('./window/ShopWindow')),
  [EWindowType.SHOP_BUY]: popup(() => import('./buy/ShopBuyWindow')),
});
