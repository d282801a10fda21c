import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { parseRewardItemList, type RewardItem, resource } from '#core/text/rewards';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Label, type Node, prefab, Row, Scroll, type ScrollView, Sprite } from '#engine';
import { EHeadResType, type EWeekMonthGiftType } from '#enums';
import type { WeekMonthGiftConfig } from '#protocol/privilege';
import { PriceButton } from '#ui/items/gifts/PriceButton';
import { Inset, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { RechargeUtil } from '../RechargeUtil';
import { stonesOf } from '../rules/packs';
import { packArt } from './art';
import { buyStoreGift, priceOf, purchasesLeft } from './gifts';
import { isFirstPurchase } from './ShangHangLingYvItem';
import { popupItem, ShangHangPopupItem } from './ShangHangPopupItem';

interface OfGift {
  readonly giftTplInfo: WeekMonthGiftConfig;
  readonly chargeTplInfo: tpl.RechargePriceTpl | null;
  readonly giftType: EWeekMonthGiftType;
}

interface OfPack {
  readonly giftTplInfo: null;
  readonly chargeTplInfo: tpl.RechargeTpl;
}

const LINE_HEIGHT = 76;
const LINES_IN_VIEW = 4;

const priceOfPack = (pack: tpl.RechargeTpl) => dal.tploader.rechargePriceTpl.getTpl(pack.id());

/** Says what a gift or a pack holds, before it is ordered. */
export class ShangHangPopupWindow extends UIBaseWindow<OfGift | OfPack> {
  title!: Label;
  picture!: Sprite;
  scroll!: ScrollView;
  things!: Node;
  note!: Label;
  price!: GiftPriceTextComp;

  protected override initView(): void {
    const data = this.initData;
    if (data.giftTplInfo) this.showGift(data.giftTplInfo);
    else this.showPack(data.chargeTplInfo);
  }

  onClick_BtnBuy(): void {
    const data = this.initData;
    const options = { successCallBack: () => this.leave() };
    if (data.giftTplInfo) buyStoreGift(data.giftTplInfo, options);
    else {
      const pack = data.chargeTplInfo;
      RechargeUtil.instance.sendRechargeBillRequest(priceOfPack(pack), { id: pack.id() }, options);
    }
  }

  private showGift(gift: WeekMonthGiftConfig): void {
    this.title.text = Locale(gift.name);
    this.picture.path = PathConfig.Img_ItemIcon.setValues(gift.icon);
    this.note.text = LocaleFormat('store.popupLeft', purchasesLeft(gift));
    this.price.updateView(priceOf(gift));
    this.showThings(parseRewardItemList(gift.rewards));
  }

  private showPack(pack: tpl.RechargeTpl): void {
    const stones = stonesOf(pack, isFirstPurchase(pack));
    const bonus = stones - pack.sycee();
    this.title.text = Locale(pack.title());
    this.picture.picture = packArt.shop_img_yb(pack.displayId());
    this.note.node.active = bonus > 0;
    this.note.text = LocaleFormat(isFirstPurchase(pack) ? 'store.popupFirstBonus' : 'store.popupBonus', bonus);
    this.price.updateView(priceOfPack(pack));
    this.showThings([resource(EHeadResType.LING_SHI, stones)]);
  }

  private showThings(things: readonly RewardItem[]): void {
    this.scroll.node.height = Math.min(things.length, LINES_IN_VIEW) * LINE_HEIGHT + space.tight;
    UpdateLayoutItemList(this.things, popupItem, things, (node, thing) =>
      node.getComponent(ShangHangPopupItem)!.updateView(thing),
    );
  }
}

export default prefab(ShangHangPopupWindow, f => (
  <Popup bindTitle={f.title} width={520} gap={space.small}>
    <Row justify="center">
      <Sprite bind={f.picture} height={130} />
    </Row>
    <Inset>
      <Scroll bind={f.scroll}>
        <Column bindNode={f.things} gap={8} padding={space.tight} />
      </Scroll>
    </Inset>
    <Text bind={f.note} size="small" tone="soft" align="center" />
    <Row justify="center" padding={[0, 0, space.tight, 0]}>
      <PriceButton name="BtnBuy" bind={f.price} />
    </Row>
  </Popup>
));
