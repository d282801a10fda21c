import { elements } from '#config/elements';
import { Column, type Label, prefab } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text, Title } from '#ui/kit/look';
import type { StageRewardEntry } from './chestsOf';

export function showChest(row: RewardRow, { rewardConfig, isAlreadyDraw, isCanDraw }: StageRewardEntry): void {
  row.show(elements(rewardConfig, 'reward'), { hadDraw: isAlreadyDraw, canDraw: isCanDraw });
}

/** A chest on the way through a chapter. */
export class StageRewardItem extends ListViewItem<StageRewardEntry> {
  stagelbl!: Label;
  rewardNode!: RewardRow;

  override OnInitItem(entries: readonly StageRewardEntry[]): void {
    const entry = entries[this._index];
    this.stagelbl.text = entry.stageConfig.stagename() ?? '';
    showChest(this.rewardNode, entry);
  }
}

export const stageRewardItem = prefab(StageRewardItem, f => (
  <ListRow width={500}>
    <Column width={96} align="center">
      <Text text="#stageChest.pass" size="tiny" tone="soft" />
      <Title bind={f.stagelbl} size="heading" />
    </Column>
    <Rewards bind={f.rewardNode} width={340} justify="end" />
  </ListRow>
));
