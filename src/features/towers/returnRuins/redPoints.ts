import { dal } from '#core/dal';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { isPassed } from './rules';

const passedStageIds = (): number[] =>
  dal.tploader.returnRuinsStageTpl
    .getReturnRuinsStageTpl()
    .map(stage => stage.id())
    .filter(id => isPassed(id, dal.returnRuins.position));

/** Keys that begin with "returnRuins"; "draw" and "sweep" ask for these alone. */
export class RedPointReturnRuins extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isOpen(EFunctionOpenId.RETURN_RUINS) && this.isRed()) this.callRedPoint();
  }

  /** The box of a passed stage has not been opened. */
  checkRedPointInReturnsDraw(): boolean {
    const drawn = dal.returnRuins.getDrawDataInfo();
    return passedStageIds().some(id => !drawn.includes(id));
  }

  /** A passed stage can be swept. */
  checkRedPointInReturnsSweep(): boolean {
    return (dal.returnRuins.returnRuinsInfoData?.sweepNum ?? 0) > 0 && passedStageIds().length > 0;
  }

  private isRed(): boolean {
    const part = this.typeStrList.at(1);
    if (part === 'draw') return this.checkRedPointInReturnsDraw();
    if (part === 'sweep') return this.checkRedPointInReturnsSweep();
    const canReset = dal.returnRuins.getSweepTimes() > 0 && dal.returnRuins.position.wave > 1;
    return this.checkRedPointInReturnsDraw() || this.checkRedPointInReturnsSweep() || canReset;
  }
}
