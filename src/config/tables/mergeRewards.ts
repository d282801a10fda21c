import { groupBy } from '../groupBy';
import type { tpl } from '../schema';

/** Adds up what is the same, in the order in which each thing is first met. */
export function mergeRewards(rewards: Iterable<tpl.RewardInfo>) {
  const same = groupBy(rewards, reward => `${reward.type()}_${reward.id()}`);
  return [...same.values()].map(group => ({
    type: group[0].type(),
    id: group[0].id(),
    num: group.reduce((sum, reward) => sum + reward.num(), 0),
  }));
}
