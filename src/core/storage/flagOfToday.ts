import { dal } from '../dal';
import { zeroTime } from '../time/serverTime';
import { UserDefault } from './UserDefault';

/** A yes of the player that the device keeps until midnight. */
export function flagOfToday(name: string) {
  const key = () => `${name}.${dal.session.playerId}`;
  return {
    get: (): boolean => UserDefault.getNumberForKey(key()) === zeroTime(),
    set: (isOn: boolean): void => UserDefault.setNumberForKey(key(), isOn ? zeroTime() : 0),
  };
}
