import { expect, test } from 'vitest';
import { Box, Component, engine, Node, prefab } from '#engine';
import { startEngine } from '#testing';
import { NodePoolComp, NodePoolManager } from '.';

class Spark extends Component {}
const spark = prefab(Spark, () => <Box width={10} height={10} />);

test('a pool on a node makes some in advance, hands out the rest on demand and takes each back once', () => {
  startEngine();
  const node = new Node();
  const pool = node.addComponent(NodePoolComp);
  expect(pool.getItem()).toBeUndefined();
  pool.itemPre = spark;
  pool.initNum = 2;
  engine.stage.root.addChild(node);
  expect(pool.size).toBe(2);
  const taken = [pool.getItem()!, pool.getItem()!, pool.getItem()!];
  expect([new Set(taken).size, pool.size]).toEqual([3, 0]);
  node.addChild(taken[0]);
  pool.putItem(taken[0]);
  pool.putItem(taken[0]);
  expect([pool.size, taken[0].parent]).toEqual([1, undefined]);
  taken[1].destroy();
  pool.putItem(taken[1]);
  expect(pool.getItem()).toBe(taken[0]);
  pool.putItem(taken[0]);
  node.destroy();
  expect(taken[0].isValid).toBe(false);
});

test('shared pools are known by name, and a cleared one remembers its prefab', () => {
  startEngine();
  const pools = NodePoolManager.instance;
  expect(() => pools.get('spark')).toThrow('NodePoolManager没有找到<spark>对应Prefab。');
  // The failed `get` has already made an empty pool of this name, which stays as it is.
  pools.initPool('spark', spark, 3);
  expect(pools.getPoolByName('spark').size()).toBe(0);
  pools.initPool('item', spark);
  pools.create('item', spark);
  expect(pools.getPoolByName('item').size()).toBe(6);
  const node = pools.get('item');
  pools.put('item', node);
  pools.clear('item');
  expect(node.isValid).toBe(false);
  expect(pools.get('item').isValid).toBe(true);
  pools.clearAll();
  startEngine();
  expect(NodePoolManager.instance).not.toBe(pools);
});
