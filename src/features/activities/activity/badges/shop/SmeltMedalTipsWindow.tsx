import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { resource } from '#core/text/rewards';
import { Column, Nested, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Inset, Popup, PrimaryButton } from '#ui/kit/look';
import { type AmountTool, amountTool } from '#ui/kit/widgets';
import { ActivityPopup } from '../../frame';
import { mostExchanges, type Ware } from './wares';

/** Asks how many times to exchange. */
export class SmeltMedalTipsWindow extends ActivityPopup<Ware> {
  reward!: RewardRow;
  amountTool!: AmountTool;
  costs!: ItemCostList;

  protected get runId(): number {
    return this.initData.info.actId;
  }

  protected override start(): void {
    const onClick = (amount: number) => this.showCost(amount);
    this.reward.show(elements(this.initData.tplInfo, 'getAward'));
    this.amountTool.setData({ currentAmount: 1, max: mostExchanges(this.initData), onClick });
    this.showCost(1);
  }

  onClick_BtnConfirm(): void {
    const { tplInfo } = this.initData;
    const amount = this.amountTool.currentAmount;
    if (amount <= 0) return;
    dal.activity.BadgeShopExchangeReq(tplInfo.activityId(), tplInfo.id(), amount);
    this.leave();
  }

  private showCost(amount: number): void {
    this.costs.updateView([resource(EHeadResType.BADGE_POINTS, amount * this.initData.tplInfo.lostAward(0)!.num())]);
  }
}

export default prefab(SmeltMedalTipsWindow, f => (
  <Popup title="#smeltMedal.shopTitle">
    <Inset>
      <Rewards bind={f.reward} scale={0.75} justify="center" />
    </Inset>
    <Column gap={space.medium} align="center">
      <Nested of={amountTool} bind={f.amountTool} />
      <Costs bind={f.costs} look="price" />
      <PrimaryButton name="BtnConfirm" text="#gift.exchange" />
    </Column>
  </Popup>
));
