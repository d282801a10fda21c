import { Align, type Component, type ComponentClass, Node, Prefab, Skeleton, Sprite } from '#engine';
import { onePerRun } from '../util/onePer';
import { CacheManager } from './CacheManager';

/** An object that can rest in the store. */
export interface Storable {
  /** Clears its state, as if it were new. */
  storeReset(): void;
}

/** The key under which a thing is stored: its class, its prefab, or a name that the caller has chosen. */
type StoreKey = object | string;

const objects = onePerRun(() => new Map<StoreKey, object[]>());
/** The keys under which nodes and components were taken out. */
const storeNames = new WeakMap<Node | Component, StoreKey>();

/** Keeps short-lived objects and nodes for their next use, and gives back the oldest first. */
export const StoreManager = {
  /** A stored object of that class, or a new one. */
  get<T extends object>(type: new () => T): T {
    return (StoreManager.getStoreObject(type) as T | undefined) ?? new type();
  },

  store(object: Storable | undefined): void {
    if (!object) return;
    StoreManager.addStoreObject(object, object.constructor);
    object.storeReset();
  },

  /** Disposes of everything in the list and leaves it empty. */
  stores(list: { dispose(): void }[]): void {
    while (list.length > 0) list.shift()!.dispose();
  },

  getNode,

  storeNode(thing: Node | Component | undefined): void {
    if (!thing) return;
    if (thing instanceof Node) {
      StoreManager.resetNodeAttributes(thing);
      StoreManager.addStoreObject(thing, storeNames.get(thing) ?? Node);
      return;
    }
    if (thing instanceof Skeleton) {
      thing.node.remove();
      thing.destroy();
      return;
    }
    thing.getComponent(Align)?.destroy();
    StoreManager.resetNodeAttributes(thing.node, true);
    StoreManager.addStoreObject(thing, storeNames.get(thing) ?? thing.constructor);
  },

  storeNodes(things: readonly (Node | Component | undefined)[]): void {
    for (const thing of things) StoreManager.storeNode(thing);
  },

  /** Takes the oldest stored thing out. */
  getStoreObject(key: StoreKey): object | undefined {
    return objects().get(key)?.shift();
  },

  /** Stores an object. Returns false if it was there already. */
  addStoreObject(object: object, key: StoreKey): boolean {
    const stored = objects().get(key) ?? [];
    if (stored.includes(object)) return false;
    objects().set(key, [...stored, object]);
    return true;
  },

  /** Takes a node out of the tree, and resets it to the state of a new one. */
  resetNodeAttributes(node: Node, resetSize = false): void {
    if (resetSize) {
      node.setAnchor(0.5, 0.5);
      node.setSize(100, 100);
    }
    node.remove();
    Object.assign(node, { position: { x: 0, y: 0 }, scale: 1, angle: 0, opacity: 255, grayscale: false });
  },
};

/**
 * Takes a stored thing, or makes one: a node of the prefab, a component of the class on a node of its own, or a node of
 * the prefab that `CacheManager` has under a name.
 */
function getNode(thing: Prefab, key?: string): Node;
function getNode<T extends Component>(thing: ComponentClass<T>, key?: string): T;
function getNode(thing: string, key?: string): Node | undefined;
function getNode(thing: Prefab | ComponentClass | string, key?: string): Node | Component | undefined {
  if (typeof thing === 'string') {
    const prefab = CacheManager.getLoadedAsset(thing);
    return prefab instanceof Prefab ? getNode(prefab, key) : undefined;
  }
  const storeName = storeNameOf(thing, key);
  const taken = (StoreManager.getStoreObject(storeName) as Node | Component | undefined) ?? make(thing);
  storeNames.set(taken, storeName);
  (taken instanceof Node ? taken : taken.node).active = true;
  if (taken instanceof Sprite) taken.picture = undefined;
  return taken;
}

/** The key of a thing in the store. Different prefabs stay apart, even if the caller gives them the same name. */
function storeNameOf(thing: Prefab | ComponentClass, key: string | undefined): StoreKey {
  if (key === undefined) return thing;
  return thing instanceof Prefab ? `${key}_${thing.name}` : key;
}

const make = (thing: Prefab | ComponentClass): Node | Component =>
  thing instanceof Prefab ? thing.make().node : new Node(thing.name).addComponent(thing);
