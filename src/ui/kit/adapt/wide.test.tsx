import { expect, test } from 'vitest';
import { Box, Column, Component, engine, type Fields, Fill, type Node, type NodeProps, prefab } from '#engine';
import { startEngine, turn } from '#testing';
import { ListView, ListViewItem } from '../list';
import { TabListComp, tabOfWidth } from '../tab';
import { FillsColumn } from '.';

class Cell extends ListViewItem<number, void> {}
const Line = (props: NodeProps) => <Box width={584} height={100} {...props} add={<FillsColumn />} />;
const row = prefab(Cell, () => <Line />);
const card = prefab(Cell, () => <Box width={184} height={100} />);

class Page extends Component {
  head!: Node;
  rows!: ListView<number>;
  cards!: ListView<number>;
  tabs!: TabListComp;
}

const column = (f: Fields<Page>) => (
  <Column padding={28} left={0} right={0} top={0}>
    <Line bindNode={f.head} />
    <ListView bind={f.rows} m_CellGameObject={row} height={300} />
    <ListView bind={f.cards} m_CellGameObject={card} m_Row={3} m_SpacingBetween={16} height={300} />
    <TabListComp bind={f.tabs} tabPre={tabOfWidth(143)} items={['1', '2', '3', '4'].map(key => ({ key }))} />
  </Column>
);
const page = prefab(Page, f => <Fill>{column(f)}</Fill>);
const popup = prefab(Page, f => (
  <Fill>
    <Box width={640}>{column(f)}</Box>
  </Fill>
));

const middles = (nodes: readonly Node[]) => nodes.map(({ x }) => Math.round(x));

test.each([
  ['a phone', 640, page, 584, [92, 292, 492], 143],
  ['a tablet', 852, page, 796, [94, 297, 499, 702], 194.9],
  ['a tablet in a popup', 852, popup, 584, [92, 292, 492], 143],
])('on %s, rows and tabs fill their column and lines have as many cards as fit', async (_, screen, of, ...sizes) => {
  startEngine().platform.resize(screen, 1136);
  await turn();
  const { node, head, rows, cards, tabs } = of.make();
  engine.stage.root.addChild(node);
  rows.InitWithNum(1, [0]);
  cards.InitWithNum(9, Array(9).fill(0));
  await turn();
  const [rowWidth, places, tabWidth] = sizes;
  const firstLine = cards.m_ScrollRect.content.children.filter(({ y }) => y > -100);
  expect([head.width, rows.getCellItem(0)!.node.width]).toEqual([rowWidth, rowWidth]);
  expect(middles(firstLine)).toEqual(places);
  expect(tabs.getTabComp('1')!.node.width).toBeCloseTo(tabWidth, 1);
});
