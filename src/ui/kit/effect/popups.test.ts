import { beforeEach, expect, test, vi } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine, Label, Node, type SkeletonData } from '#engine';
import { startEngine, tap, text, turn } from '#testing';
import { toggelComp } from '../tab/ToggelComp';
import { WindowKit } from '../WindowKit';
import { CloudLoadingComp, PowerChangeItem, PowerChangeTips, VipUpgradeWindow } from '.';

beforeEach(() => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  engine.assets.bundles.register(BundleDefine.RES_BUNDLE);
  WindowKit.instance = new WindowKit([], { restart: () => {}, end: () => {} });
});

const tips = () => UIRoot.instance.tipsUILayer.children.filter(node => node.name !== 'resAniLayer');

test('the clouds tell when they hide the screen, and vanish at their end', async () => {
  const clouds: SkeletonData = { parts: [], animations: { '*': { length: 1, tracks: {}, events: [[0.5, 'cx']] } } };
  engine.assets.puppet = () => clouds;
  const eventAnimationFinished = new Event();
  const hidden = vi.fn();
  eventAnimationFinished.attach(hidden);
  dal.compose({});
  Object.assign(dal, { reclaim: { eventAnimationFinished } });
  CloudLoadingComp.open();
  await turn(0.6);
  expect([hidden.mock.calls.length, tips().length]).toEqual([1, 1]);
  await turn(0.5);
  expect(tips()).toEqual([]);
});

const strip = () => {
  const node = new Node();
  engine.stage.root.addChild(node);
  return node.addComponent(PowerChangeItem);
};

test.each([
  ['3', '5', 0.52, 181],
  ['3', '3', 0.52, 121],
  [undefined, '1', 0.52, 61],
  ['9', undefined, 0.52, -299],
])('a digit rolls from %s to %s after its turn', async (before, after, delay, place) => {
  const item = strip();
  item.updateView(before, after, 3, 5, 3);
  const start = item.node.y;
  expect(start).toBe(before ? 30 * Number(before) - 269 : -299);
  await turn(delay - 0.05);
  expect(item.node.y).toBe(start);
  await turn(0.9);
  expect(item.node.position).toEqual({ x: -20, y: place });
});

test('one of the first digits that do not change stands still', async () => {
  const item = strip();
  item.updateView('4', '4', 2, 5, 3);
  await turn(2);
  expect(item.node.y).toBe(-149);
});

/** The digit that each strip shows in the end. */
const digitsOf = (node: Node) =>
  node
    .getComponentsInChildren(PowerChangeItem)
    .map(item => item.node.getComponentsInChildren(Label)[(item.node.y + 269) / 30]?.text ?? '');

test.each([
  [9_987, 12_345, '12345', '2358'],
  [10_000, 9_999, '9999', '1'],
  [128_640, 127_000, '127000', '1640'],
])(
  'the power rolls from %i to %i, and lets the next popup come when it goes',
  async (oldPower, newPower, digits, change) => {
    const finish = vi.fn();
    PowerChangeTips.show({ oldPower, newPower, finish });
    await turn(1.6);
    expect(digitsOf(tips()[0]).join('')).toBe(digits);
    expect(text(tips()[0]).endsWith(` ${change}`)).toBe(true);
    expect(finish).not.toHaveBeenCalled();
    await turn(1);
    expect([tips().length, finish.mock.calls.length]).toEqual([0, 1]);
  },
);

test('the power gives way to a window that opens over it', async () => {
  WindowKit.instance.PushView(toggelComp);
  await turn(0.1);
  PowerChangeTips.show({ oldPower: 1, newPower: 2, finish: vi.fn() });
  await turn(0.5);
  expect(tips()).toHaveLength(1);
  WindowKit.instance.PushView(toggelComp);
  await turn(0.5);
  expect(tips()).toEqual([]);
});

test('a new VIP level says first what is new', async () => {
  await loadTables({
    vipReward: [
      { id: 1, privilge: '一\\n二' },
      { id: 2, privilge: '一\\n三\\n二\\n四' },
    ],
  });
  const finish = vi.fn();
  VipUpgradeWindow.show({ lv: 2, finish });
  await turn(0.3);
  const window = tips()[0].getComponent(VipUpgradeWindow)!;
  expect(window.list.map(({ isNew, str }) => (isNew ? `${str}!` : str))).toEqual(['三!', '四!', '一', '二']);
  expect([window.oldVipLv, window.newVipLv].map(sprite => sprite.path)).toEqual(['icon/vip/1', 'icon/vip/2']);
  tap('BtnClose');
  expect([tips().length, finish.mock.calls.length]).toEqual([0, 1]);
});
