import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** The key "miniGame" alone: red while the campaign has unlocked a stage that the player has not seen. */
export class RedPointMiniGame extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.typeStrList.length === 1 && dal.miniGame.isRedPointReminder()) this.callRedPoint();
  }
}
