/*
 * Checks pictures that come into being late: a feature's picture is the same object for the same
 * value, a deferred drawing keeps the size that it announced, and a skeleton from a loaded bundle
 * is preferred to one that assets.puppet builds.
 */
import { expect, test } from 'vitest';
import { engine, type SkeletonData } from '#engine';
import { startEngine } from '#testing';
import { draw } from '.';
import { pictures } from './lazy';
import { document } from './svg';

test("a feature's pictures are drawn once for each value", () => {
  startEngine();
  const art = pictures('ui/guild', { banner: (width: number) => document(width, 10, '') });
  expect(art.banner(30)).toMatchObject({ path: 'ui/guild/banner_30', width: 30 });
  expect(art.banner(30)).toBe(art.banner(30));
  expect(art.banner(40).width).toBe(40);
});

test.each(['icon/head/2101', 'icon/head/2001', 'icon/bust/2113', 'ui/fight/start'])(
  '%s comes later in the size that it has promised',
  async path => {
    const { width, height, later } = draw(path);
    // A drawing without later gives undefined here, which fails the match, so the test also proves
    // that the drawing is deferred.
    expect(await later?.()).toMatch(new RegExp(`^<svg [^>]*width="${width}" height="${height}".*<path`));
  },
);

test('what is drawn later follows the script, too', async () => {
  expect(await draw('i18n/TW/ui/fight/start').later?.()).toContain('開戰');
});

test("a loaded bundle's skeleton goes before the stand-in", async () => {
  startEngine();
  const fire: SkeletonData = { parts: [], animations: {} };
  const { assets } = engine;
  // The copy has equal content but another identity, so toBe can tell which source answered.
  assets.puppet = () => ({ ...fire });
  assets.bundles.register('guild', async () => ({ default: { puppets: { 'spine/fire': () => fire } } }));
  await assets.bundles.load('guild');
  expect(await assets.load('skeleton', '', 'spine/fire')).toBe(fire);
});
