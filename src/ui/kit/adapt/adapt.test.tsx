import { expect, test, vi } from 'vitest';
import { Box, engine, Fill, Node, prefab } from '#engine';
import { startEngine, turn } from '#testing';
import { keepInSight, SafeArea, ScaleViewTween } from '.';

test('a safe area keeps out of the notch, also after the screen has changed', async () => {
  const { platform } = startEngine();
  platform.resize(640, 1386, 76, 56);
  const { node } = prefab(SafeArea, () => <Fill add={<SafeArea />} />).make();
  engine.stage.root.addChild(node);
  await turn();
  const { y, height } = node.worldBox;
  expect([y, height]).toEqual([56, 1386 - 76 - 56]);
  platform.resize(640, 1200);
  await turn();
  expect(node.height).toBe(1200);
});

test.each([
  [200, 320, 0, 320, 255],
  [200, 120, 100, 158, 255],
  [200, 600, 0, 582, 255],
  [200, -17, 0, 58, 127.5],
  [200, -60, 0, 58, 0],
  [500, 20, 0, 133, 255],
  [500, -17, 0, 133, 127.5],
])(
  'a name of %i for a place at %i, with %i covered on the left, stands at %i',
  (width, x, margin, shownAt, opacity) => {
    startEngine();
    const place = Object.assign(new Node(), { x, scale: 0.5 });
    const name = Object.assign(new Node(), { width });
    engine.stage.root.addChild(place);
    place.addChild(name);
    keepInSight(name, { left: margin, right: 0 });
    expect([name.worldPosition.x, name.opacity]).toEqual([shownAt, opacity]);
  },
);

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
