import { expect, test, vi } from 'vitest';
import { equipmentId } from '#content/ids';
import { dal } from '#core/dal';
import { ECampType, EQualityType, ERoleEquipType } from '#enums';
import { RoleEquipService } from '#protocol/roleEquip';
import { RoleWeaponService } from '#protocol/roleWeapon';
import type { RoleInfo } from '#roles/records';
import { hasWeapon } from '#roles/rules/weapon';
import { ask } from '#testing/ask';
import { play } from '#testing/play';

const ENTRY = 1_400_011;
const RESONANCE = 1;

test('answers about a worn piece reach its wearer at once', async () => {
  const { player, server } = await play();
  const [role] = dal.role.getRoleList(ECampType.NONE, 0, true);
  const worn = () => dal.roleEquip.getRoleEquip(role.instanceId, ERoleEquipType.WEAPON);
  const { instanceId, id } = worn()!;
  const service = player.service(RoleEquipService);
  const powers = [role.power];
  const answer = async (send: () => void) => {
    await ask(() => server.run(send));
    powers.push(role.power);
  };
  const upgraded = vi.fn();
  dal.roleEquip.forge.evtRoleEquipUpgradeUpdate.attach(upgraded);

  await answer(() => service.IntensifyRoleEquipResponse({ instanceId, level: 5, update: { level: 5 } }));
  const better = equipmentId(ERoleEquipType.WEAPON, EQualityType.YUHUA, role.outline);
  await answer(() => service.AwakeRoleEquipResponse({ instanceId, id: better }));
  expect(worn()).toMatchObject({ instanceId, id: better, level: 5 });
  expect(upgraded.mock.calls[0][0]).toEqual([id, 0, ECampType.NONE]);
  await answer(() => service.DelRoleEquipMsg({ instanceIds: [instanceId] }));
  expect(worn()).toBeUndefined();

  const [plain, hardened, stepped, bare] = powers;
  expect([bare < plain, plain < hardened, hardened < stepped]).toEqual([true, true, true]);
});

test('saved entries and a resonance reach the wearer; entries on offer do not', async () => {
  const { player, server } = await play();
  const [role] = dal.role.getRoleList(ECampType.NONE, 0, true);
  const { instanceId } = dal.roleEquip.getRoleEquip(role.instanceId, ERoleEquipType.WEAPON)!;
  const service = player.service(RoleEquipService);
  const total = () => [...role.allAttribute.values()].reduce((sum, { value }) => sum + value, 0);
  const gainOf = async (send: () => void) => {
    const before = total();
    await ask(() => server.run(send));
    return total() - before;
  };
  const entryIds = [ENTRY];
  expect(await gainOf(() => service.RoleEquipFlushEntryResponse({ instanceId, entryIds }))).toBe(0);
  expect(await gainOf(() => service.RoleEquipFlushEntrySaveResponse({ instanceId, entryIds }))).toBeGreaterThan(0);
  const resonance = { instanceId, attrId: RESONANCE };
  expect(await gainOf(() => service.RoleEquipSelectResonateAttrResponse(resonance))).toBeGreaterThan(0);
});

test('a role has its weapon from the ninth quality on, and attributes from it once it is raised', async () => {
  const { player, server } = await play();
  const { YUANYING } = EQualityType;
  const isAhead = ({ genius, quality }: RoleInfo) => quality < YUANYING && hasWeapon(genius, YUANYING);
  const role = dal.role.getRoleList().find(isAhead)!;
  const roleId = role.instanceId;
  expect(dal.roleWeapon.getRoleWeaponInfo(roleId)).toBeUndefined();
  role.info.quality = YUANYING;
  role.parseData();
  const weapon = dal.roleWeapon.getRoleWeaponInfo(roleId)!;
  expect([weapon.lv, dal.attribute.calculateGodWeaponAllAttr(role).size]).toEqual([0, 0]);

  const before = role.power;
  const update = { roleId, weaponId: weapon.weaponId, lv: 11 };
  await ask(() => server.run(() => player.service(RoleWeaponService).RoleWeaponLevelUpResult({ update })));
  expect(weapon.qualityType).toBe(EQualityType.GUANHAI);
  expect(role.power).toBeGreaterThan(before);
});
