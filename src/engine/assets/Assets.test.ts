import { expect, test } from 'vitest';
import { Box, Component, prefab } from '#engine';
import { expectError, startEngine } from '#testing';

class MailWindow extends Component {}
const mailWindow = prefab(MailWindow, () => Box({ name: 'Mail' }));

test('a bundle is loaded once, with those that it needs', async () => {
  const { assets } = startEngine();
  const order: string[] = [];
  const bundle = (name: string, content: object) =>
    assets.bundles.register(name, () => {
      order.push(name);
      return Promise.resolve({ default: content });
    });
  bundle('Mail', { prefabs: { MailWindow: mailWindow }, needs: ['Common', 'Items'] });
  bundle('Common', {});
  bundle('Items', {});
  expect(assets.bundles.get('Mail')).toBeUndefined();
  const [first, second] = await Promise.all([
    assets.load('prefab', 'Mail', 'MailWindow'),
    assets.load('prefab', 'Mail', 'MailWindow'),
  ]);
  expect(first).toBe(mailWindow);
  expect(second).toBe(mailWindow);
  expect([...new Set(order)]).toEqual(['Mail', 'Common', 'Items']);
  expect(assets.bundles.get('Mail')?.name).toBe('Mail');
  bundle('Shop', { files: { a: 'A' }, needs: ['Icons'] });
  bundle('Icons', {});
  expect(await assets.loadAll('text', 'Shop', ['a'])).toEqual(['A']);
  expect(assets.bundles.get('Icons')).toBeDefined();
});

test('what is missing is logged with its name and fails alone', async () => {
  const { assets } = startEngine();
  expectError('The text Mail/lost cannot be loaded:');
  expectError('The bundle "Nowhere" cannot be loaded:');
  assets.bundles.register('Mail', async () => ({ default: { files: { 'a.txt': 'A', b: () => 'B' } } }));
  const done: number[] = [];
  const texts = await assets.loadAll('text', 'Mail', ['a.txt', 'lost', 'b'], count => done.push(count));
  expect(texts).toEqual(['A', undefined, 'B']);
  expect(done).toEqual([1, 2, 3]);
  expect(await assets.load('prefab', 'Nowhere', 'Window')).toBeUndefined();
});

test('a bundle that failed is tried again', async () => {
  const { assets } = startEngine();
  expectError('offline');
  let isOnline = false;
  assets.bundles.register('Mail', () =>
    isOnline ? Promise.resolve({ default: {} }) : Promise.reject(new Error('offline')),
  );
  expect(await assets.bundles.load('Mail')).toBeUndefined();
  isOnline = true;
  expect(await assets.bundles.load('Mail')).toEqual({ name: 'Mail' });
});

test('shipped files win over drawn ones', async () => {
  const { assets, platform } = startEngine();
  assets.draw = path => ({ width: path.length, height: 1, svg: '<svg/>' });
  assets.compose = () => ({ voice: 'bell', notes: [{ pitch: 440, at: 0, length: 0.3, gain: 1 }] });
  platform.files = {
    pictures: { 'ui/panel': { url: 'panel-1.png', width: 80, height: 60 } },
    sounds: { 'sound/click': 'click-1.mp3' },
    data: { 'map/1': 'map-1.json' },
  };
  platform.answer = ({ url }) => (url.endsWith('.json') ? '{"width":3}' : new Uint8Array(8));
  expect(assets.picture('ui/panel.png')).toMatchObject({ width: 80, source: { url: 'panel-1.png' } });
  expect(assets.picture('ui/panel')).toBe(assets.picture('ui/panel.png'));
  expect(assets.picture('icon').width).toBe(4);
  expect((await assets.load('sound', '', 'sound/click.mp3'))?.length).toBe(1);
  expect((await assets.load('sound', '', 'sound/gong'))?.length).toBe(0.3);
  expect(await assets.load('json', '', 'map/1')).toEqual({ width: 3 });
});

test('maps are read, with pictures beside them', async () => {
  const { assets } = startEngine();
  const layers = [{ type: 'tilelayer', name: 'ground', data: [1, 0] }];
  const tilesets = [{ firstgid: 1, image: '../tiles/grass.png', columns: 1, tilewidth: 64, tileheight: 64 }];
  const size = { width: 2, height: 1, tilewidth: 64, tileheight: 64 };
  const file = { orientation: 'orthogonal', ...size, layers, tilesets };
  assets.bundles.register('Stage', async () => ({ default: { files: { 'maps/1': file } } }));
  const map = await assets.load('map', 'Stage', 'maps/1.json');
  expect(map?.grid.size).toEqual({ width: 128, height: 64 });
  expect(map?.tileset.tile(1)?.picture.path).toBe('tiles/grass');
});

test('an asset is forgotten with its last user', async () => {
  const { assets } = startEngine();
  assets.bundles.register('Mail', async () => ({ default: { files: { table: () => new Uint8Array(4) } } }));
  const table = (await assets.load('bytes', 'Mail', 'table'))!;
  assets.retain(table);
  assets.retain(table);
  assets.release(table);
  expect(assets.references(table)).toBe(1);
  expect(await assets.load('bytes', 'Mail', 'table')).toBe(table);
  assets.release(table);
  expect(assets.references(table)).toBeUndefined();
  expect(await assets.load('bytes', 'Mail', 'table')).not.toBe(table);
});
