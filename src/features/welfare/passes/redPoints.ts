import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { canClaim } from './levels';
import { PASSES, passTerms } from './rules';

/** "welfareGatePass" and "welfareGatePass-TYPE": a level can be claimed. */
export class RedPointWelfareGatePass extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const asked = PASSES.filter(type => this.typeStrList.length === 1 || this.numberAt(1) === type);
    if (asked.some(type => this.isOpen(passTerms[type].functionId) && canClaim(type))) this.callRedPoint();
  }
}
