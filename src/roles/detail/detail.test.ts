import { describe, expect, test, vi } from 'vitest';
import { equipmentId } from '#content/ids';
import { dal } from '#core/dal';
import { engine } from '#engine';
import { EAttributeType, EQualityType, ERoleEquipType, ERoleOpenType, EWindowType } from '#enums';
import { removeRole } from '#server/features/roles/removeRole';
import { ownedRole } from '#server/owned/roles';
import { find, isVisible, tap, text, turn } from '#testing';
import { logInAgain, newcomer, open, play, press } from '#testing/play';
import { Alert } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';
import { give, goods } from '../model/testing';
import { RoleInfo } from '../records';
import { ERoleInfoBtnStatus as Status, statusOf } from './growth/levelState';
import { borrowedRole, firstRole, hardened, trained } from './testing';

const openFirst = () => press('Tab_ROLE', 'RolePanel 0');
const shown = () => WindowKit.instance.getWindow(EWindowType.ROLE_INFO)!.roleInfo;
const toasts = () => vi.spyOn(Alert, 'show').mock.calls;
const FINGER = 9000;

async function hold(name: string, seconds: number): Promise<void> {
  const { x, y } = find(name).worldPosition;
  engine.input.touchStart(FINGER, x, y);
  for (let passed = 0; passed < seconds; passed += 0.05) await turn(0.05);
  engine.input.touchEnd(FINGER);
  await turn(1);
}

describe('levels', () => {
  test('a held button stops at the break, which unlocks a skill; the offer takes the role to its cap', async () => {
    await play({ as: newcomer, prepare: trained(1, 40) });
    await openFirst();
    const { instanceId, power } = shown();
    expect(isVisible('BtnOneKeyUpgrade')).toBe(false);

    const popups = vi.spyOn(dal.mq, 'push');
    await hold('BtnRoleUpgrade', 5);
    expect([shown().level, text('level')]).toEqual([20, '20']);
    expect(Number(text('RoleInfoWindow power'))).toBe(shown().power);
    expect(shown().power).toBeGreaterThan(power);
    expect(text('RoleInfoBreakConfirmWindow')).toContain('领悟新术法');

    tap('BtnOk');
    await turn(0.2);
    await turn(0.5);
    expect([shown().level, isVisible('Skills veil')]).toEqual([21, true]);
    await turn(1.5);
    expect(isVisible('Skills veil')).toBe(false);
    expect(text('Skills')).toContain(`${shown().skillList[2].name} Lv.0 Lv.1`);
    expect(popups).not.toHaveBeenCalled();
    await press('RoleInfoBreakWindow Shade');
    await turn(1);
    expect(popups).toHaveBeenCalledOnce();

    expect(text('BtnOneKeyUpgrade')).toBe('一键升至40级');
    await press('BtnOneKeyUpgrade');
    expect([text('BtnRoleUpgrade'), isVisible('BtnOneKeyUpgrade')]).toEqual(['前往破境', false]);
    const said = toasts();
    await press('BtnRoleUpgrade');
    expect(said).toEqual([[expect.stringContaining('2-5')]]);
    await logInAgain();
    expect(dal.role.getRoleInfo(instanceId)!.level).toBe(40);
  });

  test('a slow line does not carry a held button over the break', async () => {
    const { server } = await play({ as: newcomer, prepare: trained(15, 30) });
    await openFirst();
    server.switches.delay = 600;
    await hold('BtnRoleUpgrade', 3);
    expect([shown().level, isVisible('BtnOk')]).toEqual([20, true]);
    await press('RoleInfoBreakConfirmWindow BtnClose');
    await turn(1);
    expect(shown().level).toBe(20);
  });

  test('an offer that crosses a break asks nothing and is celebrated', async () => {
    await play({ as: newcomer, prepare: trained(1, 40) });
    await openFirst();
    await press('BtnRoleUpgrade', 'BtnOneKeyUpgrade');
    expect([shown().level, isVisible('RoleInfoBreakWindow')]).toEqual([40, true]);
  });

  test('what cannot be paid is not asked for', async () => {
    await play({ as: newcomer, prepare: trained(20) });
    await openFirst();
    const asked = vi.spyOn(dal.role, 'UpRoleLevelRequest');
    await press('BtnRoleUpgrade');
    expect([asked.mock.calls, isVisible('BtnOk')]).toEqual([[], false]);
  });

  test('the button follows quality, platform and cap', async () => {
    await play();
    const at = (level: number, quality: EQualityType, area = 0) =>
      statusOf(firstRole().copy({ id: 1022, level, quality, area }));
    const { ZHUHUN, GUIYI5 } = EQualityType;
    expect([at(19, ZHUHUN), at(20, ZHUHUN), at(100, ZHUHUN), at(30, ZHUHUN, 1), at(340, GUIYI5)]).toEqual([
      Status.UPGRADE,
      Status.BREAK,
      Status.UPGRADE_QUALITY,
      Status.CHUANG_DAO_PING_NOT_MAX,
      Status.ROLE_MAX,
    ]);
    dal.preachArea.chuanDaoPingData.breach = 1;
    expect([at(19, ZHUHUN), at(340, GUIYI5), at(420, GUIYI5)]).toEqual([
      Status.CHUANG_DAO_PING_MAX,
      Status.CHUANG_DAO_PING_MAX,
      Status.ROLE_MAX,
    ]);
  });
});

describe('gear', () => {
  test('one tap puts on what is there and one takes it off; the dots come and go', async () => {
    const { player } = await play({ as: newcomer });
    await give(player, goods(equipmentId(ERoleEquipType.BOOTS, EQualityType.FANTI)));
    await openFirst();
    const { instanceId, power } = shown();
    const worn = () => dal.roleEquip.getRoleAllEquip(instanceId).map(({ pos }) => pos);
    const dots = () => ['BtnOneKeyEquip RedPointIcon', 'BtnEquip RedPointIcon', 'RolePanel 0 Dot'].map(isVisible);
    expect(dots()).toEqual([true, true, true]);

    await press('BtnOneKeyEquip');
    await turn(1);
    expect(worn()).toEqual([ERoleEquipType.WEAPON, ERoleEquipType.BOOTS]);
    expect(Number(text('RoleInfoWindow power'))).toBeGreaterThan(power);
    expect(dots()).toEqual([false, false, false]);

    await press('BtnOneKeyUnequip');
    await turn(1);
    expect([worn(), text('RoleInfoWindow power'), dots()]).toEqual([[], String(power), [true, true, true]]);

    await press('BtnEquip');
    await logInAgain();
    expect(worn()).toEqual([ERoleEquipType.BOOTS]);
  });

  test('locked places say what opens them, and hardening what is missing', async () => {
    await play({ as: newcomer });
    await openFirst();
    const said = toasts();
    await press('BtnSkyBook', 'BtnWeapon', 'RoleTab5');
    expect(said.flat()).toEqual(['侠客60级后可研读天书', '破境至元婴后解锁', '请先穿戴装备']);
    expect(['RoleTab1 SelectedNode', 'RoleTab4', 'BtnGrids'].map(isVisible)).toEqual([true, false, false]);
  });

  test('the suit goes by the least hardened piece, and the window of attributes tells the bonus apart', async () => {
    await play({ prepare: hardened(7, 6, 9, 8) });
    await openFirst();
    await press('BtnEquipSuit');
    for (const words of ['当前：2阶', '+3%', '下一阶：3阶', '+4.5%', '6/9'])
      expect(text('RoleInfoEquipSuitWindow')).toContain(words);

    await press('RoleInfoEquipSuitWindow BtnClose', 'BtnAttribute');
    const total = shown().getAllAttribute(EAttributeType.BLOOD).value;
    const [, base, bonus] = text('RoleInfoAttributeWindow 0')
      .match(/(\d+) \(\+(\d+)\)/)!
      .map(Number);
    expect([base + bonus, bonus > 0]).toEqual([total, true]);
  });
});

describe('the window', () => {
  test("pages round, and the rise's dot follows; roles that are gone are passed over or close it", async () => {
    const { player, server } = await play();
    const roles = dal.role.getRoleList();
    const rising = roles.find(role => dal.role.canRolePoJing(role, dal.role.getRolePoJingMap()))!;
    const [stuck, other] = roles.filter(role => !dal.role.canRolePoJing(role, dal.role.getRolePoJingMap()));
    await open(EWindowType.ROLE_INFO, { roleList: [rising, other, stuck] });
    expect(isVisible('RoleTab4 RedPointIcon')).toBe(true);
    await press('BtnLeft');
    expect([text('RoleTitle name'), isVisible('RoleTab4 RedPointIcon')]).toEqual([stuck.name, false]);

    server.run(() => removeRole(player, ownedRole(player, rising.instanceId)));
    await turn(0.2);
    await press('BtnRight');
    expect(shown()).toBe(other);
    server.run(() => removeRole(player, ownedRole(player, other.instanceId)));
    await turn(0.2);
    expect(isVisible('RoleInfoWindow')).toBe(false);
  });

  test('after a reconnect it shows the new records, and the button still raises', async () => {
    const { server } = await play();
    await openFirst();
    const { instanceId, level } = shown();
    server.cutLines();
    await turn(5);
    await press('BtnRoleUpgrade');
    await turn(1);
    expect([shown().instanceId, text('RoleInfoWindow level')]).toEqual([instanceId, String(level + 1)]);
  });

  test('the story can be put away for the portrait; one role has no paging', async () => {
    await play();
    await open(EWindowType.ROLE_INFO, { roleList: [firstRole()] });
    await press('RoleTab2');
    expect(text('RoleInfoStoryPanel')).toContain(shown().description);
    await press('BtnHide');
    expect([isVisible('RoleTab1'), isVisible('BtnHide')]).toEqual([false, false]);
    await press('BtnShow');
    expect([isVisible('RoleTab1'), isVisible('BtnLeft')]).toEqual([true, false]);
  });

  test('a role of the codex gives its story gift once', async () => {
    await play({ as: newcomer });
    const openBook = () =>
      open(EWindowType.ROLE_INFO, {
        roleList: [RoleInfo.fullyGrown(firstRole().id)],
        roleOpenType: ERoleOpenType.BOOK,
      });
    await openBook();
    expect(['BtnRoleUpgrade', 'BtnEquip', 'RoleTab3'].map(isVisible)).toEqual([false, false, true]);
    await press('BtnStoryGift');
    expect(isVisible('BtnStoryGift')).toBe(false);
    await logInAgain();
    await openBook();
    expect([isVisible('StoryGift'), isVisible('BtnStoryGift')]).toEqual([true, false]);
  });

  test("another player's role shows its owner, its own power and gear, and nothing to press", async () => {
    const { player } = await play();
    await open(EWindowType.ROLE_INFO, borrowedRole());
    await give(player, goods(equipmentId(ERoleEquipType.BOOTS, EQualityType.FANTI)));
    expect(text('OwnerLine')).toContain('路过的人');
    expect(text('RoleInfoWindow power')).toBe('4321');
    expect(['BtnRoleUpgrade', 'BtnOneKeyEquip', 'RoleTab5', 'RoleInfoWindow RedPointIcon'].filter(isVisible)).toEqual(
      [],
    );
    await press('BtnEquipSuit');
    expect(text('RoleInfoEquipSuitWindow')).toContain('当前：1阶');
  });
});
