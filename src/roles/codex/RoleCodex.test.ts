import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { roles } from '#core/text/rewards';
import { EQualityType, ErrorCode } from '#enums';
import { findBook } from '#server/owned/codex';
import { ask } from '#testing/ask';
import { isRed } from '#testing/hasDot';
import { give, heldStones, heldTickets } from '#testing/owned';
import { newcomer, play } from '#testing/play';
import { expectBothSidesAgree, playRich, RARE } from '../testing';

test('a role is new only to the gain that first brought it', async () => {
  const { player } = await play({ as: newcomer });
  await give(player, roles(1010), roles(RARE, 2));
  expect([1010, RARE].map(id => dal.role.codex.checkRoleIsFirstGain(id))).toEqual([true, false]);
  await give(player, roles(RARE));
  expect(dal.role.codex.checkRoleIsFirstGain(RARE)).toBe(true);
});

test('a book strengthens every role at once, and each story gift is given once', async () => {
  const { player } = await playRich();
  await give(player, roles(RARE));
  const before = dal.role.getRoleList().map(role => role.power);
  await ask(() => dal.role.codex.ActiveRoleBookRequest([RARE]));
  expect(dal.role.getRoleList().every((role, i) => role.power > before[i])).toBe(true);
  expect(await ask(() => dal.role.codex.ActiveRoleBookRequest([RARE]))).toBe(ErrorCode.NOT_CHANGE);
  expect(await ask(() => dal.role.codex.UpLevelRoleBooksRequest(RARE))).toBe(ErrorCode.CONDITIONS_NOT_MET);

  expect(isRed(`role-1-${RARE}`)).toBe(true);
  expect(await ask(() => dal.role.codex.GetRoleBookAwardReq(RARE))).toBeUndefined();
  expect(await ask(() => dal.role.codex.GetRoleBookAwardReq(RARE))).toBe(ErrorCode.REWARD_RECEIVE);
  await expectBothSidesAgree(player);
  expect(isRed(`role-1-${RARE}`)).toBe(false);
  expect(dal.role.codex.tuJianRoleTplList.every(row => dal.tploader.roleBooksTpl.isRoleBookExist(row.id()))).toBe(true);
});

test('one tap brings every story gift that a role has reached', async () => {
  const { player, server } = await playRich();
  await give(player, roles(RARE));
  server.run(() => Object.assign(findBook(player, RARE)!, { number: EQualityType.JINDAN }));
  const before = [heldStones(), heldTickets()];
  await ask(() => dal.role.codex.GetRoleBookAwardReq(RARE));
  expect([heldStones() > before[0], heldTickets() > before[1]]).toEqual([true, true]);
  expect(await ask(() => dal.role.codex.GetRoleBookAwardReq(RARE))).toBe(ErrorCode.REWARD_RECEIVE);
});
