import { expect, test, vi } from 'vitest';
import { Item } from '#content/ids';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { EHeadResType, EMonthFundType, EUILayers } from '#enums';
import type { MonthFundInfo } from '#protocol/monthFund';
import { isVisible, text, turn } from '#testing';
import { newcomer, play, press } from '#testing/play';
import { WindowKit } from '#ui/kit/WindowKit';
import { BoxRewardView } from './BoxRewardView';
import { buyGiftPrizeItemIcon } from './BuyGiftPrizeItemIcon';
import { FundDayItemInfo } from './FundDayItemInfo';
import { iconOfPrize } from './Prize';

const prizes = [Item.RECRUIT_TICKET, Item.HARDENING_STONE, Item.TALENT_DEW].map((id, idx) => ({
  idx,
  type: EHeadResType.GOODS,
  id,
  num: 2,
}));

async function makeSlot() {
  await play({ as: newcomer });
  const slot = buyGiftPrizeItemIcon.make();
  UIRoot.instance.getLayerNode(EUILayers.UI).addChild(slot.node);
  return slot;
}

test('a day with a choice is a mystery until a prize is picked', async () => {
  const slot = await makeSlot();
  const onSelect = vi.fn(() => WindowKit.instance.CloseView());
  slot.initInfo('day 3');
  slot.onSelectCallBack(onSelect);
  slot.updateGiftList(prizes, true);
  await turn(0.1);
  expect(slot.currentAward).toBeUndefined();
  await press('mystery', 'BtnSureChange');
  expect(text('UIRoot')).toContain('请先选好想要的东西');
  await press('prize1', 'prize2', 'BtnSureChange');
  expect(onSelect.mock.calls).toEqual([['day 3', 2]]);
  slot.updateChangeItem({ idx: 2 });
  expect([slot.currentAward?.itemId, isVisible('mystery')]).toEqual([Item.TALENT_DEW, false]);

  slot.updateChangeItem();
  for (const [list, isOptional] of [
    [prizes, false],
    [prizes.slice(0, 1), true],
  ] as const) {
    slot.updateGiftList(list, isOptional);
    expect(slot.currentAward?.itemId).toBe(Item.RECRUIT_TICKET);
  }
});

test('a prize opens its tips unless its day is due, and shines unless it is listed as plain', async () => {
  const slot = await makeSlot();
  const type = EMonthFundType.WORTH;
  const row = dal.tploader.monthFunRewardsTpl.getTpl(type)[2];
  const day = row.day();
  const fund = vi.spyOn(dal.monthFund, 'getMonthFundInfoForType');
  const due: MonthFundInfo = { type, isActive: true, day, time: 0, indexInfo: [], receiveDays: [] };
  for (const state of [due, { ...due, isActive: false }, { ...due, day: day - 1 }, { ...due, receiveDays: [day] }]) {
    fund.mockReturnValue(state);
    slot.updateGiftList(prizes, false, { fundDayInfo: new FundDayItemInfo(type, row) });
    expect(slot.currentAward?.options?.canTouch).toBe(state !== due);
  }
  expect(slot.currentAward?.options?.effectInfo?.animation).toBe('pinzhi_4');
  slot.updateGiftList(prizes, false, { fundDayInfo: new FundDayItemInfo(type, row, { displayItemSp: [prizes[0]] }) });
  expect(slot.currentAward?.options?.effectInfo).toBeUndefined();
});

test('the things in a box preview open their tips', async () => {
  await play({ as: newcomer });
  BoxRewardView.open({ boxList: prizes.map(iconOfPrize) });
  await turn(0.6);
  expect(text('BoxRewardView')).toContain('奖励预览');
  await press('BoxRewardView 2');
  expect(text('NormalItemTips')).toContain('悟心露');
});
