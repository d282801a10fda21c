import { piece } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { type AnyPrefab, Box, Component, engine, Fill, Label, type Node, prefab, Sprite, whole } from '#engine';
import { TabListComp, TabPanelComp } from '../tab';
import { SamplePage } from './SamplePage';

export class TestTabPanel extends TabPanelComp {}

const panelOf = (ground: string, text: string) =>
  prefab(TestTabPanel, () => (
    <Fill>
      <Sprite path={ground} {...whole} />
      <Label text={text} fontSize={textSize.heading} color={color.inkSoft} />
    </Fill>
  ));

const sharedPanel = panelOf(piece.panel.card, '#共用的面板');
const ownPanel = panelOf(piece.panel.inset, '#自己的面板');

/** Tabs that share a prefab of a panel, one with a panel of its own, and one that is locked. */
export class TestTabList extends Component {
  tabListComp!: TabListComp;
  contentLayer!: Node;
  panelPre: AnyPrefab = sharedPanel;
  testPanelPre: AnyPrefab = ownPanel;

  protected override onLoad(): void {
    const { tabListComp: tabs } = this;
    const text = engine.translate;
    tabs.setContentLayer(this.contentLayer);
    tabs.setPanelPrefab(this.panelPre);
    tabs.setTabConfigList([
      { key: '1', text: text('页签一') },
      { key: '2', text: text('页签二') },
      { key: '3', text: text('页签三'), contentPrefab: this.testPanelPre },
      { key: '4', text: text('未开放'), interactable: false },
    ]);
    tabs.setSelectedKey('1');
    tabs.onSelectChangeEvent((key, panel) => panel?.updateView(key));
    tabs.onLockTipsEvent(() => {});
  }
}

export const testTabList = prefab(TestTabList, f => (
  <SamplePage>
    <TabListComp bind={f.tabListComp} isShowContent={true} />
    <Box bindNode={f.contentLayer} grow={1} />
  </SamplePage>
));
