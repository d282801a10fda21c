import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "answer": red while a questionnaire waits. */
export class RedPointAnswer extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (dal.suvery.getSurveyDatas().length > 0) this.callRedPoint();
  }
}
