import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { resource } from '#core/text/rewards';
import { EHeadResType, EQualityType } from '#enums';
import { RoleService } from '#protocol/role';
import { ask } from '#testing/ask';
import { play } from '#testing/play';
import { MessageGainReward } from '#ui/kit/queue/messages';
import { firstRole } from '../detail/testing';

const coins = (number: number) => resource(EHeadResType.COIN, number);

test('washing and rebirth weaken the role at once; only a rebirth sums what it returns', async () => {
  const { player, server } = await play();
  const role = firstRole();
  const { instanceId: roleId, power } = role;
  const service = player.service(RoleService);
  const popups = vi.spyOn(dal.mq, 'push').mockReturnValue(true);
  const returned = { target: coins(5), rewards: [coins(7)] };

  await ask(() => server.run(() => service.WashingRoleResponse({ roleId, level: 1, ...returned })));
  const washed = role.power;
  expect([role.level, role.info.orginLevel, washed < power]).toEqual([1, 1, true]);
  await ask(() => server.run(() => service.RebornRoleResponse({ roleId, quality: EQualityType.ZHUHUN, ...returned })));
  expect([role.quality, role.power < washed]).toEqual([EQualityType.ZHUHUN, true]);

  const gains = popups.mock.calls.flat().filter(message => message instanceof MessageGainReward);
  expect(gains.map(({ result }) => result.items.map(item => item.number))).toEqual([[5, 7], [12]]);
});
