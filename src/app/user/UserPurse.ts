import { ItemIconParamsInfo } from '#config/values';
import { ModelPart } from '#core/CompBase';
import { LocaleFormat } from '#core/text/Locale';
import { type ListedThing, type RewardItem, thingOf } from '#core/text/rewards';
import { EHeadResType, EItemType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { User } from '../User';
import { boxFor } from './boxFor';

/** Whether the player can pay, and what is missing. */
export class UserPurse extends ModelPart<User> {
  /** The owned amount of an item for `GOODS`, else of a resource. */
  getResourceOrGoodsAmount(type: EHeadResType, itemId = 0): number {
    if (type === EHeadResType.GOODS) return this.dal.goods.getFreeAmount(itemId);
    return this.dal.general.getResourceAmountByType(type);
  }

  /** Whether each of these is there in full. */
  canPay(...costs: readonly (RewardItem | ListedThing)[]): boolean {
    return costs.every(cost => {
      const { type, itemId, number } = 'itemId' in cost ? cost : thingOf(cost);
      return this.getResourceOrGoodsAmount(type, itemId) >= number;
    });
  }

  /** With `showTips` the player is offered a box that holds what is missing, or told its name. */
  checkCostEnough(costList: readonly ItemIconParamsInfo[], showTips = false): boolean {
    const lack = this.lackOf(costList);
    if (lack && showTips && !this.checkOpenItemView(lack)) this.tellLack(lack);
    return !lack;
  }

  /** With `showTips` the player is only told what is missing. */
  checkCostEnough2(costList: readonly ItemIconParamsInfo[], showTips = false): boolean {
    const lack = this.lackOf(costList);
    if (lack && showTips) this.tellLack(lack);
    return !lack;
  }

  /** Offers a box from the bag that yields what a cost asks for; answers whether there is one. */
  checkOpenItemView(cost: ItemIconParamsInfo): boolean {
    const { goods } = this.dal;
    const box = boxFor(cost, goods.getBagItemsByType(EItemType.PROP));
    if (!box) return false;
    goods.openItemUseTips(new ItemIconParamsInfo(EHeadResType.GOODS, box.itemId, box.amount, { scale: 0.8 }));
    return true;
  }

  private lackOf(costList: readonly ItemIconParamsInfo[]): ItemIconParamsInfo | undefined {
    return costList.find(({ type, itemId, amount }) => this.getResourceOrGoodsAmount(type, itemId) < amount);
  }

  private tellLack({ name }: ItemIconParamsInfo): void {
    Alert.show(LocaleFormat('common_consume_not_enough', name));
  }
}
