import { type AnyPrefab, Component, type Node } from '#engine';
import { NodePool } from './NodePool';

/**
 * Hands out instances of one prefab and takes them back, for short-lived pieces that come often: labels of a fight,
 * flying icons. Whoever takes a node gives it its parent.
 */
export class NodePoolComp extends Component {
  itemPre: AnyPrefab | undefined;
  /** How many are made in advance, when the component loads. */
  initNum = 10;
  private _pool: NodePool | undefined;

  get pool(): NodePool {
    this._pool ??= new NodePool(this.itemPre?.name ?? 'NodePool');
    return this._pool;
  }

  /** How many nodes wait in the pool. */
  get size(): number {
    return this.pool.size();
  }

  /** Takes a node from the pool, or makes one. Returns nothing only if the pool is empty and has no prefab. */
  getItem(): Node | undefined {
    return this.pool.get() ?? this.itemPre?.make().node;
  }

  putItem(node: Node): void {
    this.pool.put(node);
  }

  protected override onLoad(): void {
    const { itemPre } = this;
    if (itemPre) for (let i = 0; i < this.initNum; i++) this.pool.put(itemPre.make().node);
  }

  protected override onDestroy(): void {
    this._pool?.clear();
  }
}
