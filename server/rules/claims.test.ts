import { expect, test } from 'vitest';
import { world } from '#content/world';
import { Configure } from '#core/settings/Configure';
import { resource } from '#core/text/rewards';
import { EHeadResType, ErrorCode } from '#enums';
import { openPlayer } from '../accounts';
import { Refusal } from '../frame/Refusal';
import { resourceAmount } from '../owned/resources';
import { startServer } from '../testing/startServer';
import { claimAllPrizes, claimPrize, type Prize } from './claims';

const prize = (id: number, terms: Pick<Prize, 'isDue' | 'isBought'>): Prize => ({
  id,
  things: [resource(EHeadResType.FATE, id)],
  ...terms,
});

const TAKEN = prize(1, { isDue: true });
const FREE = prize(2, { isDue: true });
const BOUGHT = prize(4, { isDue: true, isBought: true });
const NOT_BOUGHT = prize(8, { isDue: true, isBought: false });
const EARLY = prize(16, { isDue: false, isBought: true });

function newPlayer() {
  const server = startServer(world);
  return server.run(
    () => openPlayer(server, { accountId: 'claimer', validateCode: Configure.developmentCode, serverId: 1 }).player,
  );
}

test.each([
  [TAKEN, ErrorCode.REWARD_RECEIVE],
  [NOT_BOUGHT, ErrorCode.CONDITIONS_NOT_MET],
  [EARLY, ErrorCode.CONDITIONS_NOT_MET],
  [undefined, ErrorCode.ERROR_PARAMETER],
])('%j is refused with %i', (one, code) => {
  const player = newPlayer();
  expect(() => player.server.run(() => claimPrize(player, one, [TAKEN.id]))).toThrow(new Refusal(code));
});

test('all that waits is paid once', () => {
  const player = newPlayer();
  const taken = [TAKEN.id];
  const claimAll = () =>
    player.server.run(() => claimAllPrizes(player, [TAKEN, FREE, BOUGHT, NOT_BOUGHT, EARLY], taken));
  claimAll();
  expect(claimAll).toThrow(new Refusal(ErrorCode.NOT_RECEIVE_REWARD));
  expect([taken, player.server.run(() => resourceAmount(player, EHeadResType.FATE))]).toEqual([[1, 2, 4], 6]);
});
