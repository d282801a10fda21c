import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { inMilliseconds } from '#core/time/units';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { coolingLeft } from './rules';

export enum ERedPointPreachAreaType {
  /** The platform can level up. */
  TYPE1 = 1,
  /** A role can be placed. */
  TYPE2 = 2,
  /** A slot can be unlocked. */
  TYPE3 = 3,
}

const tests: ReadonlyMap<ERedPointPreachAreaType, () => boolean> = new Map([
  [ERedPointPreachAreaType.TYPE1, () => dal.preachArea.getPreachAreaCanUpLevel()],
  [ERedPointPreachAreaType.TYPE2, () => dal.preachArea.canAddRole()],
  [ERedPointPreachAreaType.TYPE3, () => dal.preachArea.canUnLock()],
]);

/** "preachArea" asks for anything, "preachArea-2" for one type. */
export class RedPointPreachArea extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.TYPE_130)) return;
    const cooling = dal.preachArea.chuanDaoPingData.posInfo.filter(slot => coolingLeft(slot, timestampMs()) > 0);
    if (cooling.length > 0)
      this.announceAt('preachArea', Math.min(...cooling.map(slot => inMilliseconds(slot.unLockTime))));
    if (this.askedTypes().some(type => tests.get(type)?.())) this.callRedPoint();
  }

  private askedTypes(): ERedPointPreachAreaType[] {
    const further = this.typeStrList.length - 1;
    if (further === 1) return [this.numberAt(1)];
    return further === 2 ? [] : [...tests.keys()];
  }
}
