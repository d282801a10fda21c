import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { roles } from '#core/text/rewards';
import { EHeadResType, EQualityType } from '#enums';
import { ask } from '#testing/ask';
import { give, heldCoins } from '#testing/owned';
import { play, traveller } from '#testing/play';
import { getExpInfoCostList } from '../../levels';
import { RoleInfo } from '../../records';
import { expectBothSidesAgree, PLAIN, playRich, RARE } from '../../testing';

test('a level-up pays every level on the way, keeps a snapshot, and stops at the cap', async () => {
  const { player } = await playRich();
  const [role] = await give(player, roles(PLAIN));
  const heard = vi.fn();
  dal.role.levels.evtRoleUpLevelUpdate.attach(heard);
  const before = heldCoins();
  const price = getExpInfoCostList(1, role.maxLevel).find(cost => cost.type === EHeadResType.COIN)!.amount;
  for (const count of [0, -1, role.maxLevel]) {
    expect(await ask(() => dal.role.levels.UpRoleLevelRequest(role.instanceId, count))).toBeDefined();
  }
  await ask(() => dal.role.levels.UpRoleLevelRequest(role.instanceId, role.maxLevel - 1));
  expect(before - heldCoins()).toBe(price);
  const [[{ oldInfo, newInfo, count }]] = heard.mock.calls;
  expect([oldInfo.level, oldInfo.info.level, newInfo.level, count]).toEqual([1, 1, 60, 59]);
  expect(oldInfo.power).toBeLessThan(role.power);
  await expectBothSidesAgree(player);
});

test('qualities beyond the fifteenth wait for their function', async () => {
  await play({ as: traveller });
  expect([RoleInfo.fullyGrown(RARE).quality, dal.preachArea.getRoleMaxLevel(EQualityType.ZHUHUN)]).toEqual([15, 320]);
  await play();
  expect([RoleInfo.fullyGrown(RARE).quality, dal.preachArea.getRoleMaxLevel(EQualityType.ZHUHUN)]).toEqual([20, 420]);
});
