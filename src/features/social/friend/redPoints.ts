import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "friend-getAndGive": points to send or collect. "friend-apply": applications. "friend": either. */
export class RedPointFriend extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const { friend } = dal;
    const hasPoints = friend.checkPraise() || friend.checkGive();
    const hasApplications = friend.applysList.length > 0;
    if (this.typeStrList.length !== 2) return hasPoints || hasApplications;
    return this.typeStrList[1] === 'getAndGive' ? hasPoints : hasApplications;
  }
}
