import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import type { ERankType } from '#enums';

const keyOf = (type: ERankType) => `${dal.session.playerId}_${type}`;

/** Whether this device has shown the player that a list's box has opened. */
export const isBoxPresented = (type: ERankType): boolean => UserDefault.getBooleanForKey(keyOf(type));

export const markBoxPresented = (type: ERankType): void => UserDefault.setBooleanForKey(keyOf(type), true);
