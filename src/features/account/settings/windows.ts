import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('SettingScripts', {
  [EWindowType.SETTING]: fullWindow(() => import('./SettingWindow')),
  [EWindowType.SETTING_HELP]: fullWindow(() => import('./SettingHelpWindow')),
  [EWindowType.SETTING_MAIN]: popup(() => import('./SettingMainWindow')),
  [EWindowType.SETTING_LANGUAGE]: popup(() => import('./SettingLanguageWindow')),
  [EWindowType.SETTING_EXCHANGE_CODE]: popup(() => import('./SettingExchangeCodeWindow')),
  [EWindowType.SWITCH_ACCOUNT]: popup(() => import('./SwitchAccountWindow')),
  [EWindowType.ACCOUNT_CHANGE]: popup(() => import('./AccountChangeWindow')),
  [EWindowType.ACCOUNT_BIND]: popup(() => import('./AccountBindWindow')),
  [EWindowType.LANGUAGE_CHANNELS]: popup(() => import('./unused/LanguageChannelsWindow')),
});
