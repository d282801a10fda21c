import { UserDefault } from './UserDefault';

/**
 * True only the first time that the device is asked, or the first time in each round. What happens once for each
 * player has the id in its key.
 */
export function firstTime(key: string, round: string | number | true = true): boolean {
  if (UserDefault.getStringForKey(key) === String(round)) return false;
  UserDefault.setStringForKey(key, String(round));
  return true;
}
