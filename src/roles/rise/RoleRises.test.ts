import { expect, test, vi } from 'vitest';
import { spiritBody } from '#content/ids';
import { dal } from '#core/dal';
import { goods, resource, roles } from '#core/text/rewards';
import { ECampType, EFormationType, EHeadResType, EQualityType, ErrorCode } from '#enums';
import { RoleService } from '#protocol/role';
import { ownedRoles } from '#server/owned/roles';
import { ask } from '#testing/ask';
import { isRed } from '#testing/hasDot';
import { give, heldCoins } from '#testing/owned';
import { logInAgain, play } from '#testing/play';
import { MessageGainReward } from '#ui/kit/queue/messages';
import { firstRole } from '../detail/testing';
import type { RoleInfo } from '../records';
import { expectBothSidesAgree, idsOf, PLAIN, playRich, RARE } from '../testing';
import { canRolePoJing, getTalentCost } from './materials';

const rise = (role: RoleInfo, materials: number[]) =>
  ask(() => dal.role.rises.UpRoleQualityRequest(role.instanceId, materials));
const silver = (number: number) => resource(EHeadResType.COIN, number);

test('a rise takes its materials out of line-ups and gear, and returns what their levels cost', async () => {
  const { player } = await playRich();
  const [main, dressed, plain, other] = await give(player, roles(PLAIN, 3), roles(1028));
  const before = heldCoins();
  await ask(() => dal.role.levels.UpRoleLevelRequest(dressed.instanceId, 10));
  await ask(() => dal.roleEquip.OneKeyUpRoleEquip(dressed));
  await ask(() => dal.role.lineUps.FormationRequest(EFormationType.pvp, idsOf([other, dressed])));
  const [piece] = dal.roleEquip.getRoleAllEquip(dressed.instanceId);
  expect(isRed(`role-roleUpQuality-${main.instanceId}`)).toBe(true);
  expect(canRolePoJing(main, dal.role.rises.getRolePoJingMap(undefined, true))).toBe(false);

  const forged = [[dressed, dressed], [dressed, main], [dressed, other], [dressed], [dressed, plain, other]];
  for (const materials of forged) expect(await rise(main, idsOf(materials))).toBe(ErrorCode.ERROR_PARAMETER);
  expect(await rise(main, idsOf([dressed, plain]))).toBeUndefined();

  expect(dal.role.getRoleListForId(PLAIN)).toEqual([main]);
  expect([main.quality, main.maxLevel, dal.role.codex.getRoleBookInfoById(PLAIN)?.number]).toEqual([3, 80, 3]);
  expect(heldCoins()).toBe(before);
  expect(dal.roleEquip.getRoleEquipInfo(piece.instanceId)?.roleId).toBe(0);
  expect(dal.role.lineUps.getFormationRoleUidList(EFormationType.pvp)).toEqual([other.instanceId, 0, 0, 0, 0, 0]);
  expect(isRed(`role-roleUpQuality-${main.instanceId}`)).toBe(false);
  await expectBothSidesAgree(player);
});

test('each unit of a spirit body counts once, and only for its own camp or for all', async () => {
  const { player } = await playRich();
  const [role] = await give(player, roles(RARE));
  const quality = EQualityType.YUPU;
  player.server.run(() => Object.assign(ownedRoles(player).at(-1)!, { quality }));
  await logInAgain();
  const main = dal.role.getRoleInfo(role.instanceId)!;
  const [cost] = getTalentCost(main);
  expect(cost.num()).toBe(2);
  const [own, any, foreign] = [main.camp, ECampType.NONE, ECampType.ZEN].map(camp => spiritBody(camp, cost.quality()));

  await give(player, goods(own), goods(foreign));
  expect(canRolePoJing(main, dal.role.rises.getRolePoJingMap())).toBe(false);
  expect(await rise(main, [own, own])).toBe(ErrorCode.ITEM_NOT_ENOUGH);
  expect(await rise(main, [own, foreign])).toBe(ErrorCode.ERROR_PARAMETER);
  await give(player, goods(any));
  expect(canRolePoJing(main, dal.role.rises.getRolePoJingMap())).toBe(true);
  await rise(main, [own, any]);
  expect(main.quality).toBe(quality + 1);
  const left = dal.role.rises.getSpiritBodyList().filter(unit => unit.quality === cost.quality());
  expect(left.map(unit => unit.id)).toEqual([foreign]);
  await expectBothSidesAgree(player);
});

test('several rises at once happen all or not at all', async () => {
  const { player } = await playRich();
  const [a, b, c, d] = idsOf(await give(player, roles(RARE, 4)));
  const qualities = () => dal.role.getRoleListForId(RARE).map(role => role.quality);
  const both = (second: number) =>
    ask(() =>
      dal.role.rises.OneKeyUpRoleQualityRequest([
        { roleId: a, targetRoleIds: [b] },
        { roleId: c, targetRoleIds: [second] },
      ]),
    );
  for (const taken of [a, b]) expect(await both(taken)).toBe(ErrorCode.ERROR_PARAMETER);
  expect(qualities()).toEqual([4, 4, 4, 4]);
  await both(d);
  expect(qualities()).toEqual([5, 5]);
  await expectBothSidesAgree(player);
});

test('washing and rebirth weaken the role at once; only a rebirth sums what it returns', async () => {
  const { player, server } = await play();
  const role = firstRole();
  const { instanceId: roleId, power } = role;
  const service = player.service(RoleService);
  const popups = vi.spyOn(dal.mq, 'push').mockReturnValue(true);
  const returned = { target: silver(5), rewards: [silver(7)] };

  await ask(() => server.run(() => service.WashingRoleResponse({ roleId, level: 1, ...returned })));
  const washed = role.power;
  expect([role.level, role.info.orginLevel, washed < power]).toEqual([1, 1, true]);
  await ask(() => server.run(() => service.RebornRoleResponse({ roleId, quality: EQualityType.ZHUHUN, ...returned })));
  expect([role.quality, role.power < washed]).toEqual([EQualityType.ZHUHUN, true]);

  const gains = popups.mock.calls.flat().filter(message => message instanceof MessageGainReward);
  expect(gains.map(({ result }) => result.items.map(item => item.number))).toEqual([[5, 7], [12]]);
});
