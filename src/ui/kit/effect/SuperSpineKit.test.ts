import { beforeEach, expect, test } from 'vitest';
import { engine, Node, type SkeletonData } from '#engine';
import { expectError, startEngine, turn } from '#testing';
import { CreateSuperSpineNode, putSpineNode, SuperSpineKit } from '.';

const data: SkeletonData = {
  parts: [{ name: 'body' }],
  animations: { stand: { length: 1, tracks: {} }, blow: { length: 1, tracks: {} } },
};

let parent: Node;
const create = (spineURL: string) =>
  CreateSuperSpineNode({ parent, bundleURL: '', spineURL, animation: 'blow', timeScale: 2 });

beforeEach(() => {
  startEngine().assets.puppet = async () => data;
  parent = new Node('layer');
  engine.stage.root.addChild(parent);
});

test('of two paths the last one is shown, and both loads settle', async () => {
  const kit = parent.addComponent(SuperSpineKit);
  expect(kit.realSpine.skeletonData).toBeUndefined();
  expect(await Promise.all([kit.updateSpinePath('one'), kit.updateSpinePath('other')])).toEqual([false, true]);
  expect(kit.realSpine.skeletonData?.skeletonAniNameList).toEqual(['stand', 'blow']);
});

test('whoever has waited for a skeleton may come too late to let it play', async () => {
  const kit = parent.addComponent(SuperSpineKit);
  await kit.updateSpinePath('one');
  parent.destroy();
  expect(() => kit.setAnimation(0, 'stand', true)).not.toThrow();
});

test('a node that was put back plays anew, without what its last user did to it', async () => {
  const ends: string[] = [];
  const first = (await create('flash'))!;
  first.realSpine.setCompleteListener(() => ends.push('first'));
  first.node.scaleX = -2;
  putSpineNode(first.node, true);
  expect(parent.children).toEqual([]);

  const second = (await create('flash'))!;
  expect(second).toBe(first);
  expect(second.node.scaleX).toBe(1);
  second.realSpine.setCompleteListener(({ animation }) => ends.push(animation.name));
  await turn(0.6);
  expect(ends).toEqual(['blow']);
});

test('a missing skeleton, or a parent that has gone, leaves no node', async () => {
  const late = create('flash');
  parent.destroy();
  expect(await late).toBeUndefined();

  parent = new Node('layer');
  engine.assets.puppet = () => undefined;
  expectError('cannot be loaded');
  expect(await create('nothing')).toBeUndefined();
  expect(parent.children).toEqual([]);
});

test('writing stays readable in a mirrored layer', async () => {
  engine.assets.puppet = () => ({ ...data, parts: [{ name: 'body' }, { name: 'word', isWriting: true }] });
  parent.scaleX = -1;
  const { node } = (await create('seal'))!;
  const facings = () => node.children[0].children.map(part => part.scaleX);
  await turn(0.1);
  expect(facings()).toEqual([1, -1]);
  node.scaleX = -1;
  await turn(0.1);
  expect(facings()).toEqual([1, 1]);
});
