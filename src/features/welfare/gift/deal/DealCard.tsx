import { type Material, materials } from '#art/emboss';
import { goldBeams } from '#art/goldBeams';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, type Node, prefab, Sprite } from '#engine';
import { PriceButton } from '#ui/items/gifts';
import { iconOf, pictureOf } from '#ui/items/icon';
import { Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { buyDailyGift, priceOf } from '../../nurturanceGift/daily/buyDailyGift';
import { art, DEAL_CARD } from '../art';

/** The deal of a ladder that is on the table: the first, and the second once that is bought out. */
export class DealCard extends UIBasePanel {
  title!: Label;
  bigIcon!: Sprite;
  dailyAmount!: Label;
  tips!: Label;
  btnPay!: GiftPriceTextComp;
  soldOut!: Node;
  private _deal: tpl.DailyGiftTpl | undefined;

  updateView(kind: number): void {
    const { nurturanceGift, tploader } = dal;
    const ladder = tploader.dailyGiftTpl.getDailyDealList(kind).slice(0, 2);
    const deal = ladder.find(one => !nurturanceGift.isSoldOut(one)) ?? ladder.at(-1);
    this._deal = deal;
    this.node.active = deal !== undefined;
    if (!deal) return;
    const prize = iconOf(deal.reward(0)!);
    this.title.text = Locale(deal.name());
    this.bigIcon.path = pictureOf(prize);
    this.dailyAmount.text = `${prize.name} ×${FormatCommonNum(prize.amount)}`;
    this.showStock(deal);
  }

  onClick_BtnPay(): void {
    if (this._deal) buyDailyGift(this._deal);
  }

  private showStock(deal: tpl.DailyGiftTpl): void {
    const isSoldOut = dal.nurturanceGift.isSoldOut(deal);
    const left = deal.limit() - dal.nurturanceGift.timesBought(deal);
    this.tips.text = isSoldOut ? Locale('daily.deal.soldout') : LocaleFormat('daily.deal.limit', left, deal.limit());
    this.btnPay.updateView(priceOf(deal));
    this.btnPay.node.active = !isSoldOut;
    this.soldOut.active = isSoldOut;
  }
}

const line = { align: 'center', wrap: false, overflow: 'shrink', height: 34 } as const;

export const dealCard = (material: Material) =>
  prefab(DealCard, f => (
    <Sprite picture={art.dealCard(material)} {...DEAL_CARD}>
      <Sprite picture={goldBeams()} width={220} height={220} centerX={0} top={24} />
      <Title
        bind={f.title}
        size="heading"
        tone="light"
        outlineColor={materials[material].deep}
        outlineWidth={3}
        {...line}
        left={44}
        right={44}
        top={20}
      />
      <Sprite bind={f.bigIcon} width={136} height={136} centerX={0} top={66} />
      <Text name="dailyAmount" bind={f.dailyAmount} tone="light" bold={true} {...line} left={14} right={14} top={208} />
      <Column left={0} right={0} top={264} gap={space.small} align="center">
        <Text name="Tips1" bind={f.tips} size="small" tone="soft" />
        <Box height={56}>
          <PriceButton name="BtnPay" bind={f.btnPay} size="small" />
          <Title name="SoldOut" bindNode={f.soldOut} text="#daily.deal.soldout.btn" size="heading" tone="faint" />
        </Box>
      </Column>
    </Sprite>
  ));
