import { color } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Button, Column, type Label, prefab, Row, Sprite } from '#engine';
import { CostRow, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { pictureOf } from '../icon/pictureOf';

export const SHORT = 0xe56564;

/** One thing that an action takes, and whether the player has it. A tap on its picture tells where to get more. */
export class ItemCost extends UIBasePanel {
  icon!: Sprite;
  /** The amount that the player has. Where it is hidden, `needLabel` takes the colour instead. */
  ownLabel!: Label;
  needLabel!: Label;
  colorList: readonly [enough: number, short: number] = [color.jadeBright, SHORT];
  private _cost: ItemIconParamsInfo | undefined;

  /** Shows the holding as it is now: call it again after a change. */
  updateView(cost: ItemIconParamsInfo): void {
    this._cost = cost;
    const { ownLabel, needLabel } = this;
    const owned = dal.user.purse.getResourceOrGoodsAmount(cost.type, cost.itemId);
    this.icon.path = pictureOf(cost);
    ownLabel.text = FormatCommonNum(owned);
    needLabel.text = FormatCommonNum(cost.amount);
    (ownLabel.node.active ? ownLabel : needLabel).color = this.colorList[owned >= cost.amount ? 0 : 1];
  }

  /** With `showTips` the player is offered a box that holds what is missing, or told its name. */
  checkCostEnough(showTips = false): boolean {
    return dal.user.purse.checkCostEnough(this._cost ? [this._cost] : [], showTips);
  }

  /** Like `checkCostEnough`, but never offers a box. */
  checkCostEnoughV2(showTips = false): boolean {
    return dal.user.purse.checkCostEnough2(this._cost ? [this._cost] : [], showTips);
  }

  onClick_BtnIcon(): void {
    if (!this._cost) return;
    const { type, itemId } = this._cost;
    dal.goods.showItemSources(new ItemIconParamsInfo(type, itemId, 0, { showName: false, canTouch: false }));
  }
}

/** Owned and needed. */
export const itemCost = prefab(ItemCost, f => (
  <CostRow>
    <Sprite name="BtnIcon" bind={f.icon} add={<Button />} width={44} height={44} />
    <Row>
      <Text name="own" bind={f.ownLabel} bold={true} wrap={false} />
      <Text text="/" tone="white" />
      <Text name="need" bind={f.needLabel} tone="white" wrap={false} />
    </Row>
  </CostRow>
));

/** The same on paper, where amounts are long: what is needed stands below. Only what is lacking is red. */
export const itemCostOnPaper = prefab(
  ItemCost,
  f => (
    <Row gap={8}>
      <Sprite name="BtnIcon" bind={f.icon} add={<Button />} width={48} height={48} />
      <Column align="start">
        <Text name="own" bind={f.ownLabel} bold={true} wrap={false} />
        <Row>
          <Text text="/" size="small" tone="soft" />
          <Text name="need" bind={f.needLabel} size="small" tone="soft" wrap={false} />
        </Row>
      </Column>
    </Row>
  ),
  { colorList: [color.jadeDeep, color.cinnabar] },
);

/** Shows only the needed amount. */
export const itemPrice = prefab(
  ItemCost,
  f => (
    <CostRow>
      <Sprite name="BtnIcon" bind={f.icon} add={<Button />} width={44} height={44} />
      <Text name="own" bind={f.ownLabel} active={false} />
      <Text name="need" bind={f.needLabel} bold={true} wrap={false} />
    </CostRow>
  ),
  { colorList: [color.paper, SHORT] },
);
