import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Button, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EHeadResType, EWindowType } from '#enums';
import { PriceButton } from '#ui/items/gifts/PriceButton';
import { ListViewItem } from '#ui/kit/list';
import { Card, Tag, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { stonesOf } from '../rules/packs';
import { packArt } from './art';

export const isFirstPurchase = (pack: tpl.RechargeTpl): boolean => !dal.recharge.getRechargeIds().includes(pack.id());

/** A pack of spirit stones. */
export class ShangHangLingYvItem extends ListViewItem<tpl.RechargeTpl> {
  nameText!: Label;
  picture!: Sprite;
  stonesLine!: Node;
  stonesText!: Label;
  price!: GiftPriceTextComp;
  firstBuyNode!: Node;
  firstBuyText!: Label;
  private _pack!: tpl.RechargeTpl;

  override OnInitItem(packs: readonly tpl.RechargeTpl[]): void {
    const pack = packs[this._index];
    const isFirst = isFirstPurchase(pack);
    const stones = stonesOf(pack, isFirst);
    this._pack = pack;
    this.nameText.text = Locale(pack.title());
    this.picture.picture = packArt.shop_img_yb(pack.displayId());
    this.stonesLine.active = stones > 0;
    this.stonesText.text = Locale('all.can.get') + stones;
    this.firstBuyNode.active = isFirst && pack.multiple() > 0;
    this.firstBuyText.text = LocaleFormat('store.firstBonus', 1 + pack.multiple());
    this.price.updateView(dal.tploader.rechargePriceTpl.getTpl(pack.id()));
    // The full price hangs below the button, and takes its room from the picture.
    if (this.price.originalPriceView.active) this.picture.node.setSize(114, 93);
    this.price.getComponent(Button)!.onClick = () => this.handleTouchEnd();
  }

  override handleTouchEnd(): void {
    WindowKit.instance.OpenWindow(EWindowType.SHANGHANG_POPUP, { giftTplInfo: null, chargeTplInfo: this._pack });
  }
}

export const packItem = prefab(ShangHangLingYvItem, f => (
  <Card width={190} height={250} gap={2} padding={[12, 8, 8, 8]} align="center">
    <Title bind={f.nameText} size="body" />
    <Sprite bind={f.picture} width={134} height={109} />
    <Row bindNode={f.stonesLine} gap={space.tight / 2}>
      <Text bind={f.stonesText} size="small" tone="jade" bold={true} />
      <Sprite path={PathConfig.Img_ResIcon.setValues(EHeadResType.LING_SHI)} width={28} height={28} />
    </Row>
    <PriceButton name="BtnBuy" bind={f.price} size="small" />
    <Tag name="FirstBuy" bindNode={f.firstBuyNode} bindText={f.firstBuyText} left={4} top={46} />
  </Card>
));
