import { dal } from '#core/dal';
import { EMonthFundType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { GROW_FUNDS, type GrowFund, isReached, openStateOf, stepsOf } from '../growFunds/steps';

const MONTH_FUNDS = [EMonthFundType.LUXURY, EMonthFundType.WORTH];

/** "welfareFund", narrowed by "-month" or "-grow" and by "-TYPE": a bought fund has something to pay. */
export class RedPointFund extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const isRed =
      MONTH_FUNDS.some(type => this.asksFor('month', type) && hasDayWaiting(type)) ||
      GROW_FUNDS.some(type => this.asksFor('grow', type) && hasStepWaiting(type));
    if (isRed) this.callRedPoint();
  }

  private asksFor(kind: string, type: number): boolean {
    const [, askedKind = kind, askedType] = this.typeStrList;
    return askedKind === kind && (askedType === undefined || this.numberAt(2) === type);
  }
}

function hasDayWaiting(type: EMonthFundType): boolean {
  const fund = dal.monthFund.getMonthFundInfoForType(type);
  if (!fund?.isActive) return false;
  return fund.receiveDays.length < Math.min(fund.day, dal.tploader.monthFunRewardsTpl.getTpl(type).length);
}

function hasStepWaiting(type: GrowFund): boolean {
  const state = openStateOf(type);
  return state.info?.active === true && stepsOf(state).some(step => isReached(step) && !step.drawState);
}
