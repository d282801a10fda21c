import { dal } from '#core/dal';
import { type AnyPrefab, Box, prefab } from '#engine';
import { TaskEnum } from '#enums';
import { FullWindow, HelpButton } from '#ui/kit/look';
import { TabListComp, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { missionMonthPage } from '../monthTask/MissionMonthPage';
import { art } from './art';
import { missionAchievementPage } from './MissionAchievementPage';
import { missionCommonPage } from './MissionCommonPage';

/** The tasks of the day, the week and the month, and the achievements. */
export class MissionNewWindow extends UIBaseWindow {
  tab!: TabListComp;
  /** The month's page shows the tasks of one group. */
  private _isInMonth = false;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.mission.evtIntoMonth, () => (this._isInMonth = true));
    this.tab.onSelectChangeEvent(() => {
      if (this._isInMonth) this.leaveMonthGroup();
    });
  }

  override onClick_BtnClose(): void {
    if (this._isInMonth) this.leaveMonthGroup();
    else super.onClick_BtnClose();
  }

  private leaveMonthGroup(): void {
    this._isInMonth = false;
    dal.mission.evtOutMonth.trigger();
  }
}

const tabOf = (kind: TaskEnum, text: string, contentPrefab: AnyPrefab) => ({
  ...tabOnDark,
  key: String(kind),
  text,
  contentPrefab,
  redPointTypeList: [`mission-${kind}`],
});

export default prefab(MissionNewWindow, f => (
  <FullWindow
    title="#task.title"
    background={art.school()}
    corner={<HelpButton rule="gongke" />}
    gap={4}
    padding={[88, 28, 28, 28]}
  >
    <Box name="ContentLayer" grow={1} />
    <TabListComp
      name="Tabs"
      bind={f.tab}
      tabPre={tabOfWidth(141)}
      isShowContent={true}
      selectedKey={String(TaskEnum.DAILY)}
      items={[
        tabOf(TaskEnum.DAILY, '#task.daily', missionCommonPage),
        tabOf(TaskEnum.WEEK, '#task.weekly', missionCommonPage),
        tabOf(TaskEnum.MONTH, '#task.month', missionMonthPage),
        tabOf(TaskEnum.ACHIEVE, '#task.achievements', missionAchievementPage),
      ]}
    />
  </FullWindow>
));
