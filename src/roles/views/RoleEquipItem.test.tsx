import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { Component, engine, prefab } from '#engine';
import { isVisible, turn } from '#testing';
import { play, press } from '#testing/play';
import { ListView } from '#ui/kit/list';
import type { RoleEquipInfo } from '../records';
import { RoleEquipItem, roleEquipItem } from './RoleEquipItem';

class Shelf extends Component {
  list!: ListView<RoleEquipInfo, number | undefined>;
}

const shelf = prefab(Shelf, f => (
  <ListView name="Shelf" bind={f.list} m_CellGameObject={roleEquipItem} width={300} height={300} floating={true} />
));

test('a piece in a list reports its tap, and is marked until its cell is filled again', async () => {
  await play();
  const { node, list } = shelf.make();
  engine.stage.root.addChild(node);
  const pieces = dal.roleEquip.getAllEquips().slice(0, 2);
  const OnItemClick = vi.fn();
  list.InitCallBackParam({ target: {}, OnItemClick });
  list.InitWithNum(pieces.length, pieces, undefined);
  await turn(0.1);

  await press('Shelf 1');
  const [[cell, , piece]] = OnItemClick.mock.calls;
  expect(piece).toBe(pieces[1]);
  cell.getComponent(RoleEquipItem).selected = true;
  expect(isVisible('Shelf 1 selected')).toBe(true);
  list.UpdateList();
  expect(isVisible('Shelf 1 selected')).toBe(false);
});
