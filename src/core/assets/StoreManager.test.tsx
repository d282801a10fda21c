/*
 * Checks how StoreManager hands stored things out again: plain objects by their class, nodes by
 * their prefab or a chosen name, components by their class. Things go in and come out through its
 * public methods, and identity checks with toBe tell a reused thing from a new one.
 */
import { beforeEach, expect, test } from 'vitest';
import { Align, Box, Component, engine, Node, prefab, Skeleton, Sprite } from '#engine';
import { startEngine } from '#testing';
import { AssetSubAssetType, CacheManager } from './CacheManager';
import { StoreManager } from './StoreManager';

class Arrow {
  target = '';
  storeReset() {
    this.target = '';
  }
  /**
   * StoreManager.stores only calls dispose, so the object has to put itself into the store.
   */
  dispose() {
    StoreManager.store(this);
  }
}

class Mark extends Component {}
const mark = prefab(Mark, () => <Box name="Mark" width={30} height={30} />);

beforeEach(() => {
  startEngine();
});

test('stored objects come back clean, the oldest first, each once', () => {
  const [first, second] = [new Arrow(), new Arrow()];
  first.target = 'dragon';
  StoreManager.store(undefined);
  // The list names the first arrow twice, but the store refuses an object that it already holds
  // under that key. The third get therefore finds nothing and makes a new arrow.
  StoreManager.stores([first, second, first]);
  const taken = [StoreManager.get(Arrow), StoreManager.get(Arrow), StoreManager.get(Arrow)];
  expect(taken[0]).toBe(first);
  expect(taken[1]).toBe(second);
  expect([first, second]).not.toContain(taken[2]);
  expect(first.target).toBe('');
});

test('nodes of a prefab rest out of the tree and come back active', () => {
  const node = StoreManager.getNode(mark);
  engine.stage.root.addChild(node);
  node.x = 50;
  node.active = false;
  StoreManager.storeNode(node);
  expect([node.parent, node.x]).toEqual([undefined, 0]);
  expect(StoreManager.getNode(mark)).toBe(node);
  expect(node.active).toBe(true);
  expect(StoreManager.getNode(mark)).not.toBe(node);

  expect(StoreManager.getNode('mark')).toBeUndefined();
  CacheManager.cacheAsset('mark', { asset: mark, type: AssetSubAssetType.None, getAsset: () => mark });
  // The node still carries the prefab as its key from when it was taken out. The name leads
  // through CacheManager to the same prefab, and so to this node.
  StoreManager.storeNodes([node]);
  expect(StoreManager.getNode('mark')).toBe(node);
});

test('under one name, prefabs and their components do not mix', () => {
  const other = prefab(Mark, () => <Box name="Other" />);
  const node = StoreManager.getNode(mark, 'map');
  StoreManager.storeNode(node);
  // The key joins the given name with the prefab's own, so the resting node is not handed out for
  // the other prefab.
  expect(StoreManager.getNode(other, 'map').name).toBe('Other');
  expect(StoreManager.getNode(mark, 'map')).toBe(node);

  const component = node.getComponent(Mark)!;
  // This component was never taken out by itself, so it has no key of its own and rests under its
  // class.
  StoreManager.storeNode(component);
  expect(StoreManager.getNode(Mark)).toBe(component);
});

test('components rest with their nodes, skeletons do not', () => {
  const sprite = StoreManager.getNode(Sprite);
  sprite.path = 'ui/a';
  sprite.node.addComponent(Align);
  sprite.node.setSize(20, 30);
  StoreManager.storeNode(sprite);
  expect([sprite.getComponent(Align), sprite.node.width]).toEqual([undefined, 100]);
  expect(StoreManager.getNode(Sprite)).toBe(sprite);
  // The path is cleared on the way out, when getNode empties the sprite's picture, not when the
  // sprite is stored.
  expect(sprite.path).toBe('');

  const skeleton = new Node().addComponent(Skeleton);
  StoreManager.storeNode(skeleton);
  expect(skeleton.isValid).toBe(false);
});
