import accountBindWindow from './AccountBindWindow';
import accountChangeWindow from './AccountChangeWindow';
import settingExchangeCodeWindow from './SettingExchangeCodeWindow';
import settingHelpWindow from './SettingHelpWindow';
import settingLanguageWindow from './SettingLanguageWindow';
import settingMainWindow from './SettingMainWindow';
import settingWindow from './SettingWindow';
import switchAccountWindow from './SwitchAccountWindow';

export default {
  prefabs: {
    AccountBindWindow: accountBindWindow,
    AccountChangeWindow: accountChangeWindow,
    SettingExchangeCodeWindow: settingExchangeCodeWindow,
    SettingHelpWindow: settingHelpWindow,
    SettingLanguageWindow: settingLanguageWindow,
    SettingMainWindow: settingMainWindow,
    SettingWindow: settingWindow,
    SwitchAccountWindow: switchAccountWindow,
  },
};
