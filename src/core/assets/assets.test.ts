/*
 * Follows assets from loading to release, and pictures to the path that they show. The lifetime
 * tests count references on the engine: AssetsManager holds one for itself as long as it knows an
 * asset, and one more for each registered use. Destroying a node and letting the clock run is what
 * sets the sweeps to work.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Component, engine, Node, Sprite } from '#engine';
import { ELangType } from '#enums';
import { expectError, startEngine, turn } from '#testing';
import { UserDefault } from '../storage/UserDefault';
import { AssetsManager } from './AssetsManager';
import { AssetsProxy } from './AssetsProxy';
import { i18nSprite } from './i18nSprite';
import { ResManager } from './ResManager';

const book = { pages: 3 };
const map = { width: 20 };

beforeEach(() => {
  startEngine();
  engine.assets.bundles.register('Books', async () => ({ default: { files: { book, map } } }));
});

class Reader extends Component {
  readonly assets = new AssetsProxy(this);
}

function openReader(): Reader {
  const node = new Node();
  engine.stage.root.addChild(node);
  return node.addComponent(Reader);
}

/**
 * Undefined means that the engine no longer holds the asset.
 */
const references = () => engine.assets.references(book);

test('an asset goes some seconds after its last user', async () => {
  const [first, second] = [openReader(), openReader()];
  await first.assets.LoadAsset('Books', 'book', 'json');
  await first.assets.LoadAsset('Books', 'book', 'json');
  await second.assets.LoadAsset('Books', 'book', 'json');
  // Three uses, two of them by the same reader, and the manager's own reference make 4.
  expect(references()).toBe(4);
  first.node.destroy();
  await turn(10);
  // Both uses of the first reader are gone, 4 - 2 = 2; the second reader still keeps the asset
  // from expiring.
  expect(references()).toBe(2);
  second.node.destroy();
  await turn(4);
  // The last use is dropped, but the manager's own reference stays until the waiting time is over.
  expect(references()).toBe(1);
  await turn(3);
  expect(references()).toBeUndefined();
});

test('a screen that opens again in time finds its assets', async () => {
  const first = openReader();
  await first.assets.LoadAsset('Books', 'book', 'json');
  first.node.destroy();
  await turn(3);
  await openReader().assets.LoadAsset('Books', 'book', 'json');
  await turn(10);
  // The new use took the asset off the waiting list. The manager knew it already and took no
  // second reference of its own: 1 + 1 = 2.
  expect(references()).toBe(2);
});

test('an asset without a user that somebody else holds goes when that one lets go', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  const reader = openReader();
  await reader.assets.LoadAsset('Books', 'book', 'json');
  await reader.assets.LoadPersistAsset('Books', 'book', 'json');
  await reader.assets.LoadPersistAsset('Books', 'book', 'json');
  reader.node.destroy();
  await turn(20);
  // The second persistent load found the key taken and added nothing, so the manager and the
  // persistent entry hold one each. A count above 1 keeps the sweep from releasing an asset that
  // has expired.
  expect(references()).toBe(2);
  AssetsManager.instance.releasePersistAsset(['Books/book', 'Books/none']);
  await turn(2);
  expect(references()).toBeUndefined();

  await ResManager.instance.LoadAsset('Books', 'map', 'json');
  AssetsManager.instance.setAssetRef(undefined, map);
  await turn(4);
  // Registering again without an owner starts the wait anew, so the asset outlives its first
  // expiry, and its count stays at 1.
  AssetsManager.instance.setAssetRef(undefined, map);
  await turn(4);
  expect(engine.assets.references(map)).toBe(1);
  await turn(3);
  expect(engine.assets.references(map)).toBeUndefined();
  log.mockRestore();
});

test('what cannot be loaded is named', async () => {
  expectError(/Books.none/);
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const { assets } = openReader();
  await expect(assets.LoadAsset('Books', 'none', 'json')).rejects.toThrow('加载资源<Books/none>失败.');
  expect(await assets.LoadAsset('Books', 'none', 'json', true)).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('加载资源<Books/none>失败.');

  const { instance } = ResManager;
  expect(await instance.loadAssetList('Books', ['map', 'book'], 'json')).toEqual([map, book]);
  expectError('AssetsManager加载资源:map,none,异常:none missing');
  // One missing path makes the whole result undefined, although the other asset was loaded.
  expect(await instance.loadAssetList('Books', ['map', 'none'], 'json')).toBeUndefined();
  expectError('The bundle "Nowhere"');
  expectError('AssetsManager加载Bundle异常:Nowhere.');
  expect(await instance.loadAssetList('Nowhere', ['map'], 'json')).toBeUndefined();
  warn.mockRestore();
});

test('pictures are shown by path, localised ones from the folder of their language', () => {
  UserDefault.setNumberForKey('langType', ELangType.TW);
  const sprite = new Node().addComponent(i18nSprite);
  const shown = vi.fn();
  sprite.setCallback(shown);
  sprite.pathKey = 'ui/title.png';
  // The same path again still calls the callback, hence the 2 below.
  sprite.pathKey = 'ui/title.png';
  expect([sprite.path, shown.mock.calls.length]).toEqual(['i18n/TW/ui/title', 2]);
  // Switching the variant changes the path without calling the callback, so the count goes from 2
  // to 4 only through the two image loads below.
  sprite.isI18n = false;
  expect(sprite.path).toBe('ui/title');

  const plain = new Node().addComponent(Sprite);
  const { assets } = openReader();
  assets.LoadImageAsset('ResBundles', 'ui/a.png', plain, shown);
  assets.LoadImageAsset('ResBundles', 'ui/b.png', plain, shown);
  expect([plain.path, shown.mock.calls.length]).toEqual(['ui/b', 4]);
});
