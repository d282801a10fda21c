import { reportEvent } from '#app/http/reportEvent';
import { FIRST_RECHARGES } from '#battle/fightTypes/campaignOffers';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import type { Component } from '#engine';
import { EOtherRechargeType, EWindowType, ENoviceStepType as Step } from '#enums';
import { roleOfReward } from '#roles/rules/roleOfReward';
import { completeNoviceGuide } from '#ui/guide/GuideUtils';
import { GuideReport } from '#ui/guide/reports';
import { WindowKit } from '#ui/kit/WindowKit';
import { RechargeUtil } from '../RechargeUtil';

// What the windows of the first gifts have in common.

/** The role who stands for the offer. */
export const HOST = 291;

const SECONDS_UNTIL_REPORTED = 5;

export function markOfferSeen(): void {
  const { fight, session, tploader } = dal;
  for (const [constant, mark] of FIRST_RECHARGES) {
    if (tploader.constantTpl.getConstantValueStr(constant) !== String(fight.stageId)) continue;
    UserDefault.setBooleanForKey(`${mark}${session.playerId}`, true);
  }
}

export function beginOffer(window: Component): void {
  window.after(SECONDS_UNTIL_REPORTED, () => reportEvent('Click_first_charge_5s'));
  markOfferSeen();
}

/** The guide only shows the offer: closing it is enough. */
export function endOffer(isBought: boolean): void {
  if (!isBought) reportEvent('Cancel_first_charge');
  if (dal.guide.isNeedGuide(Step.FIRST_RECHARGE_2) && dal.privilege.limitGifts.hasLimitGift) {
    WindowKit.instance.OpenWindow(EWindowType.LIMIT_GIFT);
  } else {
    completeNoviceGuide(Step.FIRST_RECHARGE_1);
    completeNoviceGuide(Step.FIRST_RECHARGE_2);
  }
  GuideReport.reportStepIdx(Step.FIRST_RECHARGE_1, 0, 'close');
}

export function buyFirstGift(id: number, price: tpl.RechargePriceTpl | null | undefined): void {
  RechargeUtil.instance.sendRechargeOtherRequest(price, { id, type: EOtherRechargeType.FIRST_RECHARGE });
  GuideReport.reportKeyStr('first_recharge');
}

export const daysOf = (giftId: number) => dal.tploader.firstRechargeTpl.getStageList(giftId);

export const priceOfGift = (giftId: number) =>
  dal.tploader.rechargePriceTpl.getTpl(daysOf(giftId).at(0)?.rechargeId() ?? 0);

/** The role whom a gift brings, whole or in pieces. */
export const roleOfGift = (giftId: number): number =>
  daysOf(giftId)
    .flatMap(day => elements(day, 'rewards'))
    .map(reward => roleOfReward(dal.tploader, reward))
    .find(Boolean)
    ?.id() ?? HOST;
