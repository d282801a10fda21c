import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';

export const AssetKit = {
  /** The current language's variant of a picture. */
  calculateI18nPath: (path: string): string => `i18n/${ELangType[Configure.i18n]}/${path}`,
  calculateRealPath: (path: string): string => Configure.getRemoteAssetURL() + path,
};
