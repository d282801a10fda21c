import { textSize } from '#art/theme';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import type { RewardItem } from '#core/text/rewards';
import { Component, prefab, RichText } from '#engine';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { CostRow } from '#ui/kit/look';

const ENOUGH = '#FAFAFB';
const SHORT = '#e56564';

const dyed = (text: string | number, color: string) => `<color=${color}>${text}</color>`;

const held = ({ type, itemId }: RewardItem) => dal.user.purse.getResourceOrGoodsAmount(type, itemId);
const colorOf = (price: RewardItem) => (dal.user.purse.canPay(price) ? ENOUGH : SHORT);

/** What a draw costs, red where the player is short of it. */
export class DrawCost extends Component {
  icon!: ResourceSmallIcon;
  LabelCost!: RichText;

  /** "12/10". */
  showHeld(price: RewardItem): void {
    this.show(price, dyed(FormatResValue(held(price)), colorOf(price)) + dyed(`/${price.number}`, ENOUGH));
  }

  showPrice(price: RewardItem): void {
    this.show(price, dyed(price.number, colorOf(price)));
  }

  private show({ type, itemId }: RewardItem, text: string): void {
    this.icon.showView(type, itemId);
    this.LabelCost.text = text;
  }
}

export const drawCost = prefab(DrawCost, f => (
  <CostRow>
    <SmallIcon bind={f.icon} size={36} />
    <RichText name="LabelCost" bind={f.LabelCost} fontSize={textSize.body} wrap={false} />
  </CostRow>
));
