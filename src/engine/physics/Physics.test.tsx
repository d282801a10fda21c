import { expect, test, vi } from 'vitest';
import { Box, type Children, Component, engine, prefab, type Vec2 } from '#engine';
import { expectError, find, startEngine, turn } from '#testing';
import { BoxCollider, CircleCollider, Collider, LineCollider, PhysicsWorld, PolygonCollider, RigidBody } from '.';

const GROUND = 3;
const HAZARD = 4;

/** The world is moved and scaled, as on a screen; its ground ends at y = 0. */
function show(things: Children): PhysicsWorld {
  startEngine();
  const ground = <BoxCollider size={{ width: 2000, height: 100 }} tag={GROUND} />;
  const world = prefab(PhysicsWorld, () => (
    <Box x={70} y={300} scale={0.5}>
      <RigidBody name="ground" type="static" y={-50} add={ground} />
      {things}
    </Box>
  )).make();
  engine.stage.root.addChild(world.node);
  return world;
}

const ball = (name: string, x: number, y: number) => (
  <RigidBody name={name} x={x} y={y} add={<CircleCollider radius={10} />} />
);
const body = (name: string) => find(name).getComponent(RigidBody)!;
const collider = (name: string) => find(name).getComponent(Collider)!;
const path = (...places: [number, number][]): Vec2[] => places.map(([x, y]) => ({ x, y }));
const expectAt = (name: string, y: number) => expect(Math.abs(find(name).y - y), name).toBeLessThan(1.5);

function tagsMet(name: string): number[] {
  const tags: number[] = [];
  collider(name).onContact = other => tags.push(other.tag);
  return tags;
}

test('a body falls, passes a sensor and rests on the ground; it hears of each once', async () => {
  show([
    <Box y={100}>{ball('ball', 0, 400)}</Box>,
    <RigidBody type="static" y={200} add={<CircleCollider radius={40} sensor={true} tag={HAZARD} />} />,
  ]);
  const tags = tagsMet('ball');
  await turn(0.5);
  expect(body('ball').velocity.y).toBeCloseTo(-490);
  await turn(1.5);
  expectAt('ball', 10 - 100);
  expect(tags).toEqual([HAZARD, GROUND]);
});

test('colliders are scaled and mirrored with their node, and a hollow outline stays hollow', async () => {
  const cup = path([0, 0], [0, 100], [20, 100], [20, 20], [80, 20], [80, 100], [100, 100], [100, 0]);
  const slab = <BoxCollider size={{ width: 50, height: 50 }} offset={{ x: 25, y: 25 }} />;
  show([
    <RigidBody type="static" x={400} scaleX={-2} scaleY={2} add={<PolygonCollider points={cup} />} />,
    <RigidBody name="slab" type="static" scaleX={-1} add={slab} />,
    <RigidBody type="static" x={-300} add={<PolygonCollider points={path([0, 0], [20, 0], [40, 0])} />} />,
    [ball('inCup', 300, 300), ball('onRim', 220, 300), ball('onSlab', -25, 300), ball('beside', 25, 300)],
    ball('onNothing', -300, 300),
  ]);
  await turn(1.5);
  for (const [name, y] of Object.entries({ inCup: 50, onRim: 210, onSlab: 60, beside: 10, onNothing: 10 })) {
    expectAt(name, y);
  }
  find('slab').scaleY = 0.5;
  await turn(1);
  expectAt('onSlab', 35);
  body('slab').enabled = false;
  await turn(1);
  expectAt('onSlab', 10);
});

test('a drawn line falls as one body and keeps off what comes from above', async () => {
  const roof = path([-80, 0], [-80, 80], [-80, 80], [0, 80], [80, 80], [80, 0]);
  show([<RigidBody name="line" y={60} add={<LineCollider points={roof} thickness={10} />} />, ball('stone', 0, 400)]);
  const tags = tagsMet('ground');
  await turn(2);
  expectAt('line', 5);
  expectAt('stone', 100);
  expect(tags).toHaveLength(1);
});

test('several colliders make one body, which tips over its heavier end', async () => {
  const ends = [
    <CircleCollider radius={10} offset={{ x: -50, y: 0 }} />,
    <CircleCollider radius={30} offset={{ x: 50, y: 0 }} />,
  ];
  show(<RigidBody name="club" y={100} add={ends} />);
  await turn(3);
  expect(find('club').angle).toBeCloseTo((Math.asin(20 / 100) * 180) / Math.PI, 0);
});

test.each([
  [true, 'pushes'],
  [false, 'passes'],
])('with bullet = %s a fast body %s a thin line that can move', async (bullet, outcome) => {
  const line = <LineCollider points={path([0, -100], [0, 100])} thickness={4} density={50} />;
  const world = show([<RigidBody name="line" y={300} add={line} />, ball('bee', -200, 300)]);
  world.gravity = { x: 0, y: 0 };
  Object.assign(body('bee'), { bullet, velocity: { x: 4800, y: 0 } });
  await turn(0.2);
  expect(find('bee').x < find('line').x ? 'pushes' : 'passes').toBe(outcome);
});

test('a sleeping body stays where code puts it until it is woken; a group passes through itself', async () => {
  show([ball('dog', 0, 200), ball('stone', 0, 300), ball('bee', 100, 10), ball('otherBee', 100, 100)]);
  for (const name of ['bee', 'otherBee']) collider(name).group = 1;
  body('dog').sleep();
  await turn(1);
  expect(find('dog').position).toEqual({ x: 0, y: 200 });
  expectAt('stone', 220);
  expectAt('otherBee', 10);
  find('dog').x = -100;
  body('dog').wakeUp();
  await turn(1);
  expect(find('dog').x).toBeCloseTo(-100);
  expectAt('dog', 10);
  expectAt('stone', 10);
});

test('a force acts for one step, and a disabled world stands still', async () => {
  const square = <BoxCollider size={{ width: 50, height: 50 }} density={2} />;
  const world = show(<RigidBody name="box" y={300} gravityScale={0} add={square} />);
  body('box').applyForce({ x: 600, y: 0 });
  body('box').applyForce({ x: 600, y: 0 });
  await turn(1);
  expect(body('box').velocity.x).toBeCloseTo(10);
  world.enabled = false;
  await turn(1);
  expect(find('box').x).toBeCloseTo(10);
});

test('the same start ends alike at every frame rate', () => {
  const outcomes = [20, 60, 144].map(rate => {
    const line = <LineCollider points={path([-60, 0], [0, 70], [90, 30])} />;
    const world = show([<RigidBody name="line" y={80} add={line} />, ball('bee', -200, 60)]);
    world.events.on('step', () => body('bee').applyForce({ x: 100, y: 120 }));
    for (let frame = 0; frame < 2 * rate; frame++) engine.frame(1 / rate);
    return [find('line').position, find('line').angle, find('bee').position];
  });
  expect(outcomes[0][1]).not.toBe(0);
  expect(outcomes).toEqual([outcomes[0], outcomes[0], outcomes[0]]);
});

test('a listener may fail, destroy its own body, or the whole world', async () => {
  const world = show([ball('failing', -100, 50), ball('bursting', 0, 50), ball('last', 100, 400)]);
  const tags = tagsMet('ground');
  expectError('A contact of');
  collider('failing').onContact = () => {
    throw new Error('broken');
  };
  collider('bursting').onContact = () => find('bursting').destroy();
  await turn(0.5);
  expect(tags).toHaveLength(2);
  const end = vi.fn(() => world.node.destroy());
  collider('last').onContact = end;
  await turn(1);
  expect(end).toHaveBeenCalledTimes(1);
  expect(engine.clock.pending).toBe(0);
});

test('a body outside any world says so', () => {
  class Stray extends Component {}
  startEngine();
  expectError('no PhysicsWorld');
  engine.stage.root.addChild(prefab(Stray, () => ball('stray', 0, 0)).make().node);
});
