import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Column, Component, prefab, Row } from '#engine';
import { ERankRewardStatus } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Text } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';

/** What a goal brings to the first who reaches it, and then to the whole realm. */
export class GoalPrizes extends Component {
  firstRewards!: RewardRow;
  rewards!: RewardRow;

  show(goal: tpl.RankRewardTpl): void {
    const state = dal.rank.getReward(goal.id());
    const hadDraw = state?.status === ERankRewardStatus.CLAIMED;
    const isTaken = state !== undefined && !isSelf(dal.rank.getFirstReacher(goal.id())?.playerId);
    this.firstRewards.show(elements(goal, 'firstRewards'), isTaken ? { locked: true } : { hadDraw });
    this.rewards.show(elements(goal, 'rewards'), { hadDraw });
  }
}

export const goalPrizes = prefab(GoalPrizes, f => (
  <Row gap={space.small}>
    <Column align="center" gap={2}>
      <Rewards name="FirstPrize" bind={f.firstRewards} />
      <Text text="#rank.firstPrize" size="tiny" tone="gold" />
    </Column>
    <Column align="center" gap={2}>
      <Rewards name="RealmPrize" bind={f.rewards} />
      <Text text="#rank.realmPrize" size="tiny" tone="soft" />
    </Column>
  </Row>
));
