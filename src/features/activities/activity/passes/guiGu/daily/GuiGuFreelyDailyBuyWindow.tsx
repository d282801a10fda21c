import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, prefab, Sprite } from '#engine';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { PriceButton } from '#ui/items/gifts';
import { OFFER_PICTURE } from '#ui/items/lines';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { Inset, outlined, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { RecordWindow } from '../../../frame';
import { buyGift, priceOf } from '../../../lists';
import type { GuiGuActivityInfo } from '../../../records';
import { art } from '../art';
import { captionOf, isFinal, stateOf } from './boxes';

interface DailyBuyData {
  readonly tpl: tpl.GuiGuFreelyGift;
  readonly info: GuiGuActivityInfo;
}

/** What a box of the trail holds, and the way to open it. */
export class GuiGuFreelyDailyBuyWindow extends RecordWindow<GuiGuActivityInfo, DailyBuyData> {
  title!: Label;
  box!: Sprite;
  caption!: Label;
  rewards!: RewardRow;
  costs!: ItemCostList;
  openBtn!: MeskButton;
  price!: GiftPriceTextComp;
  hint!: Label;

  protected get record(): GuiGuActivityInfo {
    return this.initData.info;
  }

  onClick_BtnOpen(): void {
    const { tpl: gift, info } = this.initData;
    if (!this.costs.checkCostEnough(true)) return;
    if (isFinal(gift)) dal.activityGift.onGetGetSuperAwardResp(info.actId, gift.giftId());
    else dal.activityGift.BuyActGift(info.actId, gift.giftId());
    this.leave();
  }

  onClick_BtnBuy(): void {
    buyGift(this.initData.tpl, { onSent: () => this.leave() });
  }

  protected override showRecord(record: GuiGuActivityInfo): void {
    const gift = this.initData.tpl;
    const state = stateOf(record, gift);
    this.title.text = LocaleDesc(gift.name());
    this.caption.text = captionOf(record, gift);
    this.box.picture = state === 'RECEIVED' ? art.openBox() : art.shutBox();
    this.rewards.show(elements(gift, 'giftReward'), { hadDraw: state === 'RECEIVED' }, { showName: true });
    this.hint.node.active = state !== 'OPEN';
    this.hint.text = state === 'RECEIVED' ? Locale('guiGu.opened') : whyShut(gift);
    this.showPrice(gift, state === 'OPEN');
  }

  private showPrice(gift: tpl.GuiGuFreelyGift, isOnSale: boolean): void {
    const price = priceOf(gift);
    const costs = elements(gift, 'rechargeItems');
    this.costs.updateView(costs);
    this.costs.node.active = isOnSale && costs.length > 0;
    this.openBtn.node.active = isOnSale && !price;
    this.price.node.active = isOnSale && price !== undefined;
    if (price) this.price.updateView(price);
  }
}

const whyShut = (gift: tpl.GuiGuFreelyGift): string =>
  isFinal(gift) ? Locale('guiGu.opensLast') : LocaleFormat('guiGu.opensOn', gift.openDay());

export default prefab(GuiGuFreelyDailyBuyWindow, f => (
  <Popup bindTitle={f.title} gap={space.small}>
    <Sprite picture={art.plate()} {...OFFER_PICTURE}>
      <Title bind={f.caption} tone="light" {...outlined} left={32} centerY={0} />
      <Sprite bind={f.box} width={150} height={150} right={40} centerY={0} />
    </Sprite>
    <Inset padding={[16, 12, 44, 12]}>
      <Rewards name="Holds" bind={f.rewards} scale={0.8} gap={2 * space.large} justify="center" />
    </Inset>
    <Column gap={space.tight} align="center" padding={[0, 0, space.small, 0]}>
      <Costs bind={f.costs} look="price" />
      <PrimaryButton name="BtnOpen" bind={f.openBtn} text="#guiGu.open" />
      <PriceButton name="BtnBuy" bind={f.price} />
      <Text name="Hint" bind={f.hint} tone="soft" bold={true} />
    </Column>
  </Popup>
));
