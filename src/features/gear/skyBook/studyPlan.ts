import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { goods } from '#core/text/rewards';
import type { GodWareInfo } from '#roles/records';
import { pagesPerSeal, sealId } from '#roles/rules/books';
import type { Thing } from '#ui/items/icon';
import type { QuickUse } from '#ui/items/tips/use/QuickUseTIpsWindow';

/** How the next level of a book is paid: as it stands, with seals for missing pages, or not for want of something. */
export interface StudyPlan {
  readonly withSeals?: QuickUse;
  readonly lacking?: Thing;
}

const missing = (cost: tpl.RewardInfo | undefined): number =>
  cost ? Math.max(0, cost.num() - dal.user.purse.getResourceOrGoodsAmount(cost.type(), cost.id())) : 0;

export function studyPlan({ godSoulTpl: row }: GodWareInfo): StudyPlan {
  const [ink] = elements(row, 'consumeFi');
  const [pages] = elements(row, 'consumeRe');
  const needNum = missing(pages);
  const rate = needNum > 0 ? pagesPerSeal(dal.tploader, pages.id()) : 0;
  if (needNum > 0 && rate === 0) return { lacking: pages };
  if (missing(ink) > 0) return { lacking: ink };
  if (needNum === 0) return {};

  const seals = goods(sealId(dal.tploader), Math.ceil(needNum / rate));
  if (!dal.user.purse.canPay(seals)) return { lacking: seals };
  return { withSeals: { needItemId: pages.id(), needNum, useItemId: seals.itemId, exchangeNum: seals.number } };
}
