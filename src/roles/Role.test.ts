import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { ask } from '#testing/ask';
import { heldTickets } from '#testing/owned';
import { newcomer, play } from '#testing/play';
import { expectBothSidesAgree, idsOf } from './testing';

test('a newcomer has three roles, and what the first steps take', async () => {
  const { player } = await play({ as: newcomer });
  const [first] = dal.role.getRoleList();
  expect(idsOf(dal.role.getRoleList())).toEqual([100_001, 100_002, 100_003]);
  expect(dal.role.getRolePackNum()).toBe(100);
  expect(heldTickets()).toBe(1);
  expect(await ask(() => dal.role.levels.UpRoleLevelRequest(first.instanceId))).toBeUndefined();
  expect(await ask(() => dal.roleEquip.OneKeyUpRoleEquip(first))).toBeUndefined();
  expect(dal.roleEquip.getRoleAllEquip(first.instanceId)).toHaveLength(1);
  await expectBothSidesAgree(player);
});
