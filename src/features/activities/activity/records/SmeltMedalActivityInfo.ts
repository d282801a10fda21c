import { EActivityType } from '#enums';
import type { GetActDataResp } from '#protocol/activity';
import type { ValueInfo } from '#protocol/records';
import { Base_ActivityInfo } from './Base_ActivityInfo';

export class SmeltMedalActivityInfo extends Base_ActivityInfo {
  override readonly type = EActivityType.SMELT_MEDAL;
  /** A row of the track in `v1`; `v2` and `v3` are 1 once its base and its high reward are claimed. */
  blAward: ValueInfo[] = [];
  blAwardPass = false;
  /** A row of the shop in `v1`, and how often it was exchanged in `v2`. */
  shopNum: ValueInfo[] = [];

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.blAward = data.blAward;
    this.blAwardPass = data.blAwardPass;
    this.shopNum = data.shopNum;
  }

  getBlAwardInfo(taskId: number): ValueInfo | undefined {
    return this.blAward.find(({ v1 }) => v1 === taskId);
  }

  timesExchanged(rowId: number): number {
    return this.shopNum.find(({ v1 }) => v1 === rowId)?.v2 ?? 0;
  }
}
