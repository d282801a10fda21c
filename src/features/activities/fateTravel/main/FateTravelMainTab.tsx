import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, type Label, type Node, prefab, Sprite } from '#engine';
import { ChoiceItem } from '#ui/kit/list';
import { RedDot, Title } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { art, MILESTONE } from '../art';

/** A task group, as a milestone. The list tells it which group is selected. */
export class FateTravelMainTab extends ChoiceItem<number, number> {
  stone!: Sprite;
  label!: Label;
  finishMark!: Node;
  redPoint!: RedPointComponent;

  override OnInitItem(groupIds: readonly number[], selectedId: number): void {
    const { fateTravel, tploader } = dal;
    const groupId = groupIds[this._index];
    const normal = tploader.fateTravelReward.getTaskGroupList(groupId).at(0);
    this.stone.picture = art.milestone(Number(groupId === selectedId));
    this.label.text = LocaleFormat('fate_tab_title_1', groupId);
    this.finishMark.active = fateTravel.isDrawn(normal) && fateTravel.isClaimedOut(groupId);
    this.redPoint.updateTypeList([`fateTravel-${groupId}`]);
  }
}

export const fateTravelMainTab = prefab(FateTravelMainTab, f => (
  <Box {...MILESTONE}>
    <Sprite bind={f.stone} {...MILESTONE} />
    <Title bind={f.label} size="body" wrap={false} y={5} />
    <Sprite name="Finished" bindNode={f.finishMark} picture={art.tick()} left={8} top={2} />
    <RedDot bind={f.redPoint} right={12} top={4} />
  </Box>
));
