import { space } from '#art/theme';
import { Column, Component, prefab } from '#engine';
import type { RewardItemInfo } from '#protocol/records';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';

const IN_A_ROW = 5;

/** The cards of a batch as icons, in two rows. */
export class BatchIcons extends Component {
  upper!: RewardRow;
  lower!: RewardRow;

  show(batch: readonly RewardItemInfo[] = []): void {
    this.upper.show(batch.slice(0, IN_A_ROW));
    this.lower.show(batch.slice(IN_A_ROW));
  }
}

export const batchIcons = prefab(BatchIcons, f => (
  <Column align="center" gap={space.tight}>
    <Rewards bind={f.upper} scale={0.6} height={68} />
    <Rewards bind={f.lower} scale={0.6} height={68} />
  </Column>
));
