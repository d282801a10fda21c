import { bestowTitle, withdrawTitle } from '#server/features/main/looks';
import { type InRealm, realmState } from '#server/frame/state';

const wearers = realmState('crowns', (): { [titleId: number]: number | undefined } => ({}));

/** Hands on a title that only one in the realm has. False when it stays where it is. */
export function crown(home: InRealm, titleId: number, playerId: number): boolean {
  const lastId = wearers(home)[titleId];
  if (lastId === playerId) return false;
  wearers(home)[titleId] = playerId;
  const last = lastId === undefined ? undefined : home.server.player(lastId);
  if (last) withdrawTitle(last, titleId);
  bestowTitle(home.server.player(playerId)!, titleId);
  return true;
}
