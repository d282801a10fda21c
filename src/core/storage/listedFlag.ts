import { dal } from '../dal';
import { UserDefault } from './UserDefault';

/** A yes or no that the device keeps for each of its players, as the list of those who said yes. */
export function listedFlag(key: string) {
  const read = () => {
    const stored = UserDefault.getObjectForKey(key);
    return new Set(Array.isArray(stored) ? stored.filter(id => typeof id === 'number') : []);
  };
  return {
    get: (): boolean => read().has(dal.session.playerId),
    set(isOn: boolean): void {
      const ids = read();
      if (isOn) ids.add(dal.session.playerId);
      else ids.delete(dal.session.playerId);
      UserDefault.setObjectForKey(key, [...ids]);
    },
  };
}
