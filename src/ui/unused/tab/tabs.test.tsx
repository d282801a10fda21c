import { expect, test, vi } from 'vitest';
import { PacketOut } from '#core/net/packets';
import { Requests } from '#core/net/Requests';
import { Box, Component, engine, Label, prefab, Row, Sprite } from '#engine';
import { startEngine, tap, turn } from '#testing';
import { StripTab, Tabs } from '#ui/kit/tab';
import { Tab } from './Tab';
import { TabGroup } from './TabGroup';
import { TabPage } from './TabPage2';
import { TabPageView } from './TabPageView';
import { TabView } from './TabView';

const put = <C extends Component>(component: C): C => {
  component.node.position = { x: 300, y: 300 };
  engine.stage.root.addChild(component.node);
  return component;
};

class GroupPage extends Component {
  group!: TabGroup;
  tabs: Tab[] = [];
}

const groupPage = prefab(GroupPage, f => (
  <Row add={<TabGroup bind={f.group} tabIdleColor={0x111111} tabSelectedColor={0x222222} tabSelectedSf="ui/tab/on" />}>
    {[10, 11, 12].map(key => (
      <Tab bind={f.tabs.each} tabKey={key} width={60} height={40}>
        <Sprite path="ui/tab/off" />
        <Label text={String(key)} />
      </Tab>
    ))}
  </Row>
));

test('a group starts with the tab of a place, reports indices and shows what is selected', async () => {
  startEngine();
  const { node, group, tabs } = groupPage.make();
  const heard: unknown[] = [];
  group.onSelected = (index, tab, isClick) => heard.push([index, tabs.indexOf(tab), isClick]);
  group.initTab(2);
  put(group);
  await turn();
  expect(heard.splice(0)).toEqual([[12, 2, false]]);
  expect(tabs.map(tab => tab.tabLabel!.color)).toEqual([0x111111, 0x111111, 0x222222]);
  expect(tabs[2].tabIcon!.path).toBe('ui/tab/on');
  tap(tabs[2].node);
  tap(tabs[0].node);
  group.onTabIndexSelected(11, false);
  group.onTabIndexSelected(99);
  expect([heard.splice(0), group.selectedTab]).toEqual([[[10, 0, false]], tabs[1]]);
  tabs[0].setEnable(false);
  tap(tabs[0].node);
  group.isOnlyClick = true;
  tap(tabs[2].node);
  expect([heard, group.selectedTab, tabs[0].node.grayscale]).toEqual([[[12, 2, true]], tabs[1], true]);
  node.destroy();
});

test('a tab takes the tap that comes back to it while its last one is unanswered', async () => {
  startEngine();
  const requests = new Requests();
  engine.input.onTap = (...tapped) => requests.onTap(...tapped);
  let sent = 0;
  const { group, tabs } = put(groupPage.make());
  await turn();
  group.onSelected = () => requests.admits(new PacketOut(1, Uint8Array.of(sent++)));
  const [first, second] = tabs;
  const taps = [second, first, second];
  for (const { node } of taps) tap(node);
  expect(sent).toBe(taps.length);
});

class Page extends TabPageView {}
const pagePrefab = prefab(Page, () => <Box name="Page" />);

class StripPage extends Component {
  tabs!: Tabs;
  view!: TabView;
}
const stripPage = prefab(StripPage, f => (
  <Box>
    <Row add={<Tabs bind={f.tabs} />}>
      <TabPage name="info" prefab={pagePrefab} width={60} height={40} />
      <TabPage name="rank" prefab={pagePrefab} width={60} height={40} add={<Sprite />} />
      <StripTab name="bare" width={60} height={40} />
    </Row>
    <TabView bind={f.view} />
  </Box>
));

test('a strip reports taps on other tabs, and its view makes, hides and shows a page for each', async () => {
  startEngine();
  const { tabs, view } = put(stripPage.make());
  const clicked = vi.fn();
  tabs.clickEvents = [clicked];
  await turn();
  const pages = () => view.node.children.map(page => page.active);
  expect([tabs.selectedKey, view.selectedKey, pages(), clicked.mock.calls]).toEqual(['info', 'info', [true], []]);
  tap(tabs.getTab('info')!.node);
  tap(tabs.getTab('rank')!.node);
  expect([clicked.mock.calls, tabs.selectedKey]).toEqual([[['rank']], 'info']);
  view.selectedKey = 'rank';
  expect([tabs.selectedKey, pages()]).toEqual(['rank', [false, true]]);
  expect(tabs.getTab('rank')!.background!.tint).toBe(0x787878);
  view.selectedKey = 'info';
  expect(pages()).toEqual([true, false]);
  view.selectedKey = 'nobody';
  expect([view.selectedKey, tabs.selectedKey, pages()]).toEqual(['info', 'info', [false, false]]);
  expect(() => (view.selectedKey = 'bare')).toThrow('TabView配置异常，bare未配置Prefab');
});
