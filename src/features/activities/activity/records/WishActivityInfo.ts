import { EActivityType, EActRewardState } from '#enums';
import { ActExclusiveGiftInfo, type GetActDataResp, WishBossInfo } from '#protocol/activity';
import { Base_ActivityInfo } from './Base_ActivityInfo';

export class WishActivityInfo extends Base_ActivityInfo {
  override readonly type = EActivityType.WISH_LIST;
  exGiftInfo = new ActExclusiveGiftInfo();
  wishBoss = new WishBossInfo();

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.exGiftInfo = data.exGiftInfo ?? new ActExclusiveGiftInfo();
    this.wishBoss = data.wishBoss ?? new WishBossInfo();
  }

  /**
   * Whether a day has a red dot or, without a day, the list of all days. Only the dot of a single day also points at a
   * reward of the paid line that is not bought.
   */
  hasSignDot(day?: number): boolean {
    const { CLAIMABLE, CLAIMED } = EActRewardState;
    const { loginDay, status, pass } = this.loginAwardInfo;
    if (day === undefined) {
      return status.some(({ v2, v3 }, index) => (index < loginDay && v2 === CLAIMABLE) || (pass && v3 === CLAIMABLE));
    }
    const state = day <= loginDay ? status[day - 1] : undefined;
    return state !== undefined && (state.v2 === CLAIMABLE || state.v3 !== CLAIMED);
  }
}
