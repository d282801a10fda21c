import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { Alert, ConfirmWindow, helperWindow } from '.';

const rules = (ruleKey: string) => () => {
  const window = helperWindow.make();
  window.init({ ruleKey });
  UIRoot.instance.tipsUILayer.addChild(window.node);
};
const text = (key: string) => engine.translate(key);

export const exhibits: Exhibits = {
  Alert: () => Alert.show(text('功能尚未开启')),
  AlertLong: () => Alert.show(text('道友灵石不足，可前往灵脉收取，或在仙市中以元宝兑换。')),
  Confirm: () => ConfirmWindow.open({ content: text('确定要前往昆仑一区吗？') }),
  ConfirmFull: () => {
    let isOn = false;
    ConfirmWindow.open({
      title: text('重修功法'),
      content: text('重修后功法境界归零，所耗灵石返还八成：#img#icon/resource_icon/resource_icon_28#img_end#3240'),
      extraContent: text('每日首次免费'),
      okBtnStr: text('重修'),
      cancelBtnStr: text('再想想'),
      loginStateChange: { getLoginState: () => isOn, setLoginState: value => (isOn = value) },
    });
  },
  ConfirmNotice: () =>
    ConfirmWindow.open({
      title: '',
      richContent: text('您的账号在<color=#b8432f>别处</color>登录'),
      hideCancel: true,
      hideClose: true,
    }),
  Helper: rules('gallery.short'),
  HelperLong: rules('gallery.long'),
};
