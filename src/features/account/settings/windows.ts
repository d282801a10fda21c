import { EWindowStyle, EWindowType } from '#enums';
import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('SettingScripts', () => import('./bundle'), {
  [EWindowType.SETTING]: { path: 'SettingWindow' },
  [EWindowType.SETTING_HELP]: { path: 'SettingHelpWindow' },
  [EWindowType.SETTING_MAIN]: { path: 'SettingMainWindow', style: EWindowStyle.POP },
  [EWindowType.SETTING_LANGUAGE]: { path: 'SettingLanguageWindow', style: EWindowStyle.POP },
  [EWindowType.SETTING_EXCHANGE_CODE]: { path: 'SettingExchangeCodeWindow', style: EWindowStyle.POP },
  [EWindowType.SWITCH_ACCOUNT]: { path: 'SwitchAccountWindow', style: EWindowStyle.POP },
  [EWindowType.ACCOUNT_CHANGE]: { path: 'AccountChangeWindow', style: EWindowStyle.POP },
  [EWindowType.ACCOUNT_BIND]: { path: 'AccountBindWindow', style: EWindowStyle.POP },
});
