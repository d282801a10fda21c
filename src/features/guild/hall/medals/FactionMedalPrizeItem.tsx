import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, Row, type Sprite } from '#engine';
import { EWindowType, WealType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { Navigator } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { type TaskButtons, taskButtons } from '#ui/tasks/TaskButtons';
import { Line } from '../parts';
import { MedalPrize } from '../rules/medals';
import { progressText } from './missions';

/** A task of the day, or a level of a medal. */
export type RowMode = 'activity' | 'medal';

const LEFT_BEHIND = [EWindowType.FACTION_MEDAL_ACTIVITY, EWindowType.FACTION_MEDAL_PRIZE, EWindowType.ZONGMEN_DADIAN];

function goAndDo(row: tpl.GuildMissionTpl): void {
  Navigator.openSystem(Number.parseInt(row.jumpPath() ?? '', 10), () => {
    for (const type of LEFT_BEHIND) WindowKit.instance.CloseWindow(type);
  });
}

/** A task of the day has paid as it went, so there is nothing to claim. */
function standingIn(row: tpl.GuildMissionTpl, mode: RowMode) {
  const task = dal.mission.getTaskById(row.id(), row.type());
  const progress =
    row.typeRewards() === MedalPrize.OWN ? (task?.amount ?? 0) : dal.guild.getMedalProgressById(row.id());
  const target = mode === 'activity' ? (task?.target ?? row.targetValue()) : row.guildTarget();
  const isPaid = mode === 'activity' || task?.status === WealType.HAS_ACQUIRE;
  const whenReached = isPaid ? WealType.HAS_ACQUIRE : WealType.FINISHED;
  return { progress, target, status: progress >= target ? whenReached : WealType.UNFINISHED };
}

export class FactionMedalPrizeItem extends ListViewItem<tpl.GuildMissionTpl, RowMode> {
  ground!: Sprite;
  reward!: RewardRow;
  level!: Label;
  description!: Label;
  progress!: Label;
  buttons!: TaskButtons;

  override OnInitItem(rows: readonly tpl.GuildMissionTpl[], mode: RowMode): void {
    const row = rows[this._index];
    const { progress, target, status } = standingIn(row, mode);
    this.ground.path = status === WealType.FINISHED ? piece.row.selected : piece.row.plain;
    this.reward.show(elements(row, 'rewards').slice(0, 1));
    this.level.node.active = mode === 'medal';
    this.level.text = LocaleFormat('common_LV', row.level());
    this.description.text = LocaleDesc(row.desc());
    this.progress.text = progressText(progress, target);
    this.buttons.show({
      status,
      claim: () => dal.mission.RewardTaskReq(row.type(), [row.id()]),
      go: mode === 'activity' && row.jumpPath() ? () => goAndDo(row) : undefined,
    });
  }
}

export const prizeItem = prefab(FactionMedalPrizeItem, f => (
  <ListRow bindGround={f.ground} width={484} height={96} gap={space.small} padding={[0, 12, 4, 14]}>
    <Rewards bind={f.reward} scale={0.6} />
    <Column grow={1}>
      <Line bind={f.description} size="small" bold={true} />
      <Row gap={space.small}>
        <Text bind={f.level} size="small" tone="gold" bold={true} wrap={false} />
        <Text name="Count" bind={f.progress} size="small" tone="soft" wrap={false} />
      </Row>
    </Column>
    <Nested of={taskButtons} bind={f.buttons} />
  </ListRow>
));
