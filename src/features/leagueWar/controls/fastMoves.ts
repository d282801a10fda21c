import { UserDefault } from '#core/storage/UserDefault';
import { zeroTime } from '#core/time/serverTime';

/** Holds the midnight that ends the day on which fast moves are paid without a question. */
const KEY = 'slgSpeedConfirm.tips.today';

export const isConfirmationSkipped = (): boolean => UserDefault.getNumberForKey(KEY) === zeroTime();

export const skipConfirmation = (isOn: boolean): void => UserDefault.setNumberForKey(KEY, isOn ? zeroTime() : 0);
