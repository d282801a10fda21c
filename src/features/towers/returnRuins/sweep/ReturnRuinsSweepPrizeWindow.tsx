import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Button, Column, Component, Fill, Nested, prefab, Sprite } from '#engine';
import { type RewardGrid, rewardGrid } from '#ui/items/gain/RewardGrid';
import { iconOf } from '#ui/items/icon';
import { closeWithTween } from '#ui/kit/alert';
import { ESoundType } from '#ui/kit/ESoundType';
import { Card, Progress, Shade, Text, Title, TouchWall } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { boxPicture } from '../art';
import type { SweepResult } from '../ReturnRuins';

/** What the boxes of a sweep held. It is no window: it lies on the tips layer, until a tap beside it. */
export class ReturnRuinsSweepPrizeWindow extends Component {
  closeArea!: Button;
  box!: Sprite;
  bar!: ProgressBarComp;
  rewards!: RewardGrid;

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
    this.rewards.show(reward.map(thing => iconOf(thing, { canTouch: true, showName: true })));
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
      <Card width={624} padding={12} align="center" add={<TouchWall />}>
        <Nested of={rewardGrid} bind={f.rewards} />
      </Card>
      <Text text="#ruins.tapToClose" size="small" tone="white" />
    </Column>
  </Fill>
));
