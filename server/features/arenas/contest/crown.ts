import { bestowTitle, withdrawTitle } from '#server/features/main/looks';
import { type InRealm, realmState } from '#server/frame/state';

const wearers = realmState('crowns', (): { [titleId: number]: number | undefined } => ({}));

/** Hands on a title that only one in the realm has. False when it stays where it is. */
export function crown(home: InRealm, titleId: number, playerId: number): boolean {
  const { server } = home;
  const lastId = wearers(home)[titleId];
  if (lastId === playerId) return false;
  const next = server.player(playerId)!;
  const last = lastId === undefined ? undefined : server.player(lastId);
  // An attack that one of them had still to hear of may have handed it on by now.
  if (wearers(home)[titleId] !== lastId) return false;
  wearers(home)[titleId] = playerId;
  if (last) withdrawTitle(last, titleId);
  bestowTitle(next, titleId);
  return true;
}
