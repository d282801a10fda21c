import { expect, test, vi } from 'vitest';
import { engine, type SkeletonData } from '#engine';
import { startEngine, turn } from '#testing';
import type { DiamondMap } from '../grid/DiamondMap';
import { FramerManager, STEP } from './FramerManager';
import { mapSpineNpcObject } from './MapFigureView';
import { MapNpcs } from './MapNpcs';
import { MapPlayerObject } from './MapPlayerObject';

async function figureWith(...names: string[]) {
  startEngine();
  const animations: SkeletonData['animations'] = Object.fromEntries(
    names.map(name => [name, { length: 0.5, tracks: {} }]),
  );
  engine.assets.puppet = () => ({ parts: [], animations });
  const framers = new FramerManager();
  const figure = new MapPlayerObject(mapSpineNpcObject.make(), framers);
  engine.stage.root.addChild(figure.target);
  await figure.loadSpineAsset('figure');
  return { figure, framers };
}

test.each([30, 60, 144])('a walk takes the same time at %i frames a second, and ends on its last point', async rate => {
  const { figure, framers } = await figureWith('stand', 'walk');
  const { position } = figure;
  const onArrive = vi.fn();
  figure.movePaths(
    [
      { x: 0, y: 0 },
      { x: 25, y: 0 },
      { x: 25, y: 565 },
    ],
    onArrive,
  );
  let frames = 0;
  for (; figure.isMoving; frames++) framers.update(1 / rate);
  expect([frames, position, figure.target.position]).toEqual([rate, { x: 25, y: 565 }, { x: 25, y: 565 }]);
  expect([onArrive.mock.calls.length, figure.view.skeleton.animation]).toEqual([1, 'stand']);
});

test.each([
  [{ x: 0, y: 50 }, ['walk', 'walk2'], 'walk2', 1],
  [{ x: 0, y: 50 }, ['walk'], 'walk', 1],
  [{ x: -50, y: 0 }, ['walk', 'walk2'], 'walk', -1],
  [{ x: -30, y: 50 }, ['walk', 'walk2'], 'walk2', -1],
  [{ x: 0, y: -50 }, ['walk', 'walk2'], 'walk', 1],
])('towards %o a figure that knows %o plays %s and faces %i', async (goal, names, played, facing) => {
  const { figure } = await figureWith('stand', ...names);
  figure.movePaths([goal]);
  expect([figure.view.skeleton.animation, figure.animScaleX]).toEqual([played, facing]);
});

test('an empty path arrives at once; a walk that is stopped never does', async () => {
  const { figure, framers } = await figureWith('stand', 'walk');
  const heard: unknown[] = [];
  figure.evtMoving.attach(isMoving => heard.push(isMoving));
  figure.movePaths([], () => heard.push('there'));
  figure.movePaths([{ x: 100, y: 0 }], () => heard.push('far'));
  framers.update(STEP);
  figure.stop();
  framers.update(1);
  expect([heard, figure.position.x]).toEqual([['there', true, false], 10]);
});

test('framers run from the last one, keep their first callback, and may unbind each other', () => {
  const framers = new FramerManager();
  const [first, second, third] = [{}, {}, {}];
  const calls: string[] = [];
  framers.bindFramer(first, () => calls.push('first'));
  framers.bindFramer(first, () => calls.push('ignored'));
  framers.bindFramer(second, () => calls.push('second'));
  framers.bindFramer(third, () => {
    calls.push('third');
    framers.unbindFramer(second);
  });
  framers.update(STEP);
  expect(calls).toEqual(['third', 'first']);
});

test.each([
  [0.3, 1],
  [0.4, 0],
])('a touch of %f s is %i click', async (seconds, clicks) => {
  const { figure } = await figureWith('stand');
  const onClick = vi.fn();
  figure.onClick = onClick;
  engine.input.touchStart(1, 10, 60);
  await turn(seconds);
  engine.input.touchEnd(1);
  expect(onClick).toHaveBeenCalledTimes(clicks);
});

test('a figure of the story appears with its name once its pictures are there', async () => {
  const { assets, stage } = startEngine();
  assets.puppet = () => ({ parts: [{ name: 'body', picture: 'body' }], animations: {} });
  assets.makeReady = () => false;
  const map = { tile2Map: tile => tile } as DiamondMap;
  const { target } = new MapNpcs(stage.root, new FramerManager(), map).creatSpine('guest', 'guest', { x: 0, y: 0 });
  await turn(1);
  expect(target.opacity).toBe(0);
  assets.makeReady = () => true;
  await turn(0.5);
  expect(target.opacity).toBe(255);
});
