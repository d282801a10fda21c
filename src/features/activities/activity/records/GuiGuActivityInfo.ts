import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { EActivityType } from '#enums';
import { ActChallengeInfo, type GetActDataResp } from '#protocol/activity';
import { PassActivityInfo } from './PassActivityInfo';

const DAY_SECONDS = 86_400;

export class GuiGuActivityInfo extends PassActivityInfo {
  override readonly type = EActivityType.GUI_GU_FREELY;
  /** 0 until the last reward of the day gifts is claimed. */
  superAward = 0;
  readonly activityInfo = { ggzh: { challenge: new ActChallengeInfo() } };

  /** The day of the gifts, from 1: a day that has begun counts, the very first second too. */
  get giftDay(): number {
    const seconds = Math.floor((timestampMs() - this.activityBaseInfo.startTime) / 1000);
    return Math.max(1, Math.ceil(seconds / DAY_SECONDS));
  }

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.superAward = data.superAward;
    this.activityInfo.ggzh.challenge = data.ggzh?.challenge ?? new ActChallengeInfo();
  }

  checkOpenDaily(giftId: number): boolean {
    return dal.tploader.guiGuFreelyGiftTpl.getTpl(giftId).openDay() <= this.giftDay;
  }

  updateSuperAwardInfo(): void {
    this.superAward = 1;
  }
}
