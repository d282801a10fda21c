import { dal } from '#core/dal';
import { Box, Nested, prefab } from '#engine';
import { ChoiceItem } from '#ui/kit/list';
import { RedDot } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { MILESTONE } from '../art';
import { type Milestone, milestone } from '../Milestone';

/** A task group, as a milestone. The list tells it which group is selected. */
export class FateTravelMainTab extends ChoiceItem<number, number> {
  milestone!: Milestone;
  redPoint!: RedPointComponent;

  override OnInitItem(groupIds: readonly number[], selectedId: number): void {
    const { fateTravel, tploader } = dal;
    const groupId = groupIds[this._index];
    const normal = tploader.fateTravelReward.getTaskGroupList(groupId).at(0);
    const isFinished = fateTravel.isDrawn(normal) && fateTravel.isClaimedOut(groupId);
    this.milestone.show(groupId, { isLit: groupId === selectedId, isFinished });
    this.redPoint.updateTypeList([`fateTravel-${groupId}`]);
  }
}

export const fateTravelMainTab = prefab(FateTravelMainTab, f => (
  <Box {...MILESTONE}>
    <Nested of={milestone} bind={f.milestone} />
    <RedDot bind={f.redPoint} right={12} top={4} />
  </Box>
));
