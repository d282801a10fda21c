import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, prefab, RichText, Sprite } from '#engine';
import { TaskEnum } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { RedDot, Title } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { art, GROUP } from './art';

/** A group of the month's tasks: how many are done, and all that they pay. A tap opens it. */
export class MissionNewMonthPanelItem extends ListViewItem<number> {
  ground!: Sprite;
  title!: Label;
  progress!: RichText;
  rewards!: RewardRow;
  dot!: RedPointComponent;
  private _groupId = 0;

  override OnInitItem(groupIds: readonly number[]): void {
    this.updateItemData(groupIds[this._index]);
  }

  updateItemData(groupId: number): void {
    const { mission, tploader } = dal;
    const { iconId, totalNum } = tploader.monthTaskTpl.getGroupInfo(groupId);
    const finished = mission.getFinishMissionNum(mission.getMonthMissionList(groupId, false));
    this._groupId = groupId;
    this.ground.picture = art.group(Number(iconId));
    this.title.text = Locale(`task.month.titleDetail${iconId}`);
    this.progress.text = `<color=#66C366>${finished}/</color><color=#F1EEEA>${totalNum}</color>`;
    this.rewards.show(tploader.monthTaskTpl.getGroupRewardList(groupId));
    this.dot.updateTypeList([`mission-${TaskEnum.MONTH}-${groupId}`]);
  }

  override handleTouchEnd(): void {
    dal.mission.evtIntoMonth.trigger(this._groupId);
  }
}

export const monthGroupItem = prefab(MissionNewMonthPanelItem, f => (
  <Column {...GROUP} add={<Sprite bind={f.ground} />} padding={[20, 28, 0, 28]} gap={space.small} align="start">
    <Title bind={f.title} tone="light" />
    <RichText name="Progress" bind={f.progress} fontSize={textSize.heading} color={color.paper} wrap={false} />
    <Rewards bind={f.rewards} scale={0.6} />
    <RedDot bind={f.dot} right={4} top={4} />
  </Column>
));
