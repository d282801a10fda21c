import { Nested, prefab } from '#engine';
import type { ShownResult } from '../ShownResult';
import { Panel, ResultPanel } from './ResultPanel';
import { type RewardStrip, rewardStrip } from './RewardStrip';

/** What the fight has paid. */
export class BattleResultRewardPanel extends ResultPanel {
  rewards!: RewardStrip;
  private _isFirstFill = true;

  updateView({ rewards }: ShownResult): void {
    if (this._isFirstFill) this.rewards.popIn(rewards);
    else this.rewards.show(rewards);
    this._isFirstFill = false;
  }
}

export const rewardPanel = prefab(BattleResultRewardPanel, f => (
  <Panel title="#base_tips_reward">
    <Nested of={rewardStrip} bind={f.rewards} />
  </Panel>
));
