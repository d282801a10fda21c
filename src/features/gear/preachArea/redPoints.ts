import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { inMilliseconds } from '#core/time/units';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { coolingLeft } from './rules';

// biome-ignore format: a second name stands beside its number
export enum ERedPointPreachAreaType {
  TYPE1 = 1, LEVEL_UP = TYPE1,
  TYPE2 = 2, ADD_ROLE = TYPE2,
  TYPE3 = 3, UNLOCK = TYPE3,
}

const tests: ReadonlyMap<ERedPointPreachAreaType, () => boolean> = new Map([
  [ERedPointPreachAreaType.LEVEL_UP, () => dal.preachArea.getPreachAreaCanUpLevel()],
  [ERedPointPreachAreaType.ADD_ROLE, () => dal.preachArea.canAddRole()],
  [ERedPointPreachAreaType.UNLOCK, () => dal.preachArea.canUnLock()],
]);

/** "preachArea" asks for anything, "preachArea-2" for one type. */
export class RedPointPreachArea extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.PREACH_AREA)) return;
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
