import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "gmVip": red until the player holds a tier. */
export class RedPointGmVip extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!dal.privilege.gmVip.gmVipInfo?.level) this.callRedPoint();
  }
}
