import { UserDefault } from './UserDefault';

/**
 * Whether this is the first call with this key on the device or, if `round` is given, the first in that round. For
 * something that happens once for each player, put the player's id into the key.
 */
export function firstTime(key: string, round: string | number | true = true): boolean {
  if (UserDefault.getStringForKey(key) === String(round)) return false;
  UserDefault.setStringForKey(key, String(round));
  return true;
}
