import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Fill, type Label, prefab, Sprite } from '#engine';
import { EFunctionOpenId } from '#enums';
import { guideSpot } from '#ui/guide';
import { FullWindow, HelpButton, RedDot, Text } from '#ui/kit/look';
import { TabComp, TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { places } from './art/places';
import { scenes } from './art/scenes';
import { artsPanel } from './arts/SYDTHeDaoGuJinView';
import { gardenPanel } from './garden/SYDTBuildView';
import { rafflePanel } from './raffle/SYDTXianYuanDongFuView';
import { HomeTab, tabDots } from './SYDTConfig';
import { upliftPanel } from './SYDTUpliftTreeView';

const tabs = [
  { key: HomeTab.GARDEN, name: 'home.title', panel: gardenPanel, icon: places.sydt_img_bg_jm, scene: scenes.pond },
  {
    key: HomeTab.RAFFLE,
    name: 'sydt_build_name_3',
    panel: rafflePanel,
    icon: places.sydt_img_bg_xydf,
    scene: scenes.pond,
  },
  {
    key: HomeTab.ARTS,
    name: 'sydt_build_name_2',
    panel: artsPanel,
    icon: places.sydt_img_bg_hdgj,
    scene: scenes.pond,
    functionId: EFunctionOpenId.HOME_ARTS,
  },
  {
    key: HomeTab.UPLIFT,
    name: 'sydt_build_name_4',
    panel: upliftPanel,
    icon: places.sydt_img_bg_fss,
    scene: scenes.garden,
    functionId: EFunctionOpenId.SECRET_PLACE,
  },
];

/** The cave mansion: its landscape, and the three halls that are tabs of their own. */
export class SYDTMainView extends UIBaseWindow {
  tab!: TabListComp;
  title!: Label;
  scene!: Sprite;

  protected override onLoad(): void {
    super.onLoad();
    // The trees fill only while they are seen, so each visit begins with the server's count.
    dal.home.OpenHome();
    guideSpot(this, 'homeArtsTab', () => this.tabNode(HomeTab.ARTS));
    this.tab.onSelectChangeEvent((key, panel) => {
      const { name, scene } = tabs.find(tab => tab.key === key)!;
      this.title.text = Locale(name);
      this.scene.picture = scene();
      if (key !== HomeTab.RAFFLE) dal.home.eventManager.evtStopRaffle.trigger();
      panel?.updateView((tab: HomeTab) => this.select(tab));
    });
    this.select(HomeTab.GARDEN);
  }

  override onClick_BtnClose(): void {
    dal.home.eventManager.evtStopRaffle.trigger();
    if (this.tab.selectedKey === HomeTab.GARDEN) this.leave();
    else this.select(HomeTab.GARDEN);
  }

  private select(tab: HomeTab): void {
    this.tab.selectedKey = tab;
  }

  private tabNode(key: HomeTab) {
    return this.tab.node.getComponentsInChildren(TabComp)[tabs.findIndex(tab => tab.key === key)]?.node;
  }
}

const homeTab = prefab(TabComp, () => (
  <Box name="TabItem" width={156} height={80}>
    <Fill name="NormalNode" left={4} add={<Sprite path={piece.row.dark} />}>
      <Sprite name="NormalIcon" width={52} height={60} left={8} />
      <Text name="NormalLabel" size="small" tone="white" wrap={false} x={24} />
    </Fill>
    <Fill name="SelectedNode" left={4} active={false} add={<Sprite path={piece.row.selected} />}>
      <Sprite name="SelectedIcon" width={52} height={60} left={8} />
      <Text name="SelectedLabel" size="small" tone="cinnabar" bold={true} wrap={false} x={24} />
    </Fill>
    <RedDot right={0} top={0} active={false} />
  </Box>
));

export default prefab(SYDTMainView, f => (
  <FullWindow
    bindTitle={f.title}
    background={scenes.pond()}
    bindBackground={f.scene}
    corner={<HelpButton rule="shuiyuedongtian" />}
    gap={8}
    padding={[0, 0, 12, 0]}
  >
    <Box name="ContentLayer" grow={1} />
    <TabListComp
      name="Tabs"
      bind={f.tab}
      tabPre={homeTab}
      isShowContent={true}
      items={tabs.map(({ key, name, panel, icon, functionId = 0 }) => ({
        key,
        text: `#${name}`,
        normalIconSF: icon(),
        selectIconSF: icon(),
        contentPrefab: panel,
        redPointTypeList: tabDots[key],
        functionId,
      }))}
    />
  </FullWindow>
));
