import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, prefab, Row } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Progress, Text } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import type { ShownResult } from '../ShownResult';
import { Patch, ResultPanel } from './ResultPanel';

/** How far the stage lies in its chapter, and what waits at the chapter's end. */
export class BattleResultPvePanel extends ResultPanel {
  titleLabel!: Label;
  progressBar!: ProgressBarComp;
  rewards!: RewardRow;

  updateView({ resultMsg: { id } }: ShownResult): void {
    const { stageDataTpl, stageRewardTpl } = dal.tploader;
    const chapter = stageDataTpl.getStageDataTpl(id)?.mapid();
    if (chapter === undefined) {
      console.warn('找不到stageDataTpl', id);
      return;
    }
    const stageIds = stageDataTpl.getTileMapStageList2(chapter).map(stage => stage.id());
    const lastId = stageIds[stageIds.length - 1];
    const prize = stageRewardTpl.getStageTargetReward(lastId);
    if (prize.id() === 0) console.warn('找不到stageRewardTpl', lastId);
    this.titleLabel.text = LocaleFormat('common_tonguan_map', chapter);
    this.progressBar.labelMax = stageIds.length;
    this.progressBar.showShare(stageIds.indexOf(id) + 1, stageIds.length);
    this.rewards.show(elements(prize, 'reward'));
  }
}

export const pvePanel = prefab(BattleResultPvePanel, f => (
  <Row gap={space.medium} padding={[14, 18, 14, 20]} add={<Patch />}>
    <Column grow={1} gap={space.small} align="start">
      <Text bind={f.titleLabel} tone="light" bold={true} />
      <Progress bind={f.progressBar} color="gold" text="count" width={260} height={26} />
    </Column>
    <Rewards bind={f.rewards} scale={0.65} width={240} justify="end" />
  </Row>
));
