import { expect, onTestFinished, test } from 'vitest';
import { GameHost } from './GameHost';

test('the page brings the licence of each package in it, as a text that browsers show', async () => {
  const host = new GameHost();
  await host.start();
  onTestFinished(() => host.stop());
  const read = async (name: string) => {
    const response = await fetch(host.address + name);
    expect(response.headers.get('content-type')).toMatch(/^text\/plain\b/);
    return response.text();
  };
  const [licenses, credits] = [await read('licenses.md'), await read('credits.md')];
  const packages = licenses.split(/^## /m).slice(1);
  expect(packages.map(one => one.split(' ')[0])).toContain('pixi.js');
  // Some packages bring no text that the build could copy.
  const empty = packages.filter(one => !one.trim().includes('\n')).map(one => one.split(' ')[0]);
  expect(empty.filter(name => !credits.includes(name))).toEqual([]);
});
