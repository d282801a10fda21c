import { dal } from '#core/dal';
import { EKunLunStageType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { KUN_LUN_FUNCTION } from './rules';

/** Keys that begin with "kunlun". */
export class RedPointKunLun extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { kunLunInfo, triesLeft } = dal.kunLun;
    if (!kunLunInfo || !dal.guild.myGuildInfo || !this.isOpen(KUN_LUN_FUNCTION)) return;
    if (kunLunInfo.stage !== EKunLunStageType.KUNLUN_BOSS_STAGE_CLOSE && triesLeft > 0) this.callRedPoint();
  }
}
