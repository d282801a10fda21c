import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { at, inSlices } from '../calendar/moments';
import { daily } from '../calendar/schedules';
import type { Feature } from '../frame/Feature';
import type { Player } from '../frame/Player';
import type { InRealm } from '../frame/state';
import { gain } from '../owned/things';

export const DAILY_COINS = 3;

const FIRST_PLAYER = 10_000_001;

const giveOne = (player: Player, type: EHeadResType) => gain(player, [resource(type, 1)]);

function payCoin({ server, realm }: InRealm, slice: number): boolean {
  const player = server.player(FIRST_PLAYER);
  if (player?.realm !== realm) return false;
  giveOne(player, EHeadResType.COIN);
  return slice + 1 < DAILY_COINS;
}

/** Each day the first realm pays its first player a few coins, one a slice, and every player gains one experience. */
export const stipend: Feature = {
  realmMoments: () => [inSlices(daily(), payCoin)],
  playerMoments: () => [at(daily(), player => giveOne(player, EHeadResType.ROLEEXP))],
};
