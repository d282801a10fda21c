import { SDK } from '#app/channels/SDK';
import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { Locale } from '#core/text/Locale';
import { Column, type Node, prefab } from '#engine';
import { ConfirmWindow } from '#ui/kit/alert';
import { DangerButton, Popup, SecondaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** Another way to log in, and the way to delete the account. */
export class AccountChangeWindow extends UIBaseWindow {
  /** Of the overseas edition. */
  logins!: Node;

  protected override start(): void {
    this.logins.active = Configure.channel === EChannelCode.OV;
  }

  onClick_googleLogin(): void {
    SDK.applyLoginWithGoogle();
  }

  onClick_fbLogin(): void {
    SDK.applyLoginWithFacebook();
  }

  onClick_BtnDelete(): void {
    ConfirmWindow.open({ content: Locale('account_delete_confirm'), onOK: () => SDK.deleteAccount() });
  }
}

export default prefab(AccountChangeWindow, f => (
  <Popup title="#setting_more_account">
    <Column bindNode={f.logins} gap={16} align="center">
      <SecondaryButton name="googleLogin" text="#setting_google" width={280} />
      <SecondaryButton name="fbLogin" text="#setting_facebook" width={280} />
    </Column>
    <Text text="#setting_delete_hint" size="small" tone="soft" align="center" />
    <Column align="center">
      <DangerButton name="BtnDelete" text="#setting_remove_account" width={280} />
    </Column>
  </Popup>
));
