import { expect, test, vi } from 'vitest';
import { Component, engine, Node, stopTweens, tween } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import { type Easing, easingOf } from './easing';

function place(name = 'moved'): Node {
  const node = new Node(name);
  engine.stage.root.addChild(node);
  return node;
}

test('steps follow each other to the second, and start from where the target is', async () => {
  startEngine();
  const node = place();
  const done = vi.fn();
  tween(node).delay(0.5).to(1, { x: 100, opacity: 55 }).by(0.5, { x: -40 }).call(done).start();
  node.x = 20;
  await turn(1);
  expect(node.x).toBeCloseTo(60, 5);
  expect(node.opacity).toBeCloseTo(155, 5);
  await turn(1);
  expect(node.x).toBe(60);
  expect(done).toHaveBeenCalledTimes(1);
  expect(engine.tweens.count).toBe(0);
});

test('a tween started by a timer ends its length after it', async () => {
  startEngine();
  const node = place();
  engine.clock.after(1, () => tween(node).to(1, { x: 100 }).start());
  await turn(1.5);
  expect(node.x).toBeCloseTo(50, 4);
});

test('repeats some times, for ever, and without taking time', async () => {
  startEngine();
  const node = place();
  const calls = vi.fn();
  tween(node).by(0.1, { angle: 10 }).call(calls).repeat(3).start();
  tween(node).by(0.25, { x: 1 }).repeat().start();
  const each = vi.fn();
  tween(node).call(each).repeat().start();
  await turn(1);
  expect(node.angle).toBeCloseTo(30, 5);
  expect(calls).toHaveBeenCalledTimes(3);
  expect(node.x).toBeCloseTo(4, 4);
  expect(each.mock.calls.length).toBeLessThanOrEqual(120);
  expect(engine.tweens.count).toBe(2);
});

test('parallel parts of other targets end together, and each may be stopped', async () => {
  startEngine();
  const [a, b, c] = [place('a'), place('b'), place('c')];
  const after = vi.fn();
  tween(a)
    .parallel(tween(b).to(1, { x: 10 }), tween(c).to(2, { x: 10 }))
    .call(after)
    .start();
  await turn(0.5);
  stopTweens(c);
  expect(after).not.toHaveBeenCalled();
  await turn(0.5);
  expect(after).toHaveBeenCalledTimes(1);
  expect(b.x).toBe(10);
  expect(c.x).toBeCloseTo(2.5, 5);
});

test('ends with a destroyed node or component, and says how it ended', async () => {
  startEngine();
  class Panel extends Component {
    amount = 0;
  }
  const node = place();
  const panel = node.addComponent(Panel);
  const late = vi.fn();
  const broken = tween(panel).to(1, { amount: 100 }).call(late).start().finished;
  const whole = tween({ amount: 0 }).to(1, { amount: 1 }).start().finished;
  await turn(0.5);
  node.destroy();
  await turn(1);
  expect(await Promise.all([broken, whole])).toEqual([false, true]);
  expect(panel.amount).toBeCloseTo(50, 4);
  expect(late).not.toHaveBeenCalled();
});

test('colours are mixed by channel', async () => {
  startEngine();
  const target = { tint: 0xff0000, amount: 0 };
  tween(target).to(1, { tint: 0x0000ff }).start();
  await turn(0.25);
  expect(target.tint).toBe(0xbf0040);
  await turn(0.75);
  expect(target.tint).toBe(0x0000ff);
});

test('a failing callback is logged and harms no other tween', async () => {
  startEngine();
  const errors = expectError('A tween of root/moved failed:');
  const node = place();
  tween(node)
    .run(1, () => {
      throw new Error('broken');
    })
    .start();
  tween(node).to(1, { x: 5 }).start();
  await turn(1);
  expect(errors).toHaveLength(1);
  expect(node.x).toBe(5);
});

test.each<[Easing, number]>([
  ['linear', 0.5],
  ['quadIn', 0.25],
  ['quadOut', 0.75],
  ['sineInOut', 0.5],
  ['cubicOut', 0.875],
  ['backOut', 1.0876975],
  ['elasticOut', 1.015625],
  ['bounceOut', 0.765625],
])('%s is at %f half way', (easing, half) => {
  const ease = easingOf(easing);
  expect(ease(0)).toBeCloseTo(0, 9);
  expect(ease(1)).toBeCloseTo(1, 9);
  expect(ease(0.5)).toBeCloseTo(half, 6);
});
