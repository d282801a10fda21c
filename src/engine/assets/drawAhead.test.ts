import { expect, test, vi } from 'vitest';
import { Box, drawAhead, engine, groundsIn, groundsOf, Node, Sprite } from '#engine';
import { startEngine, turn } from '#testing';

test.each([
  ['they are ready', ['sky', 'ground'], 0.1],
  ['its patience ends', ['sky'], 5],
])('it sends for all pictures at once, and waits until %s', async (_, coming, seconds) => {
  startEngine();
  const [asked, ready] = [new Set<string>(), new Set<string>()];
  engine.assets.makeReady = ({ path }) => asked.add(path) && ready.has(path);
  const done = vi.fn();
  drawAhead(['sky', 'ground'].map(path => engine.assets.picture(path))).then(done);
  expect([...asked]).toEqual(['sky', 'ground']);
  await turn(0.5);
  expect(done).not.toHaveBeenCalled();
  for (const path of coming) ready.add(path);
  await turn(seconds);
  expect(done).toHaveBeenCalled();
});

test('the grounds of a scene are its large pictures, but for those that are hidden in it', () => {
  const { assets } = startEngine();
  const svg = '<svg/>';
  const [land, icon] = [640, 64].map(width => assets.drawing(`${width}`, { width, height: 2 * width, svg }));
  const show = (picture = land) => {
    const sprite = new Node('picture').addComponent(Sprite);
    sprite.picture = picture;
    return sprite.node;
  };
  const scene = show();
  const hidden = show();
  scene.addChildren([show(icon), hidden]);
  hidden.active = false;
  expect(groundsOf(scene)).toEqual([land]);
  // What is about to be shown may itself be hidden still.
  expect(groundsOf(hidden)).toEqual([land]);

  const tags = [land, icon].map(picture => ({ type: Sprite, props: { picture } }));
  expect(groundsIn(Box({ children: Box({ children: tags }) }))).toEqual([land]);
});
