import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EOtherRechargeType, EWindowType } from '#enums';
import { RechargeUtil } from '#features/shop/recharge/RechargeUtil';
import { WindowKit } from '#ui/kit/WindowKit';

/** The task groups whose advanced rewards are bought together, and all their reward rows. */
export interface Stage {
  readonly min: number;
  readonly max: number;
  readonly rewardList: readonly tpl.FateTravelRewardTpl[];
}

export function stageOf(stageId: number): Stage {
  const rewardList = dal.tploader.fateTravelReward.getRewardGroupList(stageId);
  const groupIds = rewardList.map(row => row.taskGroupID());
  return { min: Math.min(...groupIds), max: Math.max(...groupIds), rewardList };
}

/** The rewards that can be drawn now: those that are not drawn yet, up to the first whose tasks are not all claimed. */
export function drawableOf(rows: readonly tpl.FateTravelRewardTpl[]): tpl.FateTravelRewardTpl[] {
  const { fateTravel } = dal;
  const left = rows.filter(row => !fateTravel.isDrawn(row));
  const end = left.findIndex(row => !fateTravel.isClaimedOut(row.taskGroupID()));
  return end < 0 ? left : left.slice(0, end);
}

export function drawRewards(rows: readonly tpl.FateTravelRewardTpl[]): void {
  dal.fateTravel.getFateTravelRewards(rows.map(row => row.id()));
}

export function offerAdvancedLine(stageId: number): void {
  WindowKit.instance.OpenWindow(EWindowType.FATE_TRAVEL_ADVANCE, stageOf(stageId));
}

const advancedLineOf = (stageId: number) => dal.tploader.fateTravel.getRewardGroupList(stageId).at(1);

export const linePriceOf = (stageId: number): tpl.RechargePriceTpl | null =>
  dal.tploader.rechargePriceTpl.getTpl(advancedLineOf(stageId)?.rechageID() ?? 0);

/** `onSent`: the order is on its way; whether it is paid, only the model tells. */
export function buyAdvancedLine(stageId: number, onSent: () => void): void {
  const line = advancedLineOf(stageId);
  if (!line) return;
  const request = { id: line.id(), type: EOtherRechargeType.FATE_TRAVEL };
  RechargeUtil.instance.sendRechargeOtherRequest(linePriceOf(stageId), request, { successCallBack: onSent });
}
