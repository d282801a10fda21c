import { textSize } from '#art/theme';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';

const SETTING = 'chatSet';

/** By the setting's value. */
export const TEXT_SIZES: ReadonlyMap<number, number> = new Map([
  [1, textSize.small],
  [2, textSize.body],
  [3, textSize.heading],
]);

/** 0 until the player has chosen. */
export const chosenSetting = (): number => UserDefault.getNumberForKey(SETTING);

export const lineSize = (): number => TEXT_SIZES.get(chosenSetting()) ?? textSize.body;

export function chooseSetting(key: number): void {
  UserDefault.setNumberForKey(SETTING, key);
  dal.chat.evtChatSetUpdate.trigger();
}
