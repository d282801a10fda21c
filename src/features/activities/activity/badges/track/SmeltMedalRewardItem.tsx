import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Progress, RedDot, SmallPrimaryButton, Text } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { openClaimWindow, openPassWindow } from '../../line';
import { art } from '../art';
import { trackPass } from '../passes';
import type { TrackRow } from './rows';

/** A row never claims by itself: its button opens the window that does, or the one that sells the pass. */
export class SmeltMedalRewardItem extends ListViewItem<TrackRow> {
  ground!: Sprite;
  medal!: Sprite;
  nameLabel!: Label;
  totalProgressLabel!: Label;
  bar!: ProgressBarComp;
  free!: RewardRow;
  paid!: RewardRow;
  claimBtn!: MeskButton;
  finishNode!: Node;
  redPoint!: RedPointComponent;

  override OnInitItem(rows: readonly TrackRow[]): void {
    const row = rows[this._index];
    const { task, free, paid, isBought, canClaim, isDone } = row;
    const isComplete = task.amount >= task.target;
    this.ground.path = canClaim ? piece.row.selected : isDone ? piece.row.shade : piece.row.plain;
    this.medal.grayscale = !isComplete;
    this.nameLabel.text = row.title;
    this.totalProgressLabel.text = row.groupProgress;
    this.bar.showCount(task.amount, task.target);
    this.free.show(free.things, { hadDraw: free.isClaimed });
    this.paid.show(paid.things, { hadDraw: paid.isClaimed, locked: !isBought });
    this.finishNode.active = isDone;
    this.claimBtn.node.active = !isDone;
    this.claimBtn.grayscale = !isComplete;
    this.claimBtn.buttonText!.text = Locale(free.isClaimed ? 'reward.base.gotodraw' : 'activity_game_230');
    this.claimBtn.button.onClick = () => (canClaim ? openClaimWindow(row.actId, trackPass, row) : offerPass(row.actId));
    this.redPoint.updateTypeList([`smeltMedal-reward-${task.id}`]);
  }
}

function offerPass(actId: number): void {
  const rows = dal.tploader.guiGuFreelyTaskTpl;
  const sums = { all: rows.getAllNormalReward(actId), earned: rows.getAllPayReward(actId) };
  openPassWindow(actId, trackPass, { ...sums, isAllFree: true, earnedHeading: 'lines.paid' });
}

export const trackItem = prefab(SmeltMedalRewardItem, f => (
  <ListRow bindGround={f.ground} height={132} gap={space.small} padding={[0, 20, 4, 16]}>
    <Sprite bind={f.medal} picture={art.medal()} width={64} height={88} />
    <Column grow={1} gap={space.tight}>
      <Row gap={space.small}>
        <Text name="Title" bind={f.nameLabel} size="small" bold={true} wrap={false} grow={1} />
        <Text bind={f.totalProgressLabel} size="tiny" tone="soft" wrap={false} />
      </Row>
      <Row gap={space.small}>
        <Rewards name="Free" bind={f.free} scale={0.6} />
        <Text text="+" size="heading" tone="gold" bold={true} />
        <Rewards name="Paid" bind={f.paid} scale={0.6} />
      </Row>
    </Column>
    <Column width={132} gap={space.tight} align="center">
      <Progress name="Count" bind={f.bar} width={132} color="gold" text="own" />
      <Box width={128} height={56}>
        <SmallPrimaryButton name="LingQu" bind={f.claimBtn} />
        <Sprite
          name="HasGet"
          bindNode={f.finishNode}
          path={PathConfig.Img_Common.setValues('ty_txt_ylq')}
          height={56}
        />
        <RedDot bind={f.redPoint} />
      </Box>
    </Column>
  </ListRow>
));
