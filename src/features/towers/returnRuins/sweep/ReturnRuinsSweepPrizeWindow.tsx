import { space } from '#art/theme';
import { dal } from '#core/dal';
import type { RewardItem } from '#core/text/rewards';
import { UIRoot } from '#core/UIRoot';
import { Box, Button, Column, Component, Fill, prefab, Sprite, tween } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { closeWithTween } from '#ui/kit/alert';
import { ESoundType } from '#ui/kit/ESoundType';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Card, Progress, Shade, Text, Title, TouchWall } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { boxPicture } from '../art';
import type { SweepResult } from '../ReturnRuins';

const CELL = { width: 110, height: 140 };
const COLUMNS = 5;
const MOST_ROWS = 2;
/** Seconds from one icon to the next. */
const STAGGER = 0.1;
/** An icon dips as it appears, and springs back. */
const POP = { scale: 0.75, seconds: 0.05 };

class SweepReward extends ListViewItem<RewardItem> {
  icon!: ItemIcon;

  override OnInitItem(things: readonly RewardItem[]): void {
    const { node } = this.icon;
    this.icon.updateView(iconOf(things[this._index], { canTouch: true, showName: true, scale: 0.8 }));
    node.opacity = 0;
    tween(node)
      .delay(STAGGER * this._index)
      .to(STAGGER, { opacity: 255, scale: POP.scale })
      .to(POP.seconds, { scale: 1 })
      .start();
  }
}

const sweepReward = prefab(SweepReward, f => (
  <Box {...CELL}>
    <Icon bind={f.icon} scale={0.8} y={16} />
  </Box>
));

/** What the boxes of a sweep held. It is no window: it lies on the tips layer, until a tap beside it. */
export class ReturnRuinsSweepPrizeWindow extends Component {
  closeArea!: Button;
  box!: Sprite;
  bar!: ProgressBarComp;
  rewardList!: ListView<RewardItem>;

  static show(result: SweepResult): void {
    const popup = sweepPrize.make();
    playSound(ESoundType.GAINREWARDNORMAL);
    popup.fill(result);
    UIRoot.instance.tipsUILayer.addChild(popup.node);
  }

  private fill({ reward, stageId }: SweepResult): void {
    const stage = dal.tploader.returnRuinsStageTpl.getTplDataById(stageId);
    const boxes = stage?.boxNum() ?? 0;
    this.box.picture = boxPicture(stage?.icon() ?? null);
    this.bar.showCount(boxes, boxes);
    this.rewardList.m_Row = Math.min(reward.length, COLUMNS);
    this.rewardList.node.height = CELL.height * Math.min(Math.ceil(reward.length / COLUMNS), MOST_ROWS);
    this.rewardList.InitWithNum(reward.length, reward);
    this.closeArea.onClick = () => closeWithTween(this.node);
  }
}

const sweepPrize = prefab(ReturnRuinsSweepPrizeWindow, f => (
  <Fill>
    {/* Twice, or the rows of the sweep window would show through the words. */}
    <Shade />
    <Shade />
    <Fill name="CloseArea" add={<Button bind={f.closeArea} />} />
    <Column centerX={0} centerY={0} gap={space.small} align="center">
      <Sprite bind={f.box} width={150} height={150} />
      <Title text="#ruins.swept" tone="light" />
      <Progress bind={f.bar} color="gold" text="own" />
      <Card width={600} add={<TouchWall />}>
        <ListView bind={f.rewardList} m_CellGameObject={sweepReward} m_Row={COLUMNS} height={CELL.height} />
      </Card>
      <Text text="#ruins.tapToClose" size="small" tone="white" />
    </Column>
  </Fill>
));
