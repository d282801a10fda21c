import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

const news = new Map([
  ['head', (): boolean => dal.user.looks.getRedPointIcon()],
  ['headBox', (): boolean => dal.user.looks.getRedPointFrame()],
  ['attr', (): boolean => dal.user.looks.getRedPointAttr()],
]);

/** What the player has gained and not looked at: "playerInfo" for all of it, "playerInfo-headBox" for one kind. */
export class RedPointPlayerInfo extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const [, ...parts] = this.typeStrList;
    const tests = parts.length === 0 ? [...news.values()] : [news.get(parts.join('-'))];
    if (tests.some(isNew => isNew?.())) this.callRedPoint();
  }
}
