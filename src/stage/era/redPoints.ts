import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "redPointEra". */
export class RedPointEraSpace extends RedPointCompBase {
  /** The adventure that runs is one of this character's, and has boxes left. */
  checkCharacterRedPoint(characterId: number): boolean {
    const { eraStageTpl, eraStageReward } = dal.tploader;
    const { challengeStageId } = dal.era.eracharacterMessage;
    const isOwn = eraStageTpl.getEarCharacterStageList(characterId).some(row => row.stageId() === challengeStageId);
    return isOwn && dal.era.getStageBox(challengeStageId) !== eraStageReward.getStageBoxTotal(challengeStageId).length;
  }

  protected override onInitRedPoint(): void {
    const stages = dal.tploader.eraStageTpl.getAllEraCharacterStageList();
    if (stages.some(row => this.checkCharacterRedPoint(row.characterId()))) this.callRedPoint();
  }
}
