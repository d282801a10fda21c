import { space } from '#art/theme';
import { Box, prefab } from '#engine';
import { FullWindow, HelpButton } from '#ui/kit/look';
import { TabListComp, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';
import { fateTravelMainPanel } from './main/FateTravelMainPanel';
import { fateTravelPrizePanel } from './prizes/FateTravelPrizePanel';

export class FateTravelMainWindow extends UIBaseWindow {}

const tabs = [
  { key: '0', text: '#fateTravel.tasks', contentPrefab: fateTravelMainPanel, redPointTypeList: ['fateTravel'] },
  {
    key: '1',
    text: '#fateTravel.prizes',
    contentPrefab: fateTravelPrizePanel,
    redPointTypeList: ['fateTravel-reward'],
  },
];

export default prefab(FateTravelMainWindow, () => (
  <FullWindow
    title="#stage.fateTravel"
    background={art.road()}
    corner={<HelpButton rule="fate_travel" />}
    padding={[space.small, 28, space.medium, 28]}
  >
    <Box name="ContentLayer" grow={1} />
    <TabListComp
      name="Tabs"
      isShowContent={true}
      tabPre={tabOfWidth(290)}
      items={tabs.map(tab => ({ ...tabOnDark, ...tab }))}
      selectedKey="0"
    />
  </FullWindow>
));
