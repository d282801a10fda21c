import { expect, test, vi } from 'vitest';
import { mapOf, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { expectError, find, isVisible, text, touch, turn } from '#testing';
import { play } from '#testing/play';
import { holdBackMaps } from '../testing';
import { ActionEventInfo, ActionEventQueue, mapView, type StageActionBinder, stageActions } from '.';

async function openMap() {
  await play();
  const view = mapView.make();
  UIRoot.instance.normalUILayer.addChild(view.node);
  const loading = view.load(mapOf(1));
  await turn(0.1);
  const map = (await loading)!;
  const talk: { onEnd?: () => void; rows?: number } = {};
  const binder = {
    view,
    showChat: (_, onEnd, all) => Object.assign(talk, { onEnd, rows: all.length }),
    hideChat: () => (talk.onEnd = undefined),
    openStageBattle: vi.fn(),
    isNextStageBeyondMap: vi.fn(() => true),
  } satisfies StageActionBinder;
  const queue = new ActionEventQueue<StageActionBinder>(binder, stageActions);
  const begin = (event: number) => {
    queue.initStageQueue(dal.tploader.mapEventTpl.getMapEventByMapIdEventID(mapOf(1), event));
    queue.executeQueue();
  };
  return { view, map, talk, binder, queue, begin };
}

test('texts are read up to their last bracket, with their empty arguments', async () => {
  await play();
  const read = (written: string) => {
    const { actionName, args } = new ActionEventInfo(written);
    return [actionName, ...args];
  };
  expect(['窗口对话(0,(a), ,,2)', '开战()', '开战(1', '开战', ''].map(read)).toEqual([
    ['chatWindow', '0', '(a)', ' ', '', '2'],
    ['fight'],
    ['fight'],
    [''],
    [''],
  ]);
});

test('the keeper walks, people appear and talk, the battle opens, and opens again without the story', async () => {
  const { view, map, talk, binder, queue, begin } = await openMap();
  begin(stageId(1, 1));
  await turn(0.5);
  queue.executeQueue();
  expect([view.player.isMoving, talk.onEnd]).toEqual([true, undefined]);

  await turn(3);
  expect(view.player.tilePos).toEqual(map.getObjectByStageId(1)!.tilePos);
  expect(view.field.center).toEqual(view.player.position);
  expect([text('speaker2000_1'), talk.rows]).toEqual(['灯芯儿', 6]);
  for (let line = 0; line < 6; line++) talk.onEnd!();
  await turn(0.3);
  expect([isVisible('speaker2000_1'), talk.onEnd]).toEqual([false, undefined]);

  queue.executeQueue();
  expect([binder.openStageBattle.mock.calls.length, talk.onEnd]).toEqual([2, undefined]);
});

test.each([0.5, 1.7, 4])('a rebuild after %f s ends the story, and nothing of it comes late', async seconds => {
  const { view, talk, binder, queue, begin } = await openMap();
  begin(stageId(1, 1));
  await turn(seconds);
  const late = talk.onEnd;
  queue.clear();
  queue.push('开战()');
  late?.();
  await turn(3);
  expect([view.player.isMoving, talk.onEnd, isVisible('speaker1039_1')]).toEqual([false, undefined, false]);
  expect(binder.openStageBattle).not.toHaveBeenCalled();
});

test('actions that fail do not lock the player in', async () => {
  const { binder, queue } = await openMap();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expectError(/窗口对话/);
  vi.spyOn(binder, 'showChat').mockImplementation(() => {
    throw new Error('no window');
  });
  for (const action of ['飞升()', '出现(nobody)', '出现(stage1)', '走到(1,2,3)', '窗口对话(0,喂)', '开战()'])
    queue.push(action);
  queue.executeQueue();
  expect([warn.mock.calls.length, binder.openStageBattle.mock.calls.length]).toEqual([4, 1]);
});

test.each([true, false])('the portal opens if the next stage lies beyond the map: %s', async isBeyond => {
  const { binder, begin } = await openMap();
  binder.isNextStageBeyondMap.mockReturnValue(isBeyond);
  begin(100);
  await turn(1);
  expect(isVisible('qiehuan')).toBe(isBeyond);
});

test('a drag leaves the view to the player until the next walk, and figures go behind what stands lower', async () => {
  const { view, map } = await openMap();
  touch(320, 800, 0, -240);
  const left = { ...view.field.center };
  view.player.movePaths(view.playerFindPath(map.getObjectByStageId(2)!.tilePos).points);
  await turn(4);
  expect(view.field.center).toEqual(left);
  view.setCameraFollowPlayer();
  await turn(2);
  expect(view.field.center).toEqual(view.player.position);

  const heights = view.moveLayer.drawOrder.map(node => Math.round(node.y));
  expect(heights).toEqual(heights.toSorted((a, b) => b - a));
  expect(view.moveLayer.drawOrder).toContain(find('Player'));
});

test('of two maps the last one counts, and a missing one leaves it standing', async () => {
  const { view } = await openMap();
  expectError(/map4711/);
  const loads = [view.load(mapOf(2)), view.load(mapOf(6))];
  await turn(0.1);
  const missing = view.load(4711);
  await turn(0.1);
  expect((await Promise.all([...loads, missing])).map(map => map?.mapId)).toEqual([undefined, mapOf(6), undefined]);
  expect(['serpent', 'leakingHall', 'lampLight'].map(isVisible)).toEqual([true, false, false]);
});

test('the last map stays in sight until the ground of the next one can be shown', async () => {
  const { view } = await openMap();
  const paintMaps = holdBackMaps();
  view.load(mapOf(2));
  await turn(0.5);
  expect(view.data!.mapId).toBe(mapOf(1));
  paintMaps();
  await turn(0.1);
  expect(view.data!.mapId).toBe(mapOf(2));
});
