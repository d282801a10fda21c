import { UserDefault } from '#core/storage/UserDefault';

const KEY = 'isLanguageNew';

/** A change of language starts the game anew, and the login says why it is there again. */
export const noteNewLanguage = (): void => UserDefault.setBooleanForKey(KEY, true);

/** True once after each change. */
export function hasNewLanguage(): boolean {
  const isNew = UserDefault.getBooleanForKey(KEY);
  if (isNew) UserDefault.setBooleanForKey(KEY, false);
  return isNew;
}
