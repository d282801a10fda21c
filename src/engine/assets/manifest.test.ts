import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { readManifest } from '../../../scripts/lib/manifest.mjs';

const hex = (digits: string) => Buffer.from(digits.replaceAll(' ', ''), 'hex');
const png = hex('89504e470d0a1a0a 0000000d 49484452 0000001e 00000014 0806000000');
const jpeg = hex('ffd8 ffe0 0004 0000 ffc2 000b 08 0014 001e 01 012200');
const webp = hex('52494646 00000000 57454250 56503858 0a000000 00000000 1d0000 130000');

function manifestOf(files: Record<string, string | Buffer>) {
  const folder = mkdtempSync(join(tmpdir(), 'assets-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    writeFileSync(join(folder, name), content);
  }
  return readManifest(folder);
}

test('lists the files by kind, with the sizes and borders of pictures', () => {
  const { pictures, sounds, data } = manifestOf({
    'ui/a.png': png,
    'ui/b.jpg': jpeg,
    'ui/c.webp': webp,
    'd.svg': '<?xml version="1.0"?><svg viewBox="0 0 30 20"/>',
    'sound/click.mp3': '',
    'map/1.json': '{}',
    'borders.json': '{ "d": 4 }',
  });
  expect(Object.keys(pictures)).toEqual(['d', 'ui/a', 'ui/b', 'ui/c']);
  for (const picture of Object.values(pictures)) expect(picture).toMatchObject({ width: 30, height: 20 });
  expect(pictures.d.border).toEqual({ left: 4, right: 4, top: 4, bottom: 4 });
  expect([Object.keys(sounds), Object.keys(data)]).toEqual([['sound/click'], ['map/1']]);
});

test.each([
  [{ 'a.psd': '' }, 'assets/a.psd'],
  [{ 'a.png': 'text' }, 'assets/a.png'],
  [{ 'a.png': png, 'a.webp': webp }, 'assets/a.webp'],
  [{ 'borders.json': '{ "lost": 4 }' }, '"lost"'],
  [{ 'borders.json': '{ "a": 4, }' }, 'assets/borders.json'],
  [{ 'spine/role/1.png': png }, 'assets/spine/role/1.png'],
])('names the file that is wrong: %o', (files, name) => {
  expect(() => manifestOf(files as Record<string, string>)).toThrow(name);
});
