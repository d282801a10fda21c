import { expect, test, vi } from 'vitest';
import { Item } from '#content/ids';
import { dal } from '#core/dal';
import { EQualityType, ERoleOpenType, EWindowType } from '#enums';
import { PlayerRoleDetail } from '#protocol/general';
import { ownedRole, ownedRoles } from '#server/owned/roles';
import { isVisible, tap, text, turn } from '#testing';
import { hold } from '#testing/hold';
import { logInAgain, open, play, press } from '#testing/play';
import { tapAway } from '#testing/popups';
import { PowerChangeTips } from '#ui/kit/effect/PowerChangeTips';
import { firstRole } from '../detail/testing';
import { RoleInfo } from '../records';

const TO_TALENTS = ['Tab_ROLE', 'RolePanel 0', 'BtnTalent'];

const dew = () => dal.goods.getGoodsAmount(Item.TALENT_DEW);

test('a talent is activated, its attribute chosen and raised, and the slot reset', async () => {
  await play();
  const [power, owned] = [firstRole().power, dew()];
  await press(...TO_TALENTS);
  expect(isVisible('Slot2 RedPointIcon')).toBe(true);
  await press('Slot2', 'RoleTalentListWindow BtnClose', 'BtnOffers', 'BtnActive');
  expect(text('Alert')).toContain('请先选择');
  await press('Talents 2', 'BtnActive', 'ConfirmWindow BtnOK');
  expect(text('Current')).toContain('听声（已激活）');
  expect(['RoleTalentListWindow', 'Slot2 Plus', 'Slot2 RedPointIcon'].some(isVisible)).toBe(false);

  await press('BtnSelectResonanceAttr', 'Attr2', 'BtnChange');
  expect(text('Lines')).toBe('攻击 0 18');
  await press('BtnUpgrade', 'BtnUpgrade');
  expect([text('Level'), text('Lines')]).toEqual(['2级', '攻击 36 54']);
  await logInAgain();
  expect(firstRole().talentIds[1]).toBe(23);
  expect(firstRole().power).toBeGreaterThan(power);

  await press(...TO_TALENTS, 'Slot2', 'BtnReset', 'ConfirmWindow BtnOK');
  await tapAway();
  expect(['Slot2 Plus', 'Slot2 RedPointIcon'].every(isVisible)).toBe(true);
  await logInAgain();
  expect([firstRole().talentIds.length, firstRole().power, dew()]).toEqual([1, power, owned]);
});

test('levels that are raised in a row tell the new power once, afterwards', async () => {
  await play();
  await press(...TO_TALENTS);
  const told = vi.spyOn(PowerChangeTips, 'show');
  for (let level = 0; level < 3; level++) {
    tap('Resonance BtnUpgrade');
    await turn(0.4);
  }
  expect([text('Level'), told.mock.calls.length]).toEqual(['4级', 0]);
  await turn(8);
  expect(told).toHaveBeenCalledOnce();
});

test('a finger that stays on the button raises level after level, until it leaves', async () => {
  await play();
  await press(...TO_TALENTS);
  await hold('Resonance BtnUpgrade', 2);
  const level = text('Level');
  expect(Number.parseInt(level, 10)).toBeGreaterThan(3);
  await turn(2);
  expect(text('Level')).toBe(level);
});

test('slots fill in order, and a locked one offers nothing', async () => {
  const { player } = await play();
  player.server.run(() => {
    for (const role of ownedRoles(player)) role.quality = Math.min(role.quality, EQualityType.YUPU);
  });
  await logInAgain();
  await press(...TO_TALENTS, 'Slot4');
  expect(isVisible('RoleTalentListWindow')).toBe(false);
  await press('BtnOffers');
  expect(['RoleTalentListWindow', 'BtnActive'].map(isVisible)).toEqual([true, false]);
  await press('RoleTalentListWindow BtnClose', 'BtnSelectResonanceAttr');
  expect(text('Alert')).toContain('境界再高些');

  await press('Slot1', 'BtnReset', 'ConfirmWindow BtnOK');
  await logInAgain();
  await press(...TO_TALENTS);
  expect(isVisible('BtnReset')).toBe(false);
  await press('Slot2', 'Talents 0', 'BtnActive');
  expect(text('Alert')).toContain('上一重');
});

test('the list of a slot closes once that is filled, though the answer was lost with the line', async () => {
  const { server, player } = await play();
  await press(...TO_TALENTS, 'Slot2', 'Talents 2');
  const id = firstRole().instanceId;
  server.cutConnections();
  server.run(() => {
    ownedRole(player, id).talentIds[1] = 23;
  });
  await turn(5);
  expect([isVisible('RoleTalentListWindow'), text('Current')]).toEqual([false, expect.stringContaining('听声')]);
  await press('Current BtnInfo');
  expect(isVisible('RoleTalentListWindow')).toBe(true);
});

test('at its last level an attribute shows one value and no price', async () => {
  const { player } = await play();
  player.server.run(() => {
    ownedRole(player, firstRole().instanceId).talentAttrs = [{ pos: 1, level: 30, number: [1] }];
  });
  await logInAgain();
  await press(...TO_TALENTS);
  expect([text('Level'), text('Lines'), isVisible('Resonance BtnUpgrade')]).toEqual([
    '30级（已满）',
    '气血 1200',
    false,
  ]);
});

test("another player's talents can only be read", async () => {
  await play();
  const roleInfo = RoleInfo.ofAnother({
    ...new PlayerRoleDetail(),
    roleId: 1001,
    quality: EQualityType.YUANYING,
    talents: [11, 23],
    talentAttrs: [{ pos: 2, level: 3, number: [1] }],
  });
  await open(EWindowType.ROLE_TALENT_MAIN, { roleInfo, openType: ERoleOpenType.OTHER });
  expect(text('Resonance')).toContain('尚未选择印证');
  await press('Slot2');
  expect([text('Current'), text('Level')]).toEqual([expect.stringContaining('听声'), '3级']);
  expect(['BtnSelectResonanceAttr', 'BtnReset', 'Plus', 'Slot3 Lock'].some(isVisible)).toBe(false);
  expect(isVisible('Slot4 Lock')).toBe(true);

  await press('Current BtnInfo', 'Talents 0');
  expect(['BtnActive', 'Talents 0 BtnInfo'].some(isVisible)).toBe(false);
  await press('RoleTalentListWindow BtnClose', 'BtnPreview', 'Slots 1 BtnInfo');
  expect(text('TalentText')).toContain('听声');
  expect([2, 3].map(row => text(`Slots ${row}`))).toEqual(['尚未激活天赋', '破境至仙人后开启']);
  await press('TalentText');
  expect(['TalentText', 'RoleTalentPreviewWindow'].map(isVisible)).toEqual([false, true]);
});
