import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ChoiceItem } from '#ui/kit/list';
import { ListRow, Tag, Text, Title } from '#ui/kit/look';
import { MILESTONE } from '../art';
import { type Milestone, milestone } from '../Milestone';
import { showGroupRewards } from './showGroupRewards';

const PADDING = [0, 18, 4, 18] as const;

/** A task group with its two rewards. The last one of a stage stands out. */
export class FateTravelPrizeItem extends ChoiceItem<number> {
  ground!: Sprite;
  milestone!: Milestone;
  currentMark!: Node;
  finalTitle!: Node;
  normal!: RewardRow;
  advanced!: RewardRow;
  emptyMark!: Node;

  override OnInitItem(groupIds: readonly number[]): void {
    const { fateTravelReward } = dal.tploader;
    const groupId = groupIds[this._index];
    const currentId = dal.fateTravel.getCurrentTaskGroupID();
    const isFinal = fateTravelReward.getFinalTaskGroupForTaskGroupID(groupId) === groupId;
    this.ground.path = isFinal ? piece.row.first : piece.row.plain;
    this.milestone.show(groupId, { isLit: isFinal, isFinished: groupId < currentId });
    this.currentMark.active = groupId === currentId;
    this.finalTitle.active = isFinal && groupId !== currentId;
    this.emptyMark.active = !fateTravelReward.getTaskGroupList(groupId).at(1)?.rewardLength();
    showGroupRewards(groupId, this.normal, this.advanced);
  }
}

export const prizeItemOfWidth = (width: number) =>
  prefab(FateTravelPrizeItem, f => (
    <ListRow bindGround={f.ground} width={width} gap={space.tight} padding={PADDING}>
      <Box {...MILESTONE}>
        <Nested of={milestone} bind={f.milestone} />
        <Tag name="Current" bindNode={f.currentMark} text="#fateTravel.current" centerX={0} bottom={0} />
        <Tag name="Final" bindNode={f.finalTitle} text="#fateTravel.end" centerX={0} bottom={0} />
      </Box>
      <Box grow={1} height={MILESTONE.height}>
        <Rewards name="Free" bind={f.normal} scale={0.64} width={158} justify="center" />
      </Box>
      <Box grow={1} height={MILESTONE.height}>
        <Rewards name="Paid" bind={f.advanced} scale={0.64} width={158} justify="center" />
        <Text name="Empty" bindNode={f.emptyMark} text="#fateTravel.none" tone="faint" />
      </Box>
    </ListRow>
  ));

/** Names the columns, above a list of such rows. */
export const PrizeHead = () => (
  <Row add={<Sprite path={piece.row.dark} />} height={48} gap={space.tight} padding={PADDING}>
    <Title text="#fateTravel.milestone" size="small" tone="white" align="center" width={MILESTONE.width} />
    <Title text="#lines.free" size="small" tone="white" align="center" grow={1} />
    <Title text="#lines.paid" size="small" tone="light" align="center" grow={1} />
  </Row>
);
