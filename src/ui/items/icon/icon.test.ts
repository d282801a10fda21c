import { expect, test, vi } from 'vitest';
import { ItemIconLockType, type ItemIconOptions, ItemIconParamsInfo, ItemIconSelectType } from '#config/values';
import { roleIdeas } from '#content/battle';
import { destinyGridId, equipmentId, Item, piecesOf, skyBookId } from '#content/ids';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { UIRoot } from '#core/UIRoot';
import { engine, Label } from '#engine';
import { EGeniusType, EOutlineType, EQualityType, ERoleEquipType, EWindowType, EHeadResType as Res } from '#enums';
import { RoleEquipInfo } from '#roles/records';
import { isVisible, tap, text, touch, turn } from '#testing';
import { heldTickets } from '#testing/owned';
import { play, press } from '#testing/play';
import { SpineKit } from '#ui/kit/effect';
import { WindowKit } from '#ui/kit/WindowKit';
import { BaseItem, ItemIcon, pictureOf, shineOf } from '.';
import { equipFrame, roleFrame } from './frames';

const ROLE = roleIdeas[0].id;
const SWORD = equipmentId(ERoleEquipType.WEAPON, EQualityType.GUANHAI, EOutlineType.ATTACK);
const gridOf = (pos: number) => destinyGridId(1, pos, EQualityType.GUANHAI);

const goods = (id: number, amount = 1, options?: ItemIconOptions) =>
  new ItemIconParamsInfo(Res.GOODS, id, amount, options);
const role = (options?: ItemIconOptions) => new ItemIconParamsInfo(Res.ROLE, ROLE, 1, options);

async function shown(icon: () => ItemIcon = ItemIcon.create): Promise<ItemIcon> {
  await play();
  const made = icon();
  UIRoot.instance.normalUILayer.addChild(made.node);
  return made;
}

const animations = ({ node }: ItemIcon) =>
  node
    .getComponentsInChildren(SpineKit)
    .filter(kit => kit.node.activeInHierarchy)
    .map(kit => kit.animation);

test('one icon serves record after record, and keeps nothing of the last one', async () => {
  const icon = await shown();
  const roleEquipOptions = { roleEquipInfo: new RoleEquipInfo({ id: SWORD, level: 7 }) };
  const cases: [ItemIconParamsInfo, string][] = [
    [goods(Item.RECRUIT_TICKET, 12, { showName: true }), '12 招仙令'],
    [goods(Item.RECRUIT_TICKET), ''],
    [goods(Item.RECRUIT_TICKET, 1, { showAmount: true, level: 3 }), '3级 1'],
    [goods(SWORD, 5, { roleEquipOptions }), '+7'],
    [role({ level: 40, roleOptions: { isBoss: true } }), '40级 首领'],
    [goods(SWORD, 5), ''],
    [goods(gridOf(1), 5), ''],
    [goods(skyBookId(1), 5), ''],
    [new ItemIconParamsInfo(Res.COIN, 0, 123_400), '12.34万'],
  ];
  for (const [record, texts] of cases) {
    icon.updateView(record);
    expect(text(icon.node)).toBe(texts);
  }
  expect([isVisible('RoleLayer'), isVisible('RoleEquipLayer')]).toEqual([false, false]);
});

test('on the smallest icons, too, levels, amounts and the word for a reward to claim are 9 pixels high on a phone', async () => {
  const icon = await shown();
  const roleEquipOptions = { roleEquipInfo: new RoleEquipInfo({ id: SWORD, level: 7 }) };
  const records = (scale: number) => [
    role({ level: 134, scale }),
    goods(SWORD, 1, { roleEquipOptions, scale }),
    goods(Item.RECRUIT_TICKET, 1800, { level: 30, iconStatus: { canDraw: true }, scale }),
  ];
  for (const record of [0.46, 0.65, 0.8].flatMap(records)) {
    icon.updateView(record);
    await turn(0.1);
    const labels = icon.node.getComponentsInChildren(Label).filter(({ node }) => node.activeInHierarchy);
    const heights = labels.flatMap(({ node, lines }) => {
      const unit = node.toWorld({ x: 0, y: 1 }).y - node.toWorld({ x: 0, y: 0 }).y;
      return lines.flatMap(({ pieces }) => pieces.map(({ style }) => (style.size * unit * 390) / 640));
    });
    expect(Math.min(...heights)).toBeGreaterThanOrEqual(9);
  }
});

test('a new icon draws in its first frame, a cell at once; each takes the room of its scale', async () => {
  const icon = await shown();
  const record = goods(Item.RECRUIT_TICKET, 5, { scale: 0.5 });
  icon.init(record);
  record.amount = 6;
  await turn(0.1);
  expect([text(icon.node), icon.node.width]).toEqual(['6', 56]);

  const cell = BaseItem.create();
  cell.init(goods(Item.RECRUIT_TICKET, 9, { scale: 0, quality: 0 }));
  expect([cell.amountLabel.text, cell.node.width, cell.qualityBg.path]).toEqual(['9', 112, 'ui/quality/back_4']);
});

test('in a late frame the layer of a role follows, as its record stands by then', async () => {
  const icon = await shown();
  const jobs: (() => Promise<unknown>)[] = [];
  vi.spyOn(engine, 'isLate', 'get').mockReturnValue(true);
  vi.spyOn(engine.platform, 'inTurn').mockImplementation(async job => void jobs.push(job) as never);
  icon.updateView(role({ level: 40 }));
  expect(text(icon.node)).toBe('');
  icon.updateView(role({ level: 41 }));
  for (const job of jobs) await job();
  expect(text(icon.node)).toBe('41级');
});

test('pictures follow the kind, and a record follows its thing', async () => {
  await play();
  expect(pictureOf(goods(piecesOf(ROLE)))).toBe(pictureOf(role()));
  const spirits = [1, 3, 4, 5, 6, 7, 8, 20].map(quality => role({ quality, roleOptions: { showSpiritBody: true } }));
  expect(spirits.map(one => pictureOf(one).slice(-3)).join()).toBe('116,116,117,117,118,118,119,119');

  expect(pictureOf(new ItemIconParamsInfo(999 as Res))).toBe(PathConfig.Img_ResIcon.setValues(999));

  const record = goods(Item.RECRUIT_TICKET);
  expect(record.name).toBe('招仙令');
  record.resetParamsInfo(Res.COIN);
  expect([record.name, record.toItem, record.localQuality]).toEqual(['铜钱', null, EQualityType.LIANTI]);
});

test('options that are used again show the grid of each item, not that of the first', async () => {
  const icon = await shown();
  const options: ItemIconOptions = {};
  for (const id of [gridOf(1), gridOf(2)]) {
    icon.updateView(goods(id, 1, options));
    expect(options.roleDestinyGridOptions?.destinyGridInfo).toMatchObject({ id, level: 0 });
  }
});

test('frames shine by quality, gift and hardening; a claimed reward does not shine', async () => {
  const gifted = [3, 4, 9, 10, 16].map(quality => roleFrame(quality, EGeniusType.CHAO_JIA)?.animation);
  expect(gifted).toEqual([undefined, 'purple', 'red2', 'white', 'white2']);
  expect([14, 15].map(quality => roleFrame(quality, EGeniusType.JIA)?.animation)).toEqual([undefined, 'white']);
  expect([2, 3, 5, 10].map(quality => equipFrame(quality, true)?.animation)).toEqual([
    undefined,
    'blue',
    'purple',
    'white',
  ]);
  expect([10, 11].map(quality => equipFrame(quality, false)?.animation)).toEqual([undefined, 'white']);

  const icon = await shown();
  const effectInfo = shineOf(goods(Item.RECRUIT_TICKET));
  icon.updateView(goods(Item.RECRUIT_TICKET, 1, { effectInfo }));
  expect(animations(icon)).toEqual(['pinzhi_4']);
  icon.itemData!.resetOptions({ effectInfo, iconStatus: { hadDraw: true } });
  icon.resetView();
  expect([animations(icon), isVisible('hadDraw')]).toEqual([[], true]);
});

test('the marks of a role darken it, but for those of a rise', async () => {
  const icon = await shown();
  const marks = ['selectBg', 'mainLockIcon', 'topLockIcon', 'mainSelectIcon', 'firstSelectIcon', 'secondSelectIcon'];
  const cases: [ItemIconOptions['roleOptions'], string[]][] = [
    [{ tipsStr: '已满' }, ['selectBg']],
    [{ lockType: ItemIconLockType.TOP }, ['selectBg', 'topLockIcon']],
    [{ selectType: ItemIconSelectType.MAIN }, ['selectBg', 'mainSelectIcon']],
    [{ selectType: ItemIconSelectType.FIRST }, ['firstSelectIcon']],
    [undefined, []],
  ];
  for (const [roleOptions, seen] of cases) {
    icon.updateView(role({ roleOptions }));
    expect(marks.filter(isVisible)).toEqual(seen);
  }
});

test('a tap opens the tips and then calls the handler, but a role opens its window alone', async () => {
  const icon = await shown();
  const calls: unknown[] = [];
  vi.spyOn(dal.goods, 'openItemTips').mockImplementation(async () => void calls.push('tips'));
  vi.spyOn(WindowKit.instance, 'OpenWindow').mockImplementation(async type => void calls.push(type));
  const customTouch = () => calls.push('handler');
  const cases: [ItemIconParamsInfo, unknown[]][] = [
    [goods(Item.RECRUIT_TICKET), []],
    [goods(Item.RECRUIT_TICKET, 1, { customTouch }), ['handler']],
    [goods(Item.RECRUIT_TICKET, 1, { customTouch, canTouch: true }), ['tips', 'handler']],
    [role({ customTouch }), ['handler']],
    [role({ customTouch, canTouch: true }), [EWindowType.RECRUIT_ROLE_INFO]],
  ];
  for (const [record, expected] of cases) {
    icon.updateView(record);
    tap(icon.node);
    expect(calls.splice(0)).toEqual(expected);
  }
  const { x, y } = icon.node.worldPosition;
  touch(x, y, 30, 0);
  expect(calls).toEqual([]);
});

test.each([
  ['An icon', ItemIcon.create, 7],
  ['A cell', BaseItem.create, undefined],
])('%s opens the tips of its piece or of the bare item', async (_, create, level) => {
  const icon = await shown(create);
  const tips = vi.spyOn(dal.goods, 'openItemTips').mockResolvedValue();
  const roleEquipOptions = { roleEquipInfo: new RoleEquipInfo({ id: SWORD, level: 7 }) };
  icon.updateView(goods(SWORD, 1, { canTouch: true, roleEquipOptions }));
  tap(icon.node);
  expect(tips.mock.calls[0][0].itemData.options?.roleEquipOptions?.roleEquipInfo?.level).toBe(level);
});

test('the tips tell what a thing is and how many the player has, until the next tap', async () => {
  const icon = await shown();
  icon.updateView(goods(Item.RECRUIT_TICKET, 3, { canTouch: true }));
  await press(icon.node);
  expect(text('NormalItemTips')).toContain(`招仙令 已有：${heldTickets()} 持令登台`);
  await press(icon.node);
  expect(isVisible('NormalItemTips')).toBe(false);
});

test('an item or a role that no table knows shows a question mark, warns once and takes no tap', async () => {
  const icon = await shown();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const customTouch = vi.fn();
  for (const type of [Res.GOODS, Res.GOODS, Res.ROLE]) {
    icon.updateView(new ItemIconParamsInfo(type, 7, 1, { canTouch: true, showName: true, customTouch }));
    tap(icon.node);
    expect(icon.icon.path).toBe('ui/itemIcon/unknown');
  }
  expect(warn.mock.calls.filter(([line]) => String(line).startsWith('An icon'))).toHaveLength(2);
  expect(customTouch).not.toHaveBeenCalled();
});
