import { beforeEach, expect, test, vi } from 'vitest';
import { BundleDefine } from '#core/assets/BundleDefine';
import { engine, Node, type SkeletonData } from '#engine';
import { startEngine, turn } from '#testing';
import { IconEffect, SpineKit } from '.';

const data: SkeletonData = {
  parts: [],
  animations: {
    enter: { length: 0.5, tracks: {}, events: [[0.2, 'hit']] },
    stay: { length: 1, tracks: {} },
  },
};

beforeEach(() => {
  startEngine();
  engine.assets.puppet = () => data;
  for (const name of [BundleDefine.RES_BUNDLE, 'other']) engine.assets.bundles.register(name);
});

function show(): { kit: SpineKit; ended: string[] } {
  const node = new Node('effect');
  const kit = node.addComponent(SpineKit);
  engine.stage.root.addChild(node);
  const ended: string[] = [];
  kit.setCompleteCallback(({ animation }) => ended.push(animation.name));
  return { kit, ended };
}

test('it plays what its fields hold at the end of the turn, in whatever order they were set', async () => {
  const { kit, ended } = show();
  kit.animation = 'enter';
  kit.isLoop = true;
  kit.path = 'spine/x.json';
  await turn(2);
  expect(ended).toEqual([]);
  kit.isLoop = false;
  kit.animation = 'enter';
  await turn(0.6);
  expect(ended).toEqual(['enter']);
});

test('a list plays its names in order, and the last one repeats in a loop', async () => {
  const { kit, ended } = show();
  kit.path = 'spine/x';
  kit.animationList = ['enter', 'stay'];
  await turn(1.6);
  expect(ended).toEqual(['enter', 'stay']);
  kit.animationList = ['enter', 'stay'];
  kit.isLoop = true;
  await turn(5);
  expect(ended).toEqual(['enter', 'stay', 'enter']);
});

test('a loop that is named again goes on', async () => {
  const { kit } = show();
  const hit = vi.fn();
  kit.setEventCallback(hit, 'hit');
  Object.assign(kit, { path: 'spine/x', isLoop: true, animation: 'enter' });
  await turn(0.15);
  kit.animation = 'enter';
  await turn(0.1);
  expect(hit).toHaveBeenCalledTimes(1);
});

test('it tells of events by their names, and an empty animation stops it', async () => {
  const { kit, ended } = show();
  const hit = vi.fn();
  kit.setEventCallback(hit, 'hit');
  kit.path = 'spine/x';
  kit.animation = 'enter';
  await turn(0.3);
  expect(hit).toHaveBeenCalledTimes(1);
  kit.animation = '';
  await turn(1);
  kit.setEventCallback(undefined, 'hit');
  kit.animation = 'enter';
  await turn(1);
  expect(hit).toHaveBeenCalledTimes(1);
  expect(ended).toEqual(['enter']);
});

test('a path without an animation shows nothing, also once its skeleton has come', async () => {
  const { kit } = show();
  const isShownWith = async (fields: Partial<SpineKit>) => {
    Object.assign(kit, fields);
    await turn(0.1);
    return kit.node.getChildByName('puppet')?.active;
  };
  expect(await isShownWith({ path: 'spine/x' })).toBe(false);
  expect(await isShownWith({ animation: 'stay' })).toBe(true);
  expect(await isShownWith({ path: 'spine/y', animation: '' })).toBe(false);
});

test('one call plays an effect on a node, and the next one takes its place', async () => {
  const { kit } = show();
  const { node: item } = kit;
  const [first, second] = [vi.fn(), vi.fn()];
  expect(SpineKit.createOrUpdate({ item, path: 'a', animation: 'enter', completeCallback: first })).toBe(kit);
  await turn(0.1);
  SpineKit.createOrUpdate({ item, path: 'a', animation: 'enter', isI18n: true, completeCallback: second });
  await turn(1);
  expect([first, second].map(call => call.mock.calls.length)).toEqual([0, 1]);
  expect(kit.path).toBe('i18n/CN/a');
});

test("an icon's frame repeats, except for the light round something gained", () => {
  const { kit } = show();
  const effect = kit.node.addComponent(IconEffect);
  effect.spineKit = kit;
  effect.setItemEffectData('a', 'blue', undefined, 'other');
  expect(kit).toMatchObject({ path: 'a', animation: 'blue', isLoop: true, bundle: 'other' });
  effect.setItemEffectData('a', 'huode', true);
  expect(kit.isLoop).toBe(false);
});
