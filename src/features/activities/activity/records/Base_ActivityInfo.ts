import { dal } from '#core/dal';
import { EActivityType, EActRewardState } from '#enums';
import type { ActGiftInfo } from '#protocol/actGift';
import { ActInfo } from '#protocol/actInfoV2';
import { ActWeekCardInfo, type GetActDataResp, LoginAwardInfo } from '#protocol/activity';
import type { ActTaskInfo } from '#protocol/actTask';

/** Puts each update in the place of the entry with its id, or at the end. */
export function mergeById<Entry extends { id: number }>(list: Entry[], updates: readonly Entry[]): void {
  for (const update of updates) {
    const place = list.findIndex(({ id }) => id === update.id);
    list[place < 0 ? list.length : place] = update;
  }
}

/** What the player has in an activity. It is changed in place, so a window may hold on to it. */
export class Base_ActivityInfo {
  readonly type: EActivityType = EActivityType.NONE;
  activityBaseInfo = new ActInfo();
  gift: ActGiftInfo[] = [];
  taskList: ActTaskInfo[] = [];
  /** Empty where the activity has no login days, like the week card below. */
  loginAwardInfo = new LoginAwardInfo();
  wkcardInfo = new ActWeekCardInfo();

  constructor(readonly actId: number) {}

  get loginDay(): number {
    return this.loginAwardInfo.loginDay;
  }

  get loginAward(): LoginAwardInfo['status'] {
    return this.loginAwardInfo.status;
  }

  get loginAwardPass(): boolean {
    return this.loginAwardInfo.pass;
  }

  /** A type with more to keep takes that, too. */
  fill(data: GetActDataResp): void {
    const { loginDay, loginAward, loginAwardPass } = data;
    this.activityBaseInfo = data.activityBaseInfo ?? this.activityBaseInfo;
    this.gift = data.gift;
    this.taskList = data.taskList;
    // Login days come as a record or as loose fields.
    this.loginAwardInfo = data.loginAwardInfo ?? { loginDay, status: loginAward, pass: loginAwardPass };
    this.wkcardInfo = data.wkcardInfo ?? new ActWeekCardInfo();
  }

  updateLoginAward(info: LoginAwardInfo | null): void {
    if (info) this.loginAwardInfo = info;
  }

  getGiftInfoById(giftId: number): ActGiftInfo | undefined {
    return this.gift.find(({ id }) => id === giftId);
  }

  timesBought(giftId: number): number {
    return this.getGiftInfoById(giftId)?.buy ?? 0;
  }

  getTaskInfoById(taskId: number): ActTaskInfo | undefined {
    return this.taskList.find(({ id }) => id === taskId);
  }

  /** Those of one list of the activity. */
  tasksOf(module: number): ActTaskInfo[] {
    return this.taskList.filter(({ id }) => {
      const row = dal.tploader.guiGuFreelyTaskTpl.getTpl(id);
      return row.module() === module && row.activityId() === this.actId;
    });
  }

  /** Whether a login day, or any, has something to claim. */
  hasLoginAward(day?: number): boolean {
    const { CLAIMABLE } = EActRewardState;
    return this.loginAward
      .slice(0, this.loginDay)
      .some(({ v2, v3 }, index) => (day === undefined || day === index + 1) && (v2 === CLAIMABLE || v3 === CLAIMABLE));
  }
}
