import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { timestampMs, zeroTime } from '#core/time/serverTime';

/** Keeps the midnight after which the player can help the guild again. */
const key = () => `chatHelpsGiven_${dal.session.playerId}`;

/** The server tells only by refusing one more that the day's helps are given. */
export const noteHelpsGiven = (): void => UserDefault.setNumberForKey(key(), zeroTime());

export const hasGivenHelps = (): boolean => timestampMs() < UserDefault.getNumberForKey(key());
