import { Box, Column, prefab, whole } from '#engine';
import { Popup } from '#ui/kit/look';
import { TabListComp, TabPanelComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { Unheld } from '../Unheld';

const tabs = ['rankRewards', 'taskRewards'].map(key => ({
  key,
  text: `#pinnacle.${key}`,
  contentPrefab: prefab(TabPanelComp, () => (
    <Column {...whole}>
      <Unheld text={`pinnacle.${key}.none`} />
    </Column>
  )),
}));

export class EternalPinnacleRaceRewardWindow extends UIBaseWindow {
  tab!: TabListComp;

  protected override onLoad(): void {
    super.onLoad();
    this.tab.onSelectChangeEvent((_key, panel) => panel?.updateView());
  }
}

export default prefab(EternalPinnacleRaceRewardWindow, f => (
  <Popup title="#pinnacle.rewards">
    <TabListComp bind={f.tab} items={tabs} selectedKey="rankRewards" isShowContent={true} />
    <Box name="ContentLayer" height={420} />
  </Popup>
));
