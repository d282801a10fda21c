import { expect, test } from 'vitest';
import { engine, Node, Particles } from '#engine';
import { startEngine, turn } from '#testing';

function sparks(fields: Partial<Particles>): Particles {
  startEngine();
  const node = new Node('sparks');
  const made = Object.assign(node.addComponent(Particles), { rate: 60, life: [0.5, 0.5], ...fields });
  engine.stage.root.addChild(node);
  return made;
}

test('particles come at their rate, and fade out by themselves after the stop', async () => {
  const made = sparks({});
  await turn(1);
  expect(made.flying.length).toBeGreaterThan(28);
  expect(made.flying.length).toBeLessThan(32);
  made.stop();
  await turn(0.3);
  expect(made.flying.length).toBeGreaterThan(0);
  expect(made.flying[0].opacity).toBeLessThan(0.5);
  await turn(0.3);
  expect(made.flying).toHaveLength(0);
  expect(engine.clock.pending).toBe(0);
  made.restart();
  await turn(0.1);
  expect(made.flying.length).toBeGreaterThan(0);
});

test('a burst ends by itself, and hiding ends everything', async () => {
  const made = sparks({ duration: 0.1, life: [5, 5] });
  await turn(1);
  expect(made.flying.length).toBeGreaterThan(4);
  expect(made.flying.length).toBeLessThan(9);
  made.node.active = false;
  expect(made.flying).toHaveLength(0);
  expect(engine.clock.pending).toBe(0);
});

test('particles stay where they were set free, unless they follow', async () => {
  const still = { speed: [0, 0], life: [9, 9], duration: 0.1 } as const;
  const staying = sparks(still);
  await turn(0.2);
  staying.node.x = 100;
  await turn();
  expect(staying.flying[0].x).toBeCloseTo(-100);
  const following = sparks({ ...still, follow: true });
  await turn(0.2);
  following.node.x = 100;
  await turn();
  expect(following.flying[0].x).toBeCloseTo(0);
});
