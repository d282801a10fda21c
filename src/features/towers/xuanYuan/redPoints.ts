import { LAST_CHAPTER } from '#config/tables/xuanYuan';
import { dal } from '#core/dal';
import { EFunctionOpenId, TaskEnum } from '#enums';
import type { GetXuanYuanResponse } from '#protocol/xuanYuan';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { BOX_DRAWN } from './rules';

const hasTaskToClaim = (): boolean => dal.mission.getTasksByType(TaskEnum.XUANYUAN).some(task => task.isClaimable);

function chapterWaits({ infos, status, chapter }: GetXuanYuanResponse): boolean {
  const isAtTop = dal.xuanYuan.getCurrentLayer() === infos.length;
  return isAtTop ? status !== BOX_DRAWN : chapter !== LAST_CHAPTER;
}

/** Keys that begin with "xuanyuan"; any one further part asks for the tasks alone. */
export class RedPointXuanYuan extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.XUAN_YUAN)) return;
    const info = dal.xuanYuan.xuanyuanInfo;
    const parts = this.typeStrList.length - 1;
    if (!info) this.askFor('xuanYuanInfo', () => dal.xuanYuan.getXuanYuanRequest());
    else if ((parts === 0 && chapterWaits(info)) || (parts <= 1 && hasTaskToClaim())) this.callRedPoint();
  }
}
