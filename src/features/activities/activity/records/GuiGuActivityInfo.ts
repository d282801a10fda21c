import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { DAY, inMilliseconds, inSeconds } from '#core/time/units';
import { EActivityType, EGuiGuFreelyGiftType } from '#enums';
import { ActChallengeInfo, type GetActDataResp } from '#protocol/activity';
import { PassActivityInfo } from './PassActivityInfo';
import { nextTrial } from './trials';

/** The row for drawing this number of cards at once from an activity's pool. */
export function drawOf(actId: number, cards: number): tpl.RecruitTpl | undefined {
  const pool = dal.tploader.activityRecruitPoolTpl.getPoolTplForAct(actId, cards);
  return pool ? dal.tploader.recruitTpl.getRecruitTpl(pool.recruitId()) : undefined;
}

export class GuiGuActivityInfo extends PassActivityInfo {
  override readonly type = EActivityType.GUI_GU_FREELY;
  /** 0 until the last reward of the day gifts is claimed. */
  superAward = 0;
  readonly activityInfo = { ggzh: { challenge: new ActChallengeInfo() } };

  /** The day of the gifts, from 1. As on the server, the next one begins with the first second after midnight. */
  get giftDay(): number {
    return Math.floor(this.daysPassed) + 1;
  }

  /** By their days. */
  get dayGifts(): tpl.GuiGuFreelyGift[] {
    const gifts = dal.tploader.guiGuFreelyGiftTpl.getTplForTypeActId(this.actId, EGuiGuFreelyGiftType.DAILY_GIFT);
    return gifts.sort((a, b) => a.openDay() - b.openDay());
  }

  /** Whether the last reward of the day gifts can be claimed. */
  get hasSuperAward(): boolean {
    return this.superAward === 0 && this.dayGifts.every(gift => this.timesBought(gift.giftId()) > 0);
  }

  get trials(): tpl.GuiGuFreelyFightTpl[] {
    return dal.tploader.guiGuFreelyFightTpl.getListForActivityId(this.actId);
  }

  /** The last trial passed; 0 for none. */
  get currId(): number {
    return this.activityInfo.ggzh.challenge.currId;
  }

  get nextTrial(): tpl.GuiGuFreelyFightTpl | undefined {
    return nextTrial(this.trials, this.currId);
  }

  private get daysPassed(): number {
    return inMilliseconds(inSeconds(timestampMs() - this.activityBaseInfo.startTime)) / DAY;
  }

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.superAward = data.superAward;
    this.activityInfo.ggzh.challenge = data.ggzh?.challenge ?? new ActChallengeInfo();
  }

  /** 0 once the trial is open. Trials count whole days, from 0. */
  daysUntil(trial: tpl.GuiGuFreelyFightTpl): number {
    return Math.max(trial.openDay() - Math.floor(this.daysPassed), 0);
  }

  checkOpenDaily(giftId: number): boolean {
    return dal.tploader.guiGuFreelyGiftTpl.getTpl(giftId).openDay() <= this.giftDay;
  }

  updateSuperAwardInfo(): void {
    this.superAward = 1;
  }
}
