import { beforeEach, expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { engine, Fill, Label, prefab } from '#engine';
import { EWindowType } from '#enums';
import { startEngine, tap, turn } from '#testing';
import { WindowKit } from '../WindowKit';
import { AutoClose, amountTool, giftPriceText } from '.';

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
