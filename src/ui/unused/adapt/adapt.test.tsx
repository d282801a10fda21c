import { expect, onTestFinished, test, vi } from 'vitest';
import { Configure } from '#core/settings/Configure';
import { EPlatform } from '#core/settings/EPlatform';
import { Box, Component, engine, Fill, type Node, prefab } from '#engine';
import { startEngine, turn } from '#testing';
import { BottomADjustAdapter, SafeAreaAdapter, SafeBgAreaAdapter } from './SafeAreaAdapter';
import { ShowLayerComp } from './ShowLayerComp';

class Screen extends Component {
  nodes!: Node[];
}

const screen = prefab(Screen, f => (
  <Fill>
    <Box bindNode={f.nodes.each} top={10} height={10} add={<SafeAreaAdapter />} />
    <Box bindNode={f.nodes.each} top={10} height={10} add={<BottomADjustAdapter />} />
    <Box bindNode={f.nodes.each} top={10} height={10} add={<SafeBgAreaAdapter />} />
    <Box bindNode={f.nodes.each} bottom={10} height={10} add={<SafeAreaAdapter />} />
  </Fill>
));

const tops = ({ nodes, node }: Screen) => nodes.map(child => node.height / 2 - child.y - child.height / 2);

test('on a phone with a notch, what is held to the top moves below it, and backgrounds up under it', async () => {
  const { platform } = startEngine();
  platform.resize(640, 1386, 76, 56);
  const made = screen.make();
  engine.stage.root.addChild(made.node);
  await turn();
  expect(tops(made)).toEqual([86, 86, -66, 1366]);
});

test('without a notch nothing moves', async () => {
  startEngine();
  const made = screen.make();
  engine.stage.root.addChild(made.node);
  await turn();
  expect(tops(made)).toEqual([10, 10, 10, 1116]);
});

test('in the mini-game a screen keeps clear of the platform menu, too', async () => {
  const usual = Configure.platform;
  onTestFinished(() => void Object.assign(Configure, { platform: usual }));
  Object.assign(Configure, { platform: EPlatform.WECHAT_GAME });
  const wx = {
    getMenuButtonBoundingClientRect: () => ({ top: 24 }),
    getSystemInfoSync: () => ({ windowWidth: 320, screenHeight: 700, safeArea: { top: 30, height: 650 } }),
  };
  vi.stubGlobal('wx', wx);
  onTestFinished(() => void vi.unstubAllGlobals());
  startEngine().platform.resize(640, 1400, 60);
  const { node } = prefab(SafeAreaAdapter, () => <Fill add={<SafeAreaAdapter />} />).make();
  engine.stage.root.addChild(node);
  await turn();
  const { y, height } = node.worldBox;
  expect([y, 1400 - y - height]).toEqual([40, 108]);
});

test('an adapter on a node that is held to nothing only warns', () => {
  startEngine();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const made = prefab(SafeAreaAdapter, () => <Box y={5} />).make();
  engine.stage.root.addChild(made.node);
  expect(warn).toHaveBeenCalledWith('需要设置widget组件才生效');
  expect(made.node.y).toBe(5);
  warn.mockRestore();
});

test('a layer shows as long as somebody asks for it', async () => {
  startEngine();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { node } = prefab(ShowLayerComp, () => <Box active={false} />).make();
  const layer = node.getComponent(ShowLayerComp)!;
  engine.stage.root.addChild(node);
  const after = async (act: () => void) => {
    act();
    await turn();
    return node.active;
  };
  const start = () => layer.onShowStart('test');
  const finish = () => layer.onShowFinish('test');
  expect(await after(() => [start(), finish()])).toBe(false);
  expect(await after(() => [start(), start(), finish()])).toBe(true);
  expect(await after(finish)).toBe(false);
  expect(warn).not.toHaveBeenCalled();
  expect(await after(finish)).toBe(false);
  expect(warn).toHaveBeenCalledTimes(1);
  layer.onShowStart('test', true);
  expect(node.active).toBe(true);
  expect(await after(() => [start(), layer.onShowCancelAll()])).toBe(false);
  warn.mockRestore();
});
