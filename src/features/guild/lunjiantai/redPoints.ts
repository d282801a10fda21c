import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** "lunjiantai" for either prize; a third part, "result" or "progress", names one. */
export class RedPointLunjiantai extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!dal.guild.myGuildInfo) return;
    const { ljtInfo, isResultDue, isProgressDue } = dal.lunjiantai;
    if (!ljtInfo) this.askFor('ljtInfo', () => dal.lunjiantai.GetLjtInfoReq(false));
    const parts = this.typeStrList;
    const isAsked = (prize: string) => parts.length === 1 || (parts.length === 3 && parts[2] === prize);
    const hasScored = (ljtInfo?.ginfo.at(0)?.score ?? 0) > 0;
    if ((isResultDue && hasScored && isAsked('result')) || (isProgressDue && isAsked('progress'))) this.callRedPoint();
  }
}
