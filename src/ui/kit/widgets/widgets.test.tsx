import { beforeEach, expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { goods } from '#core/text/rewards';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Box, Component, engine, Fill, Label, prefab } from '#engine';
import { EWindowType } from '#enums';
import { startEngine, tap, turn } from '#testing';
import { WindowKit } from '../WindowKit';
import { AutoClose, amountTool, CommonHoverTips, CutTime, giftPriceText, TimeType } from '.';

beforeEach(() => {
  startEngine();
  dal.compose({});
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
});

test('an amount moves in steps and stays between one and the most there can be', async () => {
  const tool = amountTool.make();
  UIRoot.instance.normalUILayer.addChild(tool.node);
  await turn();
  const onClick = vi.fn();
  const grey = () =>
    [tool.subTen, tool.subOne, tool.addOne, tool.addMax].map(button => Number(button.grayscale)).join('');
  tool.setData({ currentAmount: 1, max: 25, onClick });
  expect([grey(), onClick.mock.calls.length]).toEqual(['1100', 0]);
  for (const button of ['SubOne', 'AddOne', 'AddOne', 'AddOne', 'SubTen', 'AddMax', 'AddOne']) tap(button);
  expect(onClick.mock.calls.flat()).toEqual([2, 3, 4, 1, 25]);
  expect([tool.currentAmount, tool.amount.text, grey()]).toEqual([25, '25', '0011']);
  tool.setData({ currentAmount: 5, max: 25 });
  expect(grey()).toBe('1000');
  tap('AddOne');
  expect(grey()).toBe('0000');
  tool.setData({ currentAmount: 6, max: 25 });
  expect(grey(), 'drawn anew').toBe('0000');
  tool.setData({ currentAmount: 0, max: 0 });
  expect(grey()).toBe('1111');
});

test.each([
  [EWindowType.NONE, true, ['CloseView', 'after']],
  [EWindowType.BAG, true, [EWindowType.BAG, 'after']],
  [EWindowType.NONE, false, []],
])(
  'the ground of a popup closes window %i (%s) half a second after it was shown',
  async (windowType, isWindowClose, expected) => {
    const log: unknown[] = [];
    const kit = { CloseView: () => log.push('CloseView'), CloseWindow: (type: EWindowType) => log.push(type) };
    WindowKit.instance = kit as unknown as WindowKit;
    const ground = prefab(AutoClose, () => <Fill name="ground" />, { windowType, isWindowClose }).make();
    ground.callBackEvents.push(() => log.push('after'));
    UIRoot.instance.normalUILayer.addChild(ground.node);
    await turn(0.4);
    tap('ground');
    expect(log).toEqual([]);
    await turn(0.2);
    tap('ground');
    expect(log).toEqual(expected);
  },
);

class Icon extends Component {
  init() {}
}

test.each([
  [300, 196],
  [-310, -196],
  [20, 20],
])('a bubble of icons at x = %i stays on the screen, at %i', async (x, placed) => {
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

test('a gift shows its price, and in the discount edition the full one too', () => {
  const row = (price: number) => ({ price: () => price });
  const made = giftPriceText.make();
  const shown = () => {
    const { originalPriceView, discountView, currentPriceText } = made;
    const full = originalPriceView.children[1].getComponent(Label)!;
    const discount = discountView.getComponentInChildren(Label)!;
    return [currentPriceText.text, originalPriceView.active && full.text, discountView.active && discount.text];
  };
  made.updateView(row(600));
  expect(shown()).toEqual(['￥6', false, false]);
  made.updateView(null, { currentTextI18nKey: 'free' });
  expect(shown()).toEqual(['free', false, false]);
  Configure.isAI = true;
  made.updateView(row(7));
  expect(shown()).toEqual(['￥0.07', '￥0.7', 'base.common.discount.text']);
  made.updateView(98, {
    showDiscountIcon: false,
    showOriginal: false,
    colorFix: { originalColor: 1, currentColor: 2 },
  });
  Configure.isAI = false;
  expect(shown()).toEqual(['￥98', false, false]);
  expect(made.currentPriceText.color).toBe(2);
  expect(made.originalPriceView.children[0].getComponent(Label)!.color).toBe(1);
});
