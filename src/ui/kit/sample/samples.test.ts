import { expect, test } from 'vitest';
import { type Component, engine, Label, type Node } from '#engine';
import { startEngine, turn } from '#testing';
import { samples } from '.';
import { TestListViewItem } from './TestViewList';

async function show<C extends Component>(prefab: { make(): C }): Promise<C> {
  startEngine();
  const page = prefab.make();
  engine.stage.root.addChild(page.node);
  await turn(0.1);
  return page;
}

const texts = (node: Node) =>
  node
    .getComponentsInChildren(Label)
    .filter(label => label.node.activeInHierarchy)
    .map(label => label.text);

test('200 numbers need about a screenful of cells', async () => {
  const { node, listView } = await show(samples.TestViewList);
  expect(node.getComponentsInChildren(TestListViewItem)).toHaveLength(14);
  listView.scrollToBottom();
  expect(texts(node)).toContain('200');
  expect(node.getComponentsInChildren(TestListViewItem)).toHaveLength(14);
});

test('a tab shows its panel', async () => {
  const { node, tabListComp } = await show(samples.TestTabList);
  expect(tabListComp.getNowTabPanelComp()!.selectKey).toBe('1');
  tabListComp.selectedKey = '3';
  await turn();
  expect(texts(node)).toContain('自己的面板');
  expect(texts(node)).not.toContain('共用的面板');
});

test('titles stand above their numbers', async () => {
  const { node, treeList } = await show(samples.TestTreeList);
  expect(texts(node).slice(0, 7)).toEqual(['标题1', '1', '2', '3', '4', '5', '6']);
  treeList.selectItemToScrollTop(4, 20);
  expect(treeList.getCellItem(4, 20)!._index).toBe(124);
});
