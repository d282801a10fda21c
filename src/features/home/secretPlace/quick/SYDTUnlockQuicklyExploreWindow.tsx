import { dal } from '#core/dal';
import { prefab, Row, Sprite } from '#engine';
import { EOtherRechargeType } from '#enums';
import { RechargeUtil } from '#features/shop/recharge/RechargeUtil';
import { PriceButton, showPrice } from '#ui/items/gifts';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { art } from '../art';

function priceRow() {
  const { rechargePriceTpl, constantTpl } = dal.tploader;
  return rechargePriceTpl.getTpl(constantTpl.getConstantValue('secret.place.one.key.cost'));
}

/** Sells the one-key exploration. Only the server's word closes it. */
export class SYDTUnlockQuicklyExploreWindow extends UIBaseWindow<undefined> {
  consumeNum!: GiftPriceTextComp;

  protected override onLoad(): void {
    super.onLoad();
    showPrice(this.consumeNum, priceRow());
    this.listen(dal.secretPlace.evtAreaUnlcokOneKey, this.onUnlocked);
  }

  onClick_BtnUnlock(): void {
    const row = priceRow();
    if (row)
      RechargeUtil.instance.sendRechargeOtherRequest(row, { id: row.id(), type: EOtherRechargeType.QUICK_EXPLORE });
  }

  private onUnlocked(): void {
    const place = dal.secretPlace;
    if (!place.homeSecretPlaceInfo.oneKeyStatus) return;
    // The request is answered with the same event.
    place.evtAreaUnlcokOneKey.detachForObject(this);
    this.leave();
    place.fetchSecretPlaceOperateOneKeyUnlockRequest();
  }
}

export default prefab(SYDTUnlockQuicklyExploreWindow, f => (
  <Popup title="#secret.quick">
    <Sprite picture={art.crane()} />
    <Text text="#secret.quick.about" tone="soft" align="center" />
    <Row justify="center">
      <PriceButton name="BtnUnlock" bind={f.consumeNum} />
    </Row>
  </Popup>
));
