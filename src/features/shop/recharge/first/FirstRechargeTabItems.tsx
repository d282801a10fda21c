import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { listedFlag } from '#core/storage/listedFlag';
import { Button, Component, Nested, type Node, prefab, Sprite } from '#engine';
import { Badge, Tag } from '#ui/kit/look';
import { type GiftPriceTextComp, giftPriceText } from '#ui/kit/widgets/GiftPriceTextComp';
import { art, TAB } from './art';
import { priceOfGift } from './offer';

/** The tab of one first gift, named after its price. */
export class FirstRechargeTabItems extends Component {
  bg!: Sprite;
  newFlag!: Node;
  redPoint!: Node;
  giftText!: GiftPriceTextComp;
  /** The gift's id. */
  key = 0;
  private _selectState = false;

  updateView(giftId: number, onSelect: (tab: FirstRechargeTabItems) => void): void {
    this.key = giftId;
    this.node.name = `Gift${giftId}`;
    this.getComponent(Button)!.onClick = () => {
      if (!this._selectState) onSelect(this);
    };
    this.draw();
  }

  updateState(isSelected: boolean): void {
    this._selectState = isSelected;
    if (isSelected) this.wasSeen.set(true);
    this.draw();
  }

  private get wasSeen() {
    return listedFlag(`QM_First_Recharge_${this.key}`);
  }

  private draw(): void {
    this.bg.picture = this._selectState ? art.tabSelected() : art.tab();
    this.giftText.updateView(priceOfGift(this.key), {
      currentTextI18nKey: 'first_recharge_v2',
      showDiscountIcon: false,
      showOriginal: false,
      colorFix: { currentColor: this._selectState ? color.cinnabarDeep : color.goldLight },
    });
    this.newFlag.active = !this.wasSeen.get();
    this.redPoint.active = dal.firstRecharge.hasDayDue(this.key);
  }
}

export const firstRechargeTab = prefab(FirstRechargeTabItems, f => (
  <Sprite bind={f.bg} {...TAB} add={<Button />}>
    <Nested of={giftPriceText} bind={f.giftText} />
    <Tag name="New" bindNode={f.newFlag} text="#firstGift.new" left={-2} top={-space.tight} />
    <Badge name="Dot" bindNode={f.redPoint} />
  </Sprite>
));
