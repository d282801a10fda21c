import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { countdownText } from '#core/time/FormatTimeString';
import { timestampMs } from '#core/time/serverTime';
import { inMilliseconds } from '#core/time/units';
import { Box, Column, type Label, Nested, prefab, Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Alert } from '#ui/kit/alert';
import { ListViewItem } from '#ui/kit/list';
import { Text, Title } from '#ui/kit/look';
import { art, GROUP_CARD } from '../../art';
import { bossOf, currentStage } from '../bosses';

const daysText = (group: tpl.EquipBossGroupTpl): string =>
  `${Locale('climb_tips1')} ${elements(group, 'openDays').join('/')} ${Locale('climb_tips3')}`;

/** A group of bosses on a page that has several: who lives there, what it drops, and when it is open. */
export class EquipBossListItem extends ListViewItem<tpl.EquipBossGroupTpl> {
  card!: Sprite;
  boss!: RolePaintingSpine;
  title!: Label;
  state!: Label;
  wait!: Label;
  drops!: RewardRow;
  private _groupId = 0;

  override OnInitItem(groups: readonly tpl.EquipBossGroupTpl[]): void {
    const group = groups[this._index];
    const { open = false, nextOpenTime = 0 } = dal.equipBoss.getEquipBossInfo(group.id()) ?? {};
    this._groupId = group.id();
    this.card.picture = art.groupCard(group.showBoss() ?? '');
    this.boss.updateSpine(bossOf(currentStage(group.id())).roleId());
    this.boss.setBlackSpine(!open);
    this.title.text = LocaleDesc(group.name());
    this.state.text = open ? Locale('equipBoss.isOpen') : daysText(group);
    this.wait.node.active = !open && nextOpenTime !== 0;
    this.wait.text = countdownText(inMilliseconds(nextOpenTime) - timestampMs()) + Locale('common_start_activity_tips');
    this.drops.show(elements(group, 'showIcon'));
  }

  override handleTouchEnd(): void {
    if (dal.equipBoss.getEquipBossInfo(this._groupId)?.open) this.triggerCallBackParam('OnItemClick', this._groupId);
    else Alert.show(Locale('eraBounty_tips_1'));
  }
}

export const groupItem = prefab(EquipBossListItem, f => (
  <Box {...GROUP_CARD}>
    <Sprite bind={f.card} {...GROUP_CARD} />
    <Nested of={rolePaintingSpine} bind={f.boss} x={160} y={-100} scale={0.62} />
    <Column left={28} top={22} gap={space.tight} align="start">
      <Title bind={f.title} tone="light" wrap={false} />
      <Text name="State" bind={f.state} size="small" tone="white" wrap={false} />
      <Text bind={f.wait} size="small" tone="light" wrap={false} />
    </Column>
    <Rewards bind={f.drops} scale={0.5} justify="start" left={28} bottom={18} />
  </Box>
));
