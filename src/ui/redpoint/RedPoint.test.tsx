import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { Box, engine, prefab } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import { RedDot } from '../kit/look';
import { RedPointComponent } from '../kit/RedPointComponent';
import { TabListComp } from '../kit/tab';
import { RedPointCompBase } from './RedPointCompBase';
import { redPointHub } from './redPointHub';

let red: Set<string>;
let asked: string[];

class Listed extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const key = this.typeStrList.join('-');
    asked.push(key);
    if (red.has(key)) for (let i = 0; i < 3; i++) this.callRedPoint();
  }
}

class Broken extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    this.callRedPoint();
    throw new Error('No data');
  }
}

beforeEach(() => {
  red = new Set();
  asked = [];
  startEngine();
  dal.compose({ redPoint: redPointHub({ mail: Listed, friend: Listed, miniGame: Listed, broken: Broken }) });
  dal.init();
  return () => dal.compose({});
});

async function announce(...keys: string[]): Promise<void> {
  dal.redPoint.updateRedPoint(keys);
  await turn(0.2);
}

const dotted = (keys: readonly string[]) => prefab(RedPointComponent, () => <RedDot keys={keys} />);

async function place(...keys: string[]) {
  const badge = dotted(keys).make();
  engine.stage.root.addChild(badge.node);
  await turn();
  const told: boolean[] = [];
  badge.clickEvents.push(isShown => told.push(isShown));
  asked = [];
  return { badge, told, isLit: () => badge.redPointIcon.active };
}

test('a burst of announcements is told once, after the last, with each key once', async () => {
  const heard: (readonly string[])[] = [];
  dal.redPoint.eventRedPointEvent.attach(keys => heard.push(keys));
  for (const keys of [['mail'], ['friend', 'mail'], []]) {
    dal.redPoint.updateRedPoint(keys);
    await turn(0.1);
  }
  dal.onServerDisconnect();
  expect(heard).toEqual([]);
  await turn(0.05);
  await announce();
  expect(heard).toEqual([['mail', 'friend']]);
});

test('what is announced while the badges are told is not lost', async () => {
  const { told } = await place('friend');
  dal.redPoint.eventRedPointEvent.once(() => dal.redPoint.updateRedPoint(['friend']));
  await announce('mail');
  await turn(0.2);
  expect(told).toEqual([false]);
});

test.each([
  [['mail', 'friend'], 'friend', ['mail', 'friend'], [false]],
  [['mail-1', 'friend'], 'friend', ['mail-1'], [true]],
  [['friend-apply'], 'friend', ['friend-apply'], [false]],
  [['friend-mail'], 'mail', ['friend-mail'], [false]],
  [['friend'], 'friend-apply', [], []],
  [['friend'], 'Friend', [], []],
  [[], 'friend', [], []],
])('a badge of %j that hears "%s" asks %j and tells %j', async (keys, announced, questions, results) => {
  const { told } = await place(...keys);
  red.add('mail-1');
  await announce(announced);
  expect([asked, told]).toEqual([questions, results]);
});

test('a badge follows its keys while it is hidden, and no longer once it is destroyed', async () => {
  const { badge, isLit } = await place('mail');
  badge.node.active = false;
  red.add('mail');
  await announce('mail');
  expect(isLit()).toBe(true);
  badge.typeList = ['friend'];
  expect([isLit(), badge.isShow, isLit()]).toEqual([true, false, false]);
  badge.node.destroy();
  await turn();
  expect(dal.redPoint.eventRedPointEvent.listenerCount).toBe(0);
});

test('without keys a badge shows its default, and with an empty key nothing', async () => {
  const { badge, isLit } = await place();
  expect([isLit(), new RedPointComponent().isDefaultShow]).toEqual([false, true]);
  badge.isDefaultShow = true;
  expect([badge.isShow, isLit()]).toEqual([false, true]);
  badge.updateTypeList(['']);
  expect(isLit()).toBe(false);
});

test('an unknown prefix warns, a checker that throws is dark, and the other keys are still asked', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  onTestFinished(() => warn.mockRestore());
  expectError('"broken-7"');
  const { badge } = await place();
  badge.updateTypeList(['Mail-1', '-x', 'broken-7', 'mail']);
  expect([badge.redPointIcon.active, asked, warn.mock.calls]).toEqual([false, ['mail'], [['找不到红点文件', 'Mail']]]);
});

test('screens reach a checker by its prefix', () => {
  expect(dal.redPoint.mail).toBeInstanceOf(Listed);
  expect(dal.redPoint.miniGame()).toBeInstanceOf(Listed);
});

test('a tab shows its dot only while it is neither selected nor locked', async () => {
  const redPointTypeList = ['mail'];
  const items = [
    { key: 'first', redPointTypeList },
    { key: 'second', redPointTypeList },
    { key: 'locked', redPointTypeList, interactable: false },
    { key: 'plain' },
  ];
  const tabs = prefab(TabListComp, () => <Box width={600} height={60} add={<TabListComp items={items} />} />).make();
  engine.stage.root.addChild(tabs.node);
  tabs.selectedKey = 'first';
  const lit = () =>
    items
      .map(({ key }) => key)
      .filter(key => tabs.getTabComp(key)!.node.getChildByPath('RedPointComponent/RedPointIcon')!.activeInHierarchy);
  await turn();
  expect(lit()).toEqual([]);
  red.add('mail');
  await announce('mail');
  expect(lit()).toEqual(['second']);
  tabs.selectedKey = 'second';
  await turn();
  expect(lit()).toEqual(['first']);
});
