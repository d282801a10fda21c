import { expect, test, vi } from 'vitest';
import { PathConfig } from '#core/PathConfig';
import { engine, Node } from '#engine';
import { ECampType, EOutlineType } from '#enums';
import { startEngine, tap, touch, turn } from '#testing';
import { UIBaseWindow } from '../../UIBaseWindow';
import type { CampOutlineFilter } from './CampOutlineFilter';
import { campOutlineTab } from './CampOutlineTabComp';

function put<F extends CampOutlineFilter>(filter: F) {
  const calls: unknown[][] = [];
  filter.onSelectChangeEvent((...types) => calls.push(types));
  filter.onSelectChangeCampEvent(camp => calls.push(['camp', camp]));
  filter.onSelectChangeOutlineEvent(outline => calls.push(['outline', outline]));
  filter.node.position = { x: 320, y: 600 };
  engine.stage.root.addChild(filter.node);
  return calls;
}

test('over tab lists: changes are told once, and a tap anywhere folds the outlines back', async () => {
  startEngine();
  const filter = campOutlineTab.make();
  const calls = put(filter);
  await turn();
  expect([calls, filter.outlineLayer.active]).toEqual([[], false]);
  tap(filter.campTabListComp.getTabComp(String(ECampType.ZEN))!.node);
  filter.selectCampType(ECampType.ZEN);
  await turn();
  expect(calls.splice(0)).toEqual([
    [ECampType.ZEN, EOutlineType.NONE],
    ['camp', ECampType.ZEN],
  ]);
  const below = vi.fn();
  engine.stage.root.on('touchEnd', below);
  tap(filter.btnShowOutline);
  await turn();
  tap(filter.outlineTabListComp.getTabComp(String(EOutlineType.CURE))!.node);
  await turn();
  expect([filter.outlineLayer.active, filter.btnShowOutline.active]).toEqual([true, false]);
  below.mockClear();
  touch(20, 1100);
  expect([filter.outlineLayer.active, filter.btnShowOutline.active]).toEqual([false, true]);
  expect(below).toHaveBeenCalled();
  expect([filter.getCampType(), filter.getOutlineType(), calls[0]]).toEqual([2, 3, [2, 3]]);
  expect(filter.outlineIcon.path).toBe(PathConfig.Img_outlineIcon.setValues(EOutlineType.CURE));
});

test('the camps share the row, so that a finger has room for each', async () => {
  startEngine();
  const filter = campOutlineTab.make();
  put(filter);
  await turn();
  const places = filter.campTabListComp.items.map(({ key }) => filter.campTabListComp.getTabCompPos(key)!.x);
  const room = places.slice(1).map((x, index) => x - places[index]);
  expect(Math.min(...room)).toBeGreaterThan(72);
});

test('a tap on a list that lies over the filter reaches the list, and folds the outlines back', async () => {
  startEngine();
  class Hall extends UIBaseWindow {}
  const hall = new Node();
  hall.setSize(640, 1136);
  hall.position = { x: 320, y: 568 };
  hall.addComponent(Hall);
  engine.stage.root.addChild(hall);
  const filter = campOutlineTab.make();
  const list = new Node();
  list.setSize(640, 400);
  const chosen = vi.fn();
  list.on('touchEnd', chosen);
  filter.node.y = 300;
  hall.addChild(filter.node);
  hall.addChild(list);
  await turn();
  tap(filter.btnShowOutline);
  await turn();
  tap(filter.outlineTabListComp.getTabComp(String(EOutlineType.CURE))!.node);
  expect(filter.outlineLayer.active).toBe(true);
  tap(list);
  expect([chosen.mock.calls.length, filter.outlineLayer.active, filter.closeTouch.parent]).toEqual([
    1,
    false,
    filter.node,
  ]);
  tap(filter.btnShowOutline);
  filter.node.destroy();
  tap(list);
  expect(chosen).toHaveBeenCalledTimes(2);
});
