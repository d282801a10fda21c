import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EHeadResType } from '#enums';
import type { SmeltMedalActivityInfo } from '../../records';

/** A row of the shop, and the record that knows how often it was exchanged. */
export interface Ware {
  readonly tplInfo: tpl.ActivityBadgeShopTpl;
  readonly info: SmeltMedalActivityInfo;
}

/** How many exchanges the points and the cap allow. */
export function mostExchanges({ tplInfo, info }: Ware): number {
  const points = dal.user.purse.getResourceOrGoodsAmount(EHeadResType.BADGE_POINTS);
  const affordable = Math.floor(points / tplInfo.lostAward(0)!.num());
  const cap = Number(tplInfo.limit());
  return cap > 0 ? Math.min(affordable, cap - info.timesExchanged(tplInfo.id())) : affordable;
}
