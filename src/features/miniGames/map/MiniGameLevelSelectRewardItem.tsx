import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Button, Component, type Label, prefab } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Inset, Text } from '#ui/kit/look';

/** What a chapter gives for a certain number of passed stages. */
export class MiniGameLevelSelectRewardItem extends Component {
  itemNode!: RewardRow;
  goal!: Label;
  canClaim = false;

  updateView(row: tpl.MiniGameStageProgressRewardTpl): void {
    const { miniGame } = dal;
    const hadDraw = miniGame.rewardIds.includes(row.id());
    const canDraw = !hadDraw && miniGame.progressOf(row.chapterId()) >= row.progress();
    const claim = () => miniGame.MiniGameGetStageProgressReward(row.id());
    this.getComponent(Button)!.onClick = canDraw ? claim : undefined;
    this.canClaim = canDraw;
    this.node.name = `Reward${row.id()}`;
    this.goal.text = LocaleFormat(canDraw ? 'miniGame.claim' : 'miniGame.goal', row.progress());
    this.itemNode.show(
      elements(row, 'reward'),
      { canDraw, hadDraw },
      canDraw ? { canTouch: false, customTouch: claim } : undefined,
    );
  }
}

export const rewardItem = prefab(MiniGameLevelSelectRewardItem, f => (
  <Inset width={184} gap={6} padding={10} align="center" add={<Button />}>
    <Rewards name="Things" bind={f.itemNode} scale={0.62} />
    <Text name="Goal" bind={f.goal} size="small" tone="soft" />
  </Inset>
));
