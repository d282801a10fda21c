import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "normalSign": red while the player can sign in. */
export class RedPointNormalSign extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (dal.normalSign.sign) this.callRedPoint();
  }
}
