import { TelvorConfigure } from '#core/settings/TelvorConfigure';
import { onePerRun } from '#core/util/onePer';
import { remembered } from '#core/util/remembered';
import type { AnyPrefab, Node } from '#engine';
import { NodePool } from './NodePool';

const instance = onePerRun(() => new NodePoolManager());

/** The pools that several screens share, by name. */
export class NodePoolManager {
  static get instance(): NodePoolManager {
    return instance();
  }

  private readonly nodePoolMap = new Map<string, NodePool>();
  private readonly nodePoolPrefabMap = new Map<string, AnyPrefab>();

  constructor() {
    if (TelvorConfigure.Debug.framework) Object.assign(globalThis, { nodePool: this });
  }

  /** Makes a pool with some nodes in it; one that is there already stays as it is. */
  initPool(name: string, prefab: AnyPrefab, count = 5): void {
    if (this.nodePoolMap.has(name)) return;
    this.nodePoolPrefabMap.set(name, prefab);
    this.create(name, prefab, count);
  }

  get(name: string): Node {
    const node = this.getPoolByName(name).get() ?? this.nodePoolPrefabMap.get(name)?.make().node;
    if (!node) throw new Error(`NodePoolManager没有找到<${name}>对应Prefab。`);
    return node;
  }

  put(name: string, node: Node): void {
    this.getPoolByName(name).put(node);
  }

  /** Destroys what waits in the pool; its prefab stays known. */
  clear(name: string): void {
    this.nodePoolMap.get(name)?.clear();
    this.nodePoolMap.delete(name);
  }

  clearAll(): void {
    for (const name of this.nodePoolMap.keys()) this.clear(name);
  }

  getPoolByName(name: string): NodePool {
    return remembered(this.nodePoolMap, name, () => new NodePool(name));
  }

  /** Puts fresh instances into a pool. */
  create(name: string, prefab: AnyPrefab, count = 1): void {
    const pool = this.getPoolByName(name);
    for (let i = 0; i < count; i++) pool.put(prefab.make().node);
  }
}
