import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { CompBase } from '#core/CompBase';
import { Locale, LocaleFormat } from '#core/text/Locale';
import type { EraStageMsgV2 } from '#protocol/eraV2';
import { type EraBoxType, isExplored, readOpenNeed } from './rules';

/** The lower layer of the era's model: which stages are open, and which of their boxes are drawn. */
export abstract class EraBoxes extends CompBase {
  eracharacterMessage: EraStageMsgV2 = { challengeStageId: 0, stageId: 0, infos: [] };

  checkCharacterIsOpen(characterId: number): boolean {
    const { eraCharacterTpl, eraStageReward } = this.dal.tploader;
    const need = eraCharacterTpl.getEraCharacterTpl(characterId).characterOpenNeed() ?? '';
    const boxesNeeded = need.includes('&') ? eraStageReward.getCharacterBoxTotal(characterId).length : 0;
    return (
      readOpenNeed(need).campaignStage <= this.dal.fight.stageId && this.getCharacterBox(characterId) >= boxesNeeded
    );
  }

  /** The conditions that open a stage, as one or two lines of text. */
  checkStageIsOpen(stageId: number): string[] {
    const { eraStageTpl, stageDataTpl } = this.dal.tploader;
    const { campaignStage, explored } = readOpenNeed(eraStageTpl.getEarStageTplByStageId(stageId).openStageNeed());
    const stageName = stageDataTpl.getStageDataTpl(campaignStage)?.stagename() ?? '';
    if (!explored) return [stageName];
    const before = Locale(eraStageTpl.getEarStageTplByStageId(explored.stageId).stageName() ?? '');
    return [LocaleFormat('era.need.stage', stageName), LocaleFormat('era.need.explored', before, explored.share / 100)];
  }

  /** Whether each of the conditions in `checkStageIsOpen` is met. */
  metNeeds(stageId: number): boolean[] {
    const { eraStageTpl, eraStageReward } = this.dal.tploader;
    const { campaignStage, explored } = readOpenNeed(eraStageTpl.getEarStageTplByStageId(stageId).openStageNeed());
    const hasCleared = campaignStage <= this.dal.fight.stageId;
    if (!explored) return [hasCleared];
    const boxes = eraStageReward.getStageBoxTotal(explored.stageId).length;
    return [hasCleared, isExplored(this.getStageBox(explored.stageId), boxes, explored.share)];
  }

  /** The ids of the boxes drawn in a stage. */
  gethadDraw(stageId: number): readonly number[] {
    return this.eracharacterMessage.infos.findLast(info => info.stageId === stageId)?.rewardIds ?? [];
  }

  /** The rows of those boxes. */
  getCurrentStageBox(stageId: number): tpl.EraStageRewardTpl[] {
    const { eraStageReward } = this.dal.tploader;
    return this.gethadDraw(stageId).flatMap(boxId => eraStageReward.getBoxStatus(boxId, stageId) ?? []);
  }

  getStageBox(stageId: number): number {
    return this.gethadDraw(stageId).length;
  }

  getCharacterBox(characterId: number): number {
    const stages = this.dal.tploader.eraStageTpl.getEarCharacterStageList(characterId);
    return stages.reduce((sum, stage) => sum + this.getStageBox(stage.stageId()), 0);
  }

  getHaveGainRewardBoxByType(boxType: EraBoxType, stageId: number): number {
    return this.getCurrentStageBox(stageId).filter(box => box.boxType() === boxType).length;
  }

  /** All that the drawn boxes of a stage have held. */
  getHaveGainRewardBox(stageId: number): tpl.RewardInfo[] {
    return this.getCurrentStageBox(stageId).flatMap(box => elements(box, 'rewards'));
  }
}
