import { getCommonQualityColor } from '#art/roleColors';
import { css } from '#art/svg';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { marked } from '#core/text/richText';
import { getRoleQualityName } from '#core/text/roleNames';
import type { EQualityType } from '#enums';
import type { GiftOffer } from '#ui/items/gifts';
import { Alert } from '#ui/kit/alert';
import { giftOffer, soldOutLast } from '../../lists';
import type { WishActivityInfo } from '../../records';

/** Nothing for a role that the player does not own. */
export function bestQualityOf(roleId: number): EQualityType | undefined {
  const qualities = dal.role.getRoleListForId(roleId).map(role => role.quality);
  return qualities.length > 0 ? Math.max(...qualities) : undefined;
}

function requirementOf(quality: EQualityType): string {
  const color = css(getCommonQualityColor(quality, { isDarkColor: true }));
  const name = marked(`<color=${color}>${getRoleQualityName(quality)}</color>`);
  return LocaleFormat('wish.role.gift.text.1', name);
}

const askToConfirm = () => Alert.show(Locale('wish.list.hero.no.change'));

/** The packs of a role, the sold ones last. */
export function roleOffers(record: WishActivityInfo, roleId: number): GiftOffer[] {
  const { actExclusiveGiftTpl, guiGuFreelyGiftTpl } = dal.tploader;
  const packs = actExclusiveGiftTpl.getActGiftList(record.actId, roleId);
  const giftIds = packs ? elements(packs, 'giftIds').toSorted((a, b) => a - b) : [];
  const best = bestQualityOf(roleId);
  const offers = giftIds.map((id): GiftOffer => {
    const gift = guiGuFreelyGiftTpl.getTpl(id);
    const offer = giftOffer(record, gift, { isZeroSoldOut: true });
    return {
      ...offer,
      discount: 0,
      requirement: requirementOf(gift.roleQuality()),
      isLocked: best === undefined || best < gift.roleQuality(),
      onBuy: record.exGiftInfo.heroId === 0 ? askToConfirm : offer.onBuy,
    };
  });
  return offers.sort(soldOutLast);
}
