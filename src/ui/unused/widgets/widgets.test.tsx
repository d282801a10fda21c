import { expect, test } from 'vitest';
import { goods } from '#core/text/rewards';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Box, Component, engine, Label, prefab } from '#engine';
import { startEngine, tap, turn } from '#testing';
import { CommonHoverTips } from './CommonHoverTips';
import { CutTime, TimeType } from './CutTime';

class Icon extends Component {
  init() {}
}

test.each([
  [300, 196],
  [-310, -196],
  [20, 20],
])('a bubble of icons at x = %i stays on the screen, at %i', async (x, placed) => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  const ItemIcon = prefab(Icon, () => <Box width={94} height={50} />);
  engine.assets.bundles.register('items', async () => ({ default: { prefabs: { ItemIcon } } }));
  const reward = goods(1, 2);
  CommonHoverTips.open([reward, reward], { x, y: 100 });
  await turn();
  const tips = UIRoot.instance.tipsUILayer.getComponentInChildren(CommonHoverTips)!;
  expect(tips.content.position).toEqual({ x: placed, y: 168 });
  tap(tips.node);
  expect(tips.isValid).toBe(false);
});

test.each([
  [90_061_000, TimeType.HMS, '1天 01:01:01'],
  [59_000, TimeType.HMS, ' 00:00:59'],
  [59_000, TimeType.DHF, ''],
])('%i ms are shown as a countdown of kind %i', (time, type, expected) => {
  const cutTime = prefab(CutTime, f => (
    <Box>
      <Label bind={f.title} />
      <Label bind={f.val} />
    </Box>
  )).make();
  cutTime.setTimeData('left', time, type);
  expect([cutTime.title!.text, cutTime.val.text]).toEqual(['left', expected]);
});
