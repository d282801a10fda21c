import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, prefab, whole } from '#engine';
import { EHeadResType } from '#enums';
import { ListView } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { ActivityPanel } from '../../frame';
import type { SmeltMedalActivityInfo } from '../../records';
import { type TrackRow, trackRows } from './rows';
import { trackItem } from './SmeltMedalRewardItem';

export class SmeltMedalRewardPanel extends ActivityPanel<SmeltMedalActivityInfo> {
  listView!: ListView<TrackRow>;
  tipsLabel!: Label;

  protected override show(record: SmeltMedalActivityInfo): void {
    const rows = trackRows(record);
    const points = dal.user.purse.getResourceOrGoodsAmount(EHeadResType.BADGE_POINTS);
    this.listView.InitWithNum(rows.length, rows);
    this.tipsLabel.text = LocaleFormat('SmeltMedal_reward_tips', points);
    this.listView.openAt(rows.findIndex(({ canClaim }) => canClaim));
  }
}

export const trackPanel = prefab(SmeltMedalRewardPanel, f => (
  <Column {...whole} gap={space.tight}>
    <ListView name="Track" bind={f.listView} m_CellGameObject={trackItem} m_Spacing={4} grow={1} />
    <Text name="Tips" bind={f.tipsLabel} size="small" tone="light" align="center" />
  </Column>
));
