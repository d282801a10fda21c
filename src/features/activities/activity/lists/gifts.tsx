import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import type { EGuiGuFreelyGiftType } from '#enums';
import { type GiftOffer, giftCell } from '#ui/items/gifts';
import { ListView } from '#ui/kit/list';
import { listPanel } from '../frame/ListPanel';
import type { Base_ActivityInfo } from '../records';
import { buyGift, priceOf } from './buying';
import { conditionOf } from './condition';

type Gift = tpl.GuiGuFreelyGift;

export interface GiftListLook {
  readonly giftType: EGuiGuFreelyGiftType;
  /** Their ids order them, in place of the table's `sort`. */
  readonly isById?: boolean;
  readonly isHighlightedFirst?: boolean;
  /** Those of equal rank keep the table's order. */
  readonly order?: (a: GiftOffer, b: GiftOffer) => number;
  /** A limit of 0 shows as sold out; otherwise it is no limit. */
  readonly isZeroSoldOut?: boolean;
}

export const soldOutLast = (a: GiftOffer, b: GiftOffer): number => Number(a.isSoldOut) - Number(b.isSoldOut);

/** A gift of any activity, as its row shows it. */
export function giftOffer(
  record: Base_ActivityInfo,
  gift: Gift,
  { isZeroSoldOut = false, isHighlightedFirst }: Pick<GiftListLook, 'isZeroSoldOut' | 'isHighlightedFirst'>,
): GiftOffer {
  const limit = Number(gift.limit());
  const bought = record.timesBought(gift.giftId());
  const hasLimit = limit > 0 || (limit === 0 && isZeroSoldOut);
  const condition = conditionOf(gift);
  const isLocked = condition?.isOpen === false;
  return {
    title: LocaleDesc(gift.name()),
    things: elements(gift, 'giftReward'),
    price: priceOf(gift),
    costs: elements(gift, 'rechargeItems'),
    discount: gift.discount() / 100,
    isSoldOut: hasLimit && bought >= limit,
    limitText: hasLimit ? LocaleFormat('common_shop_buy_times_tips', bought, limit) : '',
    standsOut: isHighlightedFirst ? gift.giftShow() > 0 : gift.giftShow() === 1,
    isLocked,
    requirement: isLocked ? condition.message : undefined,
    onBuy: () => buyGift(gift),
  };
}

export function giftOffers(record: Base_ActivityInfo, look: GiftListLook): GiftOffer[] {
  const gifts = dal.tploader.guiGuFreelyGiftTpl.getTplForTypeActId(record.actId, look.giftType);
  if (look.isById) gifts.sort((a, b) => a.giftId() - b.giftId());
  if (look.isHighlightedFirst) gifts.sort((a, b) => b.giftShow() - a.giftShow());
  const offers = gifts.map(gift => giftOffer(record, gift, look));
  return look.order ? offers.sort(look.order) : offers;
}

export const giftPanel = (look: GiftListLook) =>
  listPanel(
    record => giftOffers(record, look),
    list => <ListView name="Gifts" bind={list} m_CellGameObject={giftCell} m_Spacing={4} grow={1} />,
  );
