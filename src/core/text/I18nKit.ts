import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';
import { builtInTexts } from './builtInTexts';

/** The texts that ship with the game itself, in the current language. */
export const I18nKit = {
  text(key: string): string | undefined {
    if (!Object.hasOwn(builtInTexts, key)) return undefined;
    const [simplified, traditional] = builtInTexts[key];
    return Configure.i18n === ELangType.CN ? simplified : traditional;
  },
};
