import { expect, test } from 'vitest';
import { blade, boat } from '#art/dress/lists';
import { piece } from '#art/pieces';
import { Box, Component, engine, type Node, prefab, type Sprite } from '#engine';
import { startEngine } from '#testing';
import { Dressed, ListRow } from '.';

class Lake extends Component {
  peak!: Node;
}
const lake = prefab(Lake, f => (
  <Box add={<Dressed dress={boat} />}>
    <Box bindNode={f.peak} add={<Dressed dress={blade} />} />
  </Box>
));

class Cell extends Component {
  ground!: Sprite;
}
const cell = prefab(Cell, f => <ListRow kind="own" bindGround={f.ground} />);

test('a row takes the shape of the nearest place around it, wherever it is used next', () => {
  startEngine();
  const { root } = engine.stage;
  const place = lake.make();
  const { node, ground } = cell.make();
  root.addChild(place.node);
  expect(ground.path).toBe(piece.row.own);
  place.peak.addChild(node);
  expect(ground.path).toBe('ui/dress/blade/row_own');
  ground.path = piece.row.first;
  expect(ground.path).toBe('ui/dress/blade/row_first');
  node.parent = undefined;
  place.node.addChild(node);
  expect(ground.path).toBe('ui/dress/boat/row_first');
  node.parent = undefined;
  root.addChild(node);
  expect(ground.path).toBe(piece.row.first);
});
