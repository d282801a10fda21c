import { UserDefault } from '#core/storage/UserDefault';
import { zeroTime } from '#core/time/serverTime';

/** Holds the midnight that ends the day for which the notice was switched off. */
const KEY = 'arenaLegend.tips.today';

export const isNoticeSilenced = (): boolean => UserDefault.getNumberForKey(KEY) === zeroTime();

export const silenceNotice = (isOn: boolean): void => UserDefault.setNumberForKey(KEY, isOn ? zeroTime() : 0);
