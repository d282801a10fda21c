import { dal } from '#core/dal';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "adventureNews"; "reward" and "upgrade" ask for the errands or the new level alone. */
export class RedPointAdventureNews extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.ADVENTURE_NEWS)) return;
    const { adventureNews: model } = dal;
    const part = this.typeStrList.at(1);
    const asksFor = (one: string) => part === undefined || part === one;
    if ((asksFor('reward') && model.isHaveDraw()) || (asksFor('upgrade') && model.adventureNewsInfo?.upLv))
      this.callRedPoint();
    else if (asksFor('reward') && model.infos.length > 0)
      this.announceAt('adventureNews', Math.min(...model.infos.map(one => one.endTime)));
  }
}
