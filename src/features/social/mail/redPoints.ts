import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "mail": one waits to be read, or still holds things. */
export class RedPointMail extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.typeStrList.length === 1 && dal.mail.isHaveReward()) this.callRedPoint();
  }
}
