import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { parseRewardItemList } from '#core/text/rewards';
import { type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EGeniusType, ERookiePrizeType } from '#enums';
import type { WeekMonthGiftConfig } from '#protocol/privilege';
import { PriceButton, showPrice } from '#ui/items/gifts/PriceButton';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Tag, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { art, SPECIAL_CARD } from './art';
import { buyStoreGift, priceOf, purchasesLeft } from './gifts';

/** A newcomers' gift of equipment or of a role, on a large card. */
export class ShangHangRookieSpecialItem extends UIBasePanel {
  bg!: Sprite;
  titleSp!: I18nSprite;
  genius!: Node;
  nameText!: Label;
  discountNode!: Node;
  discountText!: Label;
  prizePar!: RewardRow;
  btnBuy!: GiftPriceTextComp;
  finishNode!: Node;
  private _gift!: WeekMonthGiftConfig;

  updateView(gift: WeekMonthGiftConfig, row: tpl.WeekMonthGiftTpl): void {
    const isEquipment = row.sort() === ERookiePrizeType.EQUIP;
    this._gift = gift;
    this.bg.picture = isEquipment ? art.equipmentCard() : art.roleCard();
    this.titleSp.pathKey = `ui/shanghang/${isEquipment ? 'zy_txt_zhuangbei' : 'zy_txt_xianling'}`;
    this.genius.active = !isEquipment;
    this.nameText.text = Locale(gift.name);
    this.discountText.text = LocaleFormat('gift.discount', gift.rate);
    this.prizePar.show(parseRewardItemList(gift.rewards));
    this.btnBuy.node.active = purchasesLeft(gift) > 0;
    this.finishNode.active = !this.btnBuy.node.active;
    showPrice(this.btnBuy, priceOf(gift));
    // In the discount edition the price has a mark of its own.
    this.discountNode.active = gift.rate > 0 && !this.btnBuy.discountView.active;
  }

  onClick_BtnBuy(): void {
    buyStoreGift(this._gift);
  }
}

export const rookieSpecialItem = prefab(ShangHangRookieSpecialItem, f => (
  <Sprite bind={f.bg} {...SPECIAL_CARD}>
    <Row left={24} top={24} gap={space.small}>
      <I18nSprite bind={f.titleSp} />
      <Sprite bindNode={f.genius} path={PathConfig.Img_geniusIcon.setValues(EGeniusType.CHAO_JIA)} />
      <Tag name="Discount" bindNode={f.discountNode} bindText={f.discountText} />
    </Row>
    <Title bind={f.nameText} size="heading" tone="white" left={32} top={82} />
    <Rewards bind={f.prizePar} scale={0.6} left={28} bottom={9} />
    <PriceButton name="BtnBuy" bind={f.btnBuy} size="small" right={22} bottom={24} />
    <Sprite name="SoldOut" bindNode={f.finishNode} path="ui/common/ty_txt_ysq" right={28} bottom={12} />
  </Sprite>
));
