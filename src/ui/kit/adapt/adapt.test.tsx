import { expect, onTestFinished, test, vi } from 'vitest';
import { Configure } from '#core/settings/Configure';
import { EPlatform } from '#core/settings/EPlatform';
import { Box, Component, engine, Fill, Node, prefab } from '#engine';
import { startEngine, turn } from '#testing';
import {
  BottomADjustAdapter,
  keepInSight,
  SafeArea,
  SafeAreaAdapter,
  SafeBgAreaAdapter,
  ScaleViewTween,
  ShowLayerComp,
} from '.';

class Screen extends Component {
  nodes!: Node[];
}

const screen = prefab(Screen, f => (
  <Fill>
    <Box bindNode={f.nodes.each} top={10} height={10} add={<SafeAreaAdapter />} />
    <Box bindNode={f.nodes.each} top={10} height={10} add={<BottomADjustAdapter />} />
    <Box bindNode={f.nodes.each} top={10} height={10} add={<SafeBgAreaAdapter />} />
    <Box bindNode={f.nodes.each} bottom={10} height={10} add={<SafeAreaAdapter />} />
    <Fill bindNode={f.nodes.each} add={<SafeArea />} />
  </Fill>
));

const tops = ({ nodes, node }: Screen) => nodes.map(child => node.height / 2 - child.y - child.height / 2);

test('on a phone with a notch, what is held to the top moves below it, and backgrounds up under it', async () => {
  const { platform } = startEngine();
  platform.resize(640, 1386, 76, 56);
  const made = screen.make();
  engine.stage.root.addChild(made.node);
  await turn();
  expect(tops(made)).toEqual([86, 86, -66, 1366, 76]);
  expect(made.nodes[4].height).toBe(1386 - 76 - 56);
  platform.resize(640, 1200);
  await turn();
  expect(made.nodes[4].height).toBe(1200);
});

test.each([
  [320, 0, 320, 255],
  [120, 100, 158, 255],
  [600, 0, 582, 255],
  [-17, 0, 58, 127.5],
  [-60, 0, 58, 0],
])('the name of a place at %i, with %i covered, stands at %i', (x, margin, shownAt, opacity) => {
  startEngine();
  const place = Object.assign(new Node(), { x, scale: 0.5 });
  const name = Object.assign(new Node(), { width: 200 });
  engine.stage.root.addChild(place);
  place.addChild(name);
  keepInSight(name, margin);
  expect([name.worldPosition.x, name.opacity]).toEqual([shownAt, opacity]);
});

test('without a notch nothing moves', async () => {
  startEngine();
  const made = screen.make();
  engine.stage.root.addChild(made.node);
  await turn();
  expect(tops(made)).toEqual([10, 10, 10, 1116, 0]);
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

test('a panel swells, settles at its size and tells of it', async () => {
  startEngine();
  const made = prefab(ScaleViewTween, () => <Box scale={0.5} opacity={0} />).make();
  const settled = vi.fn();
  made.callBackEvents = [settled];
  engine.stage.root.addChild(made.node);
  made.updateScaleView();
  await turn(0.09);
  expect(made.node.scale).toBeGreaterThan(1);
  expect(settled).not.toHaveBeenCalled();
  await turn(0.1);
  expect([made.node.scale, made.node.opacity, settled.mock.calls.length]).toEqual([1, 255, 1]);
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
