import { space } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Component, Nested, type NodeProps, prefab, type Ref, Row } from '#engine';
import { EHeadResType } from '#enums';
import { iconOf, type Thing } from '../icon';
import { type ItemCost, itemCost, itemCostOnPaper, itemPrice } from './ItemCost';
import { itemCost2, itemCost3 } from './ItemCost2';

type CostLabel = Component & { updateView(cost: ItemIconParamsInfo): void };

/** All that an action takes, side by side. */
export class ItemCostList extends Component {
  private _costs: readonly ItemIconParamsInfo[] = [];
  private readonly _labels: CostLabel[] = [];
  costPre: { make(): CostLabel } = itemCost;

  /** Shows the holdings as they are now: call it again after a change. Things of the type `NONE` are left out. */
  updateView(costs: readonly Thing[]): void {
    this._costs = costs.map(cost => iconOf(cost)).filter(({ type }) => type > EHeadResType.NONE);
    while (this._labels.length < this._costs.length) this.addLabel();
    for (const [index, label] of this._labels.entries()) {
      const cost = this._costs[index];
      label.node.active = cost !== undefined;
      if (cost) label.updateView(cost);
    }
  }

  /** With `showTips` the player is offered a box that holds what is missing, or told its name. */
  checkCostEnough(showTips = false): boolean {
    return dal.user.purse.checkCostEnough(this._costs, showTips);
  }

  /** Like `checkCostEnough`, but never offers a box. */
  checkCostEnoughV2(showTips = false): boolean {
    return dal.user.purse.checkCostEnough2(this._costs, showTips);
  }

  private addLabel(): void {
    const label = this.costPre.make();
    this._labels.push(label);
    this.node.addChild(label.node);
  }
}

export { ItemCostList as ItemCostList2, ItemCostList as ItemCostList3 };

const itemCostList = prefab(ItemCostList, () => <Row gap={space.medium} justify="center" />);

const looks = { owned: itemCost, paper: itemCostOnPaper, price: itemPrice, plain: itemCost2, icons: itemCost3 };

/**
 * What each `look` shows:
 * - "owned": owned and needed amounts, on a strip. "paper": the same on paper, without a strip.
 * - "price": only the needed amounts.
 * - "plain": like "owned", but a tap leads to no gain ways.
 * - "icons": larger, with icons that open their tips.
 */
export const Costs = ({
  look = 'owned',
  ...props
}: NodeProps & { look?: keyof typeof looks; bind?: Ref<ItemCostList> }) => (
  <Nested of={itemCostList} set={{ costPre: looks[look] }} {...props} />
);

export const Cost = ({ look = 'owned', ...props }: NodeProps & { look?: 'owned' | 'price'; bind?: Ref<ItemCost> }) => (
  <Nested of={looks[look]} {...props} />
);
