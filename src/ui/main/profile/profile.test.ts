import { expect, test } from 'vitest';
import { KEEPER_IMAGE } from '#art/heroes';
import { PLAYER_ROLE } from '#content/ids';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { resource } from '#core/text/rewards';
import { Sprite } from '#engine';
import { EHeadResType, ELangType, EWindowType } from '#enums';
import { gainFrame } from '#server/owned/gainFrame';
import { pay } from '#server/owned/things';
import { gainTitle } from '#server/owned/titles';
import { find, isVisible, tap, text, turn } from '#testing';
import { write } from '#testing/fillIn';
import { hasDot } from '#testing/hasDot';
import { heldStones } from '#testing/owned';
import { logInAgain, newcomer, open, passTime, play, press, traveller } from '#testing/play';
import { WindowKit } from '#ui/kit/WindowKit';
import { imageOfIcon } from '#ui/people/portrait';

const me = () => dal.session.playerInfo!;
const tab = (key: number) => `tabs TabItem${key}`;

test('name and signature are changed from the settings, and stand on the card after a new login', async () => {
  await play();
  await press('BtnSetting', 'BtnRename');
  write('NameInput', '有 空格');
  await press('BtnOK');
  expect(isVisible('PlayerChangeNameWindow')).toBe(true);
  const name = `青灯客${'𠮷'.repeat(9)}`;
  write('NameInput', name);
  await turn(1);
  await press('BtnOK', 'BtnSign');
  const signature = `屋顶还在漏${'🌧'.repeat(75)}`;
  write('SignInput', signature);
  expect(text('PlayerChangeSignWindow')).toContain('80/80');
  await press('BtnOK');
  await logInAgain();
  await press('BtnSetting', 'BtnCard');
  expect(text('PlayerInfoWindow')).toContain(name);
  expect(dal.user.signature).toBe(signature);
  expect(text('PlayerInfoWindow')).toContain('屋顶还在漏');
});

test('the first change of sex is free for a player who has nothing; the second is not', async () => {
  const { server, player } = await play({ as: newcomer });
  const number = heldStones();
  if (number > 0) server.run(() => pay(player, [resource(EHeadResType.LING_SHI, number)]));
  await press('BtnSetting', 'BtnRename', tab(2));
  expect(text('PlayerChangeNameWindow')).toMatch(/男.*首次免费/s);
  await press('BtnOK', 'BtnRename', tab(2));
  expect(text('PlayerChangeNameWindow')).toMatch(/女.*300/s);
  await press('BtnOK');
  await logInAgain();
  expect(me().sex).toBe(1);
});

test('a double tap changes the sex once, and costs nothing', async () => {
  await play();
  const before = heldStones();
  await press('BtnSetting', 'BtnRename', tab(2));
  tap('BtnOK');
  tap('BtnOK');
  await turn(1);
  await logInAgain();
  expect([me().sex, heldStones()]).toEqual([1, before]);
});

test('a new player has a face of their own, and none of a hero', async () => {
  await play({ as: newcomer });
  expect([me().useIcon, imageOfIcon(me().useIcon)]).toEqual([PLAYER_ROLE, KEEPER_IMAGE]);
  await press('BtnSetting', 'BtnPersonalise');
  expect(dal.user.looks.getHeadIconListData().map(role => role.id())).toContain(PLAYER_ROLE);
});

test('a line that is cut while the player dresses takes nothing off', async () => {
  const { server } = await play();
  await press('BtnSetting', 'BtnPersonalise', tab(4), 'frameGivers 0', 'PlayerPersonalizesWindow BtnClose');
  const dress = () => [dal.user.looks.mySaveTitle?.designationId, [...dal.user.looks.mySettingAttrMap.values()]];
  const before = dress();
  await press('BtnPersonalise');
  server.cutConnections();
  await turn(4);
  await press(tab(1), 'looks 2', 'PlayerPersonalizesWindow BtnClose');
  await logInAgain();
  expect([dress(), me().useIcon]).toEqual([before, dal.user.looks.getHeadIconListData()[2].id()]);
});

test('a line that is cut forgets no choice that was not saved yet', async () => {
  const { server } = await play();
  await press('BtnSetting', 'BtnPersonalise', 'looks 2');
  server.cutConnections();
  await turn(4);
  expect(isVisible('looks 2 Chosen')).toBe(true);
  await press('PlayerPersonalizesWindow BtnClose');
  await logInAgain();
  expect(me().useIcon).toBe(dal.user.looks.getHeadIconListData()[2].id());
});

test("a title's badge is written in the player's script", async () => {
  await play();
  UserDefault.setNumberForKey('langType', ELangType.TW);
  await open(EWindowType.PLAYER_TITLE_LIST);
  const paths = find('Title1')
    .getComponentsInChildren(Sprite)
    .map(({ path }) => path);
  expect(paths).toContainEqual(expect.stringMatching(/TW.*title/));
});

test('the picker offers no monsters, saves only what is owned, and only when told to', async () => {
  await play({ as: newcomer });
  const offered = dal.user.looks.getHeadIconListData().map(row => row.id());
  expect(offered.filter(id => id >= 2000)).toEqual([PLAYER_ROLE]);
  const { useIcon } = me();
  await press('BtnSetting', 'SettingWindow BtnHead', 'looks 1', 'BtnCancel');
  expect(me().useIcon).toBe(useIcon);
  await press('SettingWindow BtnHead', `looks ${dal.user.looks.headIcons.length}`, 'BtnOK');
  expect([me().useIcon, isVisible('PlayerSelectHeadWindow')]).toEqual([useIcon, true]);
  await press('looks 1', 'BtnOK');
  await logInAgain();
  expect(me().useIcon).toBe(offered[1]);
});

test('a new frame has a dot on its tab and a mark, until it has been looked at', async () => {
  const { server, player } = await play({ as: newcomer });
  await open(EWindowType.PLAYER_HEAD);
  await press(tab(2), tab(1));
  expect(hasDot(tab(2))).toBe(false);
  server.run(() => gainFrame(player, 5));
  await turn(0.5);
  expect(hasDot(tab(2))).toBe(true);
  await press(tab(2));
  expect([hasDot(tab(2)), isVisible('looks 0 New'), isVisible('looks 1 New')]).toEqual([false, true, false]);
  await press('looks 0', 'BtnOK');
  await logInAgain();
  await open(EWindowType.PLAYER_HEAD);
  expect([hasDot(tab(2)), me().useFrame]).toEqual([false, 5]);
});

test('leaving the personalise window saves every tab, and chosen attributes count on both sides', async () => {
  await play();
  const power = () => [dal.user.power.userPower, dal.role.getRoleList(undefined, undefined, true)[0].power];
  const before = power();
  await press('BtnSetting', 'BtnPersonalise', 'looks 2', tab(3), 'titles 0', tab(4), 'frameGivers 0', 'titleGivers 1');
  await press(tab(1));
  expect(isVisible('looks 2 Chosen')).toBe(true);
  await press('PlayerPersonalizesWindow BtnClose');
  const after = power();
  expect(after.map((value, i) => value > before[i])).toEqual([true, true]);

  await logInAgain();
  const { user } = dal;
  expect([me().useIcon, user.looks.mySaveTitle?.designationId]).toEqual([user.looks.getHeadIconListData()[2].id(), 1]);
  expect([[...user.looks.mySettingAttrMap.values()], power()]).toEqual([[2, 2], after]);

  WindowKit.instance.OpenWindow(EWindowType.PLAYER_PERSONALIZES);
  await turn(0);
  WindowKit.instance.CloseAll();
  await open(EWindowType.PLAYER_PERSONALIZES);
  await press(tab(3), 'titles 0', 'PlayerPersonalizesWindow BtnClose');
  expect([user.looks.mySaveTitle, [...user.looks.mySettingAttrMap.values()]]).toEqual([undefined, [2, 2]]);
});

test('a frame that runs out while it is chosen does not take the other choices with it', async () => {
  await play({ as: newcomer, prepare: player => gainFrame(player, 12) });
  await open(EWindowType.PLAYER_PERSONALIZES);
  await press('looks 1', tab(4), 'frameGivers 0');
  await passTime({ days: 8 });
  await press('PlayerPersonalizesWindow BtnClose');
  expect([me().useIcon, dal.user.looks.getPlayerSetAttribute().size]).toEqual([
    dal.user.looks.getHeadIconListData()[1].id(),
    0,
  ]);
});

test('a frame comes off when its time is over, in the middle of the day, with what it gave', async () => {
  await play({ as: newcomer, prepare: player => gainFrame(player, 12) });
  const { user } = dal;
  const shown = () => [me().useFrame, user.looks.headFramsMap.has(12), user.looks.getPlayerSetAttribute().size];
  await open(EWindowType.PLAYER_PERSONALIZES);
  await press(tab(2), 'looks 1', tab(4), 'frameGivers 0', 'PlayerPersonalizesWindow BtnClose');
  await passTime({ days: 6, hours: 23 });
  expect(shown()).toEqual([12, true, 1]);
  const power = user.power.userPower;
  await passTime({ hours: 2 });
  expect([shown(), user.power.userPower < power]).toEqual([[1, false, 0], true]);
});

test('the list of titles follows one that runs out while it is open', async () => {
  await play({ prepare: player => gainTitle(player, 5) });
  await open(EWindowType.PLAYER_PERSONALIZES);
  await press(tab(3));
  expect(text('titles')).toContain('斩妖');
  await passTime({ days: 15 });
  expect(text('titles')).not.toContain('斩妖');
});

test('titles come with the road; the list tells how each is won, and the card puts one on', async () => {
  await play({ as: traveller });
  expect([...dal.user.looks.myTitleMap.keys()]).toEqual([1]);
  await press('BtnSetting', 'BtnCard', 'titles 0');
  expect(dal.user.looks.mySaveTitle).toBeUndefined();
  await press('titles 0', 'BtnFigure', 'roles 1', 'BtnTitleList', 'Title1');
  expect(text('PlayerTitleDescItem')).toMatch(/2-10.*永久/s);
  await press('Title2');
  expect(text('PlayerTitleDescItem')).toMatch(/4-10.*未获得/s);
  await press('Title2');
  expect(isVisible('PlayerTitleDescItem')).toBe(false);
  await logInAgain();
  const second = dal.role.getRoleList(undefined, undefined, true)[1];
  expect([dal.user.looks.mySaveTitle?.designationId, me().useIcon]).toEqual([1, second.id]);
});

test('of choices that come faster than the answers, the last one counts', async () => {
  const { server } = await play();
  await press('BtnSetting', 'BtnCard');
  server.switches.delay = 800;
  const choose = async (...names: string[]) => {
    for (const name of names) {
      tap(name);
      await turn(0.2);
    }
    await turn(2);
  };
  const { looks } = dal.user;
  const wornIndex = () =>
    looks.myTitleList.findIndex(title => title.designationId === looks.mySaveTitle?.designationId);
  await choose('titles 1', 'titles 0', 'titles 1');
  expect(wornIndex()).toBe(1);
  await choose('titles 0', 'titles 1');
  expect(wornIndex()).toBe(1);
  server.switches.delay = 0;
  await choose('titles 1');
  expect(wornIndex()).toBe(-1);
  await choose('BtnFigure', 'roles 1', 'BtnFigure', 'roles 2', 'BtnFigure', 'roles 1');
  expect(me().useIcon).toBe(dal.role.getRoleList(undefined, undefined, true)[1].id);
});
