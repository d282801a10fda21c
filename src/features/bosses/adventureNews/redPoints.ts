import { dal } from '#core/dal';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "adventureNews"; "reward" leaves the new level out. */
export class RedPointAdventureNews extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const part = this.typeStrList.at(1);
    if (!this.isOpen(EFunctionOpenId.TYPE_127) || (part !== undefined && part !== 'reward')) return;
    const { adventureNews: model } = dal;
    if (model.isHaveDraw() || (part === undefined && model.adventureNewsInfo?.upLv)) this.callRedPoint();
    else if (model.infos.length > 0) this.announceAt('adventureNews', Math.min(...model.infos.map(one => one.endTime)));
  }
}
