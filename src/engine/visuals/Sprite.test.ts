/*
 * Checks how components that show pictures behave on a node of the running stage. Where a picture
 * matters, the test replaces `assets.draw` so that its size is known before a path is set. Sizes
 * of nodes are read only after awaiting `turn()`, while fill, mask and text values are read at
 * once.
 */
import { expect, test } from 'vitest';
import { engine, Mask, Node, ProgressBar, RichText, Sprite } from '#engine';
import { startEngine, turn } from '#testing';

const svg = '<svg xmlns="http://www.w3.org/2000/svg"/>';

/**
 * The fields are assigned last and go through the setters, so giving a `path` also sets the
 * picture.
 */
function add<T>(type: new () => T, fields: Partial<T> = {}): T {
  const node = new Node();
  const made = node.addComponent(type as new () => Sprite) as T;
  engine.stage.root.addChild(node);
  return Object.assign(made as object, fields) as T;
}

test('a node takes the size of its picture, and its shape when one side is given', async () => {
  startEngine().assets.draw = path => ({ width: path === 'tall' ? 20 : 80, height: 40, svg });
  const sprite = add(Sprite, { path: 'wide' });
  await turn();
  expect(sprite.node.size).toEqual({ width: 80, height: 40 });
  sprite.path = 'tall';
  await turn();
  expect(sprite.node.size).toEqual({ width: 20, height: 40 });
  // A given width ends the automatic one, so the height follows the shape of the 20 by 40 picture:
  // 10 / 20 * 40 = 20.
  sprite.node.width = 10;
  await turn();
  expect(sprite.node.size).toEqual({ width: 10, height: 20 });
  sprite.path = '';
  expect(sprite.picture).toBeUndefined();
});

test('a progress bar shows its share from either side, whatever order it is set in', () => {
  startEngine();
  const bar = add(ProgressBar);
  expect(bar).toMatchObject({ mode: 'filled', fillRange: 0 });
  bar.progress = 0.25;
  expect(bar).toMatchObject({ fillStart: 0, fillRange: 0.25 });
  // Nothing but the direction is set here, yet start and range both change: the bar now covers
  // 0.75 to 1 instead of 0 to 0.25.
  bar.reverse = true;
  expect(bar).toMatchObject({ fillStart: 1, fillRange: -0.25 });
  // NaN has to become 0 before clamping, as it would pass through comparisons unchanged.
  bar.progress = Number.NaN;
  expect(bar.progress).toBe(0);
  bar.progress = 7;
  expect(bar.progress).toBe(1);
});

test('a mask knows which points it lets through', () => {
  startEngine();
  const mask = add(Mask);
  mask.node.setSize(100, 40);
  // Just inside the rectangle, whose half sides are 50 and 20, but outside the ellipse: (49 / 50)²
  // + (19 / 20)² is about 1.86, more than 1. The point (49, 0) gives 0.96 and is inside.
  const corner = { x: 49, y: 19 };
  expect(mask.contains(corner)).toBe(true);
  mask.shape = 'ellipse';
  expect(mask.contains(corner)).toBe(false);
  expect(mask.contains({ x: 49, y: 0 })).toBe(true);
  mask.inverted = true;
  expect(mask.contains(corner)).toBe(true);
});

test('pictures stand in a text as large as the text, or as they are told', () => {
  startEngine().assets.draw = () => ({ width: 80, height: 40, svg });
  const text = add(RichText, { fontSize: 20, text: "天<img src='icon'/>地<img src='icon' height = 60 offset=-7/>" });
  const [, small, , large] = text.lines[0].pieces;
  // Without a size the height is the smaller of the picture's 40 and 1.2 times the font size, 24;
  // the 2 to 1 shape then makes it 48 wide. A given height of 60 is not limited and makes it 120
  // wide.
  expect(small.inline).toMatchObject({ width: 48, height: 24, picture: { path: 'icon' } });
  expect(large.inline).toMatchObject({ width: 120, height: 60, lift: -7 });
  expect(text.naturalWidth()).toBe(20 + 48 + 20 + 120);
  expect(text.naturalHeight(0)).toBe(60);
});
