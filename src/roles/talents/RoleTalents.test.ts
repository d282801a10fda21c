import { expect, test } from 'vitest';
import { Item } from '#content/ids';
import { dal } from '#core/dal';
import { EAttributeType, ECampType, EQualityType, ErrorCode } from '#enums';
import { fighterOf } from '#server/features/roles/fighter';
import { ownedRoles } from '#server/owned/roles';
import { ask } from '#testing/ask';
import { isRed } from '#testing/hasDot';
import { play } from '#testing/play';
import { risenAtMost } from '../detail/testing';
import { expectBothSidesAgree } from '../testing';

test('talents fill in order; a new choice and a reset return what the levels cost', async () => {
  const { player } = await play({ prepare: risenAtMost(EQualityType.LONGMEN) });
  const [role] = dal.role.getRoleList(ECampType.NONE, 0, true);
  const id = role.instanceId;
  const dew = () => dal.goods.getGoodsAmount(Item.TALENT_DEW);
  const activate = (talentId: number) => ask(() => dal.role.talents.RoleTalentActiveRequest(id, talentId));
  await ask(() => dal.role.talents.RoleTalentAttrResetReq(id, 1, role.talentIds[0]));
  expect([role.talentIds, role.talentAttrs]).toEqual([[], []]);
  const [bare, before] = [role.power, dew()];

  expect(await activate(21)).toBe(ErrorCode.CONDITIONS_NOT_MET);
  await activate(11);
  expect(await activate(12)).toBe(ErrorCode.CONDITIONS_NOT_MET);
  expect([5, 7, 9].map(quality => isRed(`roleTalent-${id}-${quality}`))).toEqual([false, true, false]);
  await activate(21);
  expect(await activate(31)).toBe(ErrorCode.CONDITIONS_NOT_MET);
  expect(isRed(`roleTalent-${id}`)).toBe(false);

  const fighter = player.server.run(() => fighterOf(player, ownedRoles(player).find(one => one.instanceId === id)!));
  const rate = EAttributeType.BLOOD_PERCE_PERCENT;
  expect(new Map(fighter.attributes).get(rate)).toBe((role.allAttribute.get(rate)?.value ?? 0) + 800);
  expect(fighter.passiveskill).toContainEqual({ skillId: dal.tploader.talent.getTpl(21).skillId(), level: 1 });

  expect(await ask(() => dal.role.talents.RoleTalentAttrSelectReq(id, 2, [1, 2]))).toBe(ErrorCode.ERROR_PARAMETER);
  await ask(() => dal.role.talents.RoleTalentAttrSelectReq(id, 2, [2]));
  await ask(() => dal.role.talents.RoleTalentAttrLevelUpReq(id, 2));
  expect([role.power > bare, dew() < before]).toEqual([true, true]);
  await ask(() => dal.role.talents.RoleTalentAttrSelectReq(id, 2, [1]));
  expect([role.power, dew()]).toEqual([bare, before]);
  await expectBothSidesAgree(player);
});
