import { expect, test } from 'vitest';
import { Box, Component, Node, prefab } from '#engine';
import { startEngine } from '#testing';
import { UpdateLayoutItemList } from './UpdateLayoutItemList';

class Cell extends Component {
  text = '';
}
const cell = prefab(Cell, () => <Box />);

test('a container follows its list and uses its children again', () => {
  startEngine();
  const container = new Node();
  const show = (list: string[]) => {
    UpdateLayoutItemList(container, cell, list, (node, data, index) => {
      node.getComponent(Cell)!.text = `${index}${data}`;
    });
    return container.children.map(node => node.getComponent(Cell)!.text);
  };
  expect(show(['a', 'b', 'c'])).toEqual(['0a', '1b', '2c']);
  const [first] = container.children;
  first.active = false;
  expect(show(['d'])).toEqual(['0d']);
  expect([container.children[0] === first, first.active]).toEqual([true, true]);
  expect(show([])).toEqual([]);
});
