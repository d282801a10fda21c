import { expect, test, vi } from 'vitest';
import { ItemIconParamsInfo } from '#config/values';
import { equipmentPiece, Item, piecesOf } from '#content/ids';
import { packId, resourceBoxId } from '#content/items/boxes';
import { fateShard } from '#content/items/curios';
import { PEACH, PEDLARS_BASKET } from '#content/items/provisions';
import { dal } from '#core/dal';
import { Toggle } from '#engine';
import { EHeadResType, EItemType, EPropType, EQualityType, ErrorCode, EWindowType } from '#enums';
import { expectError, find, isVisible, text, turn } from '#testing';
import { ask } from '#testing/ask';
import { openWindows } from '#testing/openWindows';
import { open, passTime, press } from '#testing/play';
import { tapAway } from '#testing/popups';
import { MeskButton } from '#ui/kit/button/MeskButton';
import { ListView } from '#ui/kit/list';
import { WindowKit } from '#ui/kit/WindowKit';
import { hand, openBagWith, tapEntry } from '../../bag/testing';
import { ItemIcon } from '../../icon';
import { packOf } from '../../itemUse';
import { ItemUseTips } from './ItemUseTips';
import { limitOf } from './usePage';

const PURSE = resourceBoxId(0, 0);
const LETTER = packId(1);
const SCRAP = equipmentPiece(EQualityType.DONGFU);

const isGrey = () => find('UseBtn').getComponent(MeskButton)!.grayscale;
const isTicked = (cell: number) => find(`choices ${cell} toggle`).getComponent(Toggle)!.isOn;
const rolesOf = (id: number) => dal.role.getRoleList().filter(role => role.id === id).length;

test('a box with one choice gives what was ticked last, wherever its list was scrolled to', async () => {
  await openBagWith([LETTER, 3]);
  const pack = packOf(dal.tploader, dal.tploader.itemTpl.getItem(LETTER)!)!;
  const last = pack.goodsLength() - 1;
  const [first, wanted] = [0, last].map(index => pack.goods(index)!.id());
  const before = [rolesOf(first), rolesOf(wanted)];
  await tapEntry(LETTER);
  expect(isGrey()).toBe(true);
  await press('AddOne', 'UseBtn');
  expect(text('UIRoot')).toContain('请先选好奖励');

  await press('choices 0 toggle');
  find('choices').getComponent(ListView)!.m_ScrollRect.scrollTo(0, 1000, 0);
  await turn(0.2);
  await press(`choices ${last} toggle`, 'AddOne', 'UseBtn');
  expect([rolesOf(first), rolesOf(wanted)]).toEqual([before[0], before[1] + 2]);
  expect(dal.goods.getGoodsAmount(LETTER)).toBe(1);
});

test('with two choices a third tick is not taken, and a tick can be taken back', async () => {
  await openBagWith([PEDLARS_BASKET, 1]);
  await tapEntry(PEDLARS_BASKET);
  const offered = find('choices').getComponentsInChildren(ItemIcon);
  expect(offered.map(icon => icon.itemData?.name)).toContain('招仙令');
  await press('choices 1 toggle', 'choices 2 toggle', 'choices 3 toggle');
  expect([1, 2, 3].map(isTicked)).toEqual([true, true, false]);
  await press('choices 1 toggle', 'choices 3 toggle', 'UseBtn');
  const amounts = [Item.BREAKTHROUGH_PILL, Item.TALENT_DEW, Item.HARDENING_STONE].map(id =>
    dal.goods.getGoodsAmount(id),
  );
  expect(amounts).toEqual([0, 20, 40]);
});

test('pieces go in whole sets, too few do nothing, and a fate is salvaged whole', async () => {
  await openBagWith([SCRAP, 65], [fateShard(3), 4]);
  const pieces = dal.goods.equipInBagByAll().length;
  await tapEntry(SCRAP, EItemType.ROLE_SOUL);
  await press('UseBtn');
  await tapAway();
  expect([dal.goods.getGoodsAmount(SCRAP), dal.goods.equipInBagByAll().length]).toEqual([5, pieces + 2]);
  await tapEntry(SCRAP, EItemType.ROLE_SOUL);
  expect(isGrey()).toBe(true);
  await press('ItemUseTips BtnClose');

  await tapEntry(fateShard(3), EItemType.FATE);
  expect(isVisible('numPart')).toBe(false);
  await press('UseBtn');
  expect(dal.user.purse.getResourceOrGoodsAmount(EHeadResType.FATE, 0)).toBe(4 * EQualityType.ZHUHUN);
});

test('pieces that come while their tips are open can be used at once', async () => {
  const { player, server } = await openBagWith([SCRAP, 29]);
  await tapEntry(SCRAP, EItemType.ROLE_SOUL);
  server.run(() => hand(player, [[SCRAP, 2]]));
  await turn(0.1);
  expect(text('ItemUseTips')).toContain('>31<');
  await press('UseBtn');
  expect(dal.goods.getGoodsAmount(SCRAP)).toBe(1);
});

test('a role in a box can be looked at before it is chosen', async () => {
  await openBagWith([LETTER, 1]);
  await tapEntry(LETTER);
  await press('choices 0 face');
  expect(WindowKit.instance.windows.at(-1)?.windowType).toBe(EWindowType.RECRUIT_ROLE_INFO);
  await press('BtnBack', 'choices 0 toggle', 'UseBtn');
  expect(dal.goods.getGoodsAmount(LETTER)).toBe(0);
});

test('a limited prop counts down, cannot be used afterwards, and is not revived by a fresh one', async () => {
  const { player, server } = await openBagWith([PEACH, 1]);
  await tapEntry(PEACH);
  expect(text('numTitle')).toMatch(/^过期时间:6天 23:59:\d\d$/);
  await passTime({ days: 7 });
  await turn(1);
  expect([text('numTitle'), isGrey()]).toEqual(['过期时间:00:00:00', true]);
  expect(await ask(() => dal.goods.UseGoods(PEACH, 1))).toBe(ErrorCode.ITEM_NOT_ENOUGH);
  server.run(() => hand(player, [[PEACH, 1]]));
  await turn(0.1);
  expect([dal.goods.getGoodsAmount(PEACH), dal.goods.getBagPropStatu(PEACH)]).toEqual([1, false]);
});

test('the server refuses unfair uses and takes nothing', async () => {
  const holdings = [
    [SCRAP, 65],
    [PEDLARS_BASKET, 1],
    [piecesOf(1001), 1],
    [PURSE, 1],
  ] as const;
  await openBagWith(...holdings);
  const dew = Item.TALENT_DEW;
  for (const [code, itemId, number, chosen = []] of [
    [ErrorCode.ERROR_PARAMETER, SCRAP, 31],
    [ErrorCode.ERROR_PARAMETER, piecesOf(1001), 1],
    [ErrorCode.ERROR_PARAMETER, PURSE, -1],
    [ErrorCode.ITEM_NOT_ENOUGH, PURSE, 2],
    [ErrorCode.CONDITIONS_NOT_MET, Item.RECRUIT_TICKET, 1],
    [ErrorCode.ERROR_PARAMETER, PEDLARS_BASKET, 1, [dew]],
    [ErrorCode.ERROR_PARAMETER, PEDLARS_BASKET, 1, [dew, dew]],
    [ErrorCode.ERROR_PARAMETER, PEDLARS_BASKET, 1, [dew, Item.WEAPON_SOUL]],
  ] as const) {
    expect(await ask(() => dal.goods.UseGoods(itemId, number, chosen)), `${itemId} × ${number}`).toBe(code);
  }
  expect(holdings.map(([itemId]) => [itemId, dal.goods.getGoodsAmount(itemId)])).toEqual(holdings);
});

test('the tips open once at a time, also after they failed to open', async () => {
  await openBagWith();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expectError('could not be opened');
  ItemUseTips.openItemUseTips(new ItemIconParamsInfo(EHeadResType.GOODS, 7, 1));
  await turn(0.1);
  for (const amount of [1, 2]) ItemUseTips.openItemUseTips(new ItemIconParamsInfo(EHeadResType.GOODS, PURSE, amount));
  await turn(0.1);
  expect(WindowKit.instance.windows.filter(window => window instanceof ItemUseTips)).toHaveLength(1);
  expect(warn.mock.calls).toEqual([['已经打开道具使用弹窗']]);
});

test('a box can be offered over a window that covers other tips', async () => {
  await openBagWith([PURSE, 1]);
  await tapEntry(PURSE);
  await open(EWindowType.SETTING);
  dal.user.purse.checkCostEnough([new ItemIconParamsInfo(EHeadResType.COIN, 0, 1e12)], true);
  await turn(0.2);
  expect(openWindows()).toEqual(['BAG', 'SETTING', 'NONE']);
});

test('GM cards are capped by what is left of the privilege', async () => {
  await openBagWith();
  const card = dal.tploader.itemTpl.getItem(PURSE)!;
  const prop = card.prop()!;
  vi.spyOn(card, 'prop').mockReturnValue(prop);
  const subType = vi.spyOn(prop, 'subType');
  const none = { level: 0, costValue: 0, limitValue: 0, realLimitValue: 0, extraLimitValue: 0 };
  for (const [kind, state, cap, note] of [
    [EPropType.GM_VIP_CARD, { costValue: 3, limitValue: 2, realLimitValue: 5 }, 4, '3/7'],
    [EPropType.GM_VIP_CARD, { costValue: 9, realLimitValue: 5 }, 0, '9/5'],
    [EPropType.GM_VIP_CARD, {}, 0, '0/0 （激活特权后可用）'],
    [EPropType.GM_VIP_EXTENSION, { limitValue: 2, extraLimitValue: 5 }, 3, '2/5'],
    [EPropType.GM_VIP_EXTENSION, { limitValue: 5, extraLimitValue: 5 }, Number.POSITIVE_INFINITY, '5/5'],
  ] as const) {
    subType.mockReturnValue(kind);
    expect(limitOf(card, { ...none, ...state })).toEqual({ cap, note: `已用额度：${note}` });
  }
});
