import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { unlockPrices } from '#features/gear/preachArea/rules';
import { platform, settlePlatform } from '#server/features/gear/preachArea/platform';
import { seatRole, unlockSlot, unseatRole } from '#server/features/gear/preachArea/slots';
import { pushPower } from '#server/owned/power';
import { record } from '#server/owned/record';
import { gainRoles } from '#server/owned/roles';
import { gain } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';

const LISTENER = 1029;
const SPARE_COINS = 30;

/** The first slot is taken, the second waits, and a third one has just been left. */
export const preachArea: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  settlePlatform(player);
  const prices = unlockPrices(player.server.content, platform(player), record(player).level)!;
  gain(player, [prices.coins, resource(EHeadResType.CHUAN_DAO_PING_COIN, SPARE_COINS)]);
  unlockSlot(player, 3);
  const [{ instanceId }] = gainRoles(player, [LISTENER]);
  seatRole(player, instanceId, 3);
  unseatRole(player, instanceId, 3);
  seatRole(player, instanceId, 1);
  pushPower(player);
};
