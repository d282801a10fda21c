import { expect, test } from 'vitest';
import { Box, Label, Mask, prefab, Sprite } from '#engine';
import { startEngine } from '#testing';
import { EProgressBarMode, ProgressBarComp } from './ProgressBarComp';

const bar = prefab(ProgressBarComp, f => (
  <Box width={200} height={20}>
    <Box add={<Mask bind={f.barMask} />}>
      <Sprite bind={f.barSprite} width={200} height={20} scaleY={0.5} />
    </Box>
    <Label bind={f.barLabel} />
  </Box>
));

const places = ({ barMask, barSprite }: ProgressBarComp) => {
  const { width, height, x, y } = barMask!.node;
  return { mask: [width, height, x, y], sprite: [barSprite!.node.x, barSprite!.node.y] };
};

test.each([
  [EProgressBarMode.HORIZONTAL, false, { mask: [50, 20, -72, 3], sprite: [75, 0] }],
  [EProgressBarMode.HORIZONTAL, true, { mask: [50, 20, 78, 3], sprite: [-75, 0] }],
  [EProgressBarMode.VERTICAL, false, { mask: [200, 5, 3, -4.5], sprite: [0, 7.5] }],
  [EProgressBarMode.VERTICAL, true, { mask: [200, 5, 3, 10.5], sprite: [0, -7.5] }],
])('a bar of mode %i, reversed: %s, is uncovered and stands still', (mode, reverse, expected) => {
  startEngine();
  const made = bar.make();
  Object.assign(made, { mode, reverse, barOffsetPos: { x: 3, y: 3 }, progress: 25 });
  expect(places(made)).toEqual(expected);
});

test('a ring closes by its progress and is mirrored in reverse', () => {
  startEngine();
  const made = bar.make();
  Object.assign(made, { mode: EProgressBarMode.CIRCULAR, fillStart: 0.25, progress: 40 });
  const { barSprite } = made;
  expect(barSprite).toMatchObject({ mode: 'filled', fillType: 'radial', fillStart: 0.25, fillRange: 0.4 });
  made.reverse = true;
  expect([made.progress, barSprite!.fillRange, barSprite!.node.scaleY]).toEqual([0, 0, -0.5]);
  made.mode = EProgressBarMode.HORIZONTAL;
  expect([barSprite!.mode, barSprite!.node.scaleY]).toEqual(['sliced', 0.5]);
});

test('assigning a part empties the bar', () => {
  startEngine();
  const made = bar.make();
  made.progress = 50;
  made.mode = EProgressBarMode.HORIZONTAL;
  expect([made.progress, made.barMask!.node.width]).toEqual([0, 0]);
});

test.each([
  [{ labelMax: 30, progress: 50 }, '15/30'],
  [{ labelMax: 3, progress: 50 }, '2/3'],
  [{ labelMax: 3, progress: 150 }, '3/3'],
  [{ useLabelPercent: true, progress: 12.5 }, '12.5%'],
  [{ useLabelNow: true, labelNow: 4, labelMax: 5, progress: 10 }, '4/5'],
])('with %o the label shows %s', (settings, text) => {
  startEngine();
  const made = Object.assign(bar.make(), settings);
  expect(made.barLabel!.text).toBe(text);
});

test('with numbers of its own, the label leaves the progress alone', () => {
  startEngine();
  const made = Object.assign(bar.make(), { useLabelNow: true });
  made.barLabel!.text = '完成';
  made.progress = 100;
  expect(made.barLabel!.text).toBe('完成');
});
