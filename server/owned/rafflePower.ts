import { Item } from '#content/ids';
import { inMilliseconds } from '#core/time/units';
import { ErrorCode } from '#enums';
import { ResService } from '#protocol/res';
import { playerAlarm } from '../calendar/moments';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { playerState } from '../frame/state';

// Raffle power is the price of a spin at the reels of the cave mansion. It is no item of the bag, and comes back by
// itself.

/** `since` is when the running refill began; 0 until the power is first looked at. */
const stored = playerState('rafflePower', () => ({ value: 0, since: 0 }));

function termsOf(player: Player) {
  const row = player.server.content.resTpl.getTpl(Item.RAFFLE_POWER);
  allow(row !== null, ErrorCode.ERROR_CONFIG);
  return {
    first: row.initValue(),
    cap: row.maxValue(),
    refill: row.refreshNum(),
    interval: inMilliseconds(row.interval()),
  };
}

/** The power as it is now. Gifts may lift it above the cap; refills do not. */
function settled(player: Player) {
  const { first, cap, refill, interval } = termsOf(player);
  const now = player.server.now();
  const power = stored(player);
  if (power.since === 0) Object.assign(power, { value: first, since: now });
  if (power.value >= cap) return power;
  const refills = Math.max(0, Math.floor((now - power.since) / interval));
  power.value = Math.min(cap, power.value + refills * refill);
  power.since += refills * interval;
  return power;
}

/** The power as the client gets it. Also sets the alarm that tells a player who is here of the next refill. */
export function rafflePowerInfo(player: Player) {
  const { cap, interval } = termsOf(player);
  const { value, since } = settled(player);
  const refreshTime = value < cap ? since + interval : 0;
  if (refreshTime > 0 && player.isHere) nextRefill.set(player, refreshTime);
  return { resId: Item.RAFFLE_POWER, value, max_value: cap, refreshTime };
}

/** Sends the power. In a world whose tables do not have it, there is nothing to send. */
export function pushRafflePower(player: Player): void {
  if (!player.server.content.resTpl.getTpl(Item.RAFFLE_POWER)) return;
  player.service(ResService).RefreshResResult({ infos: [rafflePowerInfo(player)] });
}

export const nextRefill = playerAlarm('rafflePower', pushRafflePower);

/** Gives some, or takes it with an amount below 0. */
export function addRafflePower(player: Player, amount: number): void {
  const power = settled(player);
  allow(power.value + amount >= 0, ErrorCode.ITEM_NOT_ENOUGH);
  // Time spent at the cap does not count towards the next refill.
  if (power.value >= termsOf(player).cap) power.since = player.server.now();
  power.value += amount;
  pushRafflePower(player);
}
