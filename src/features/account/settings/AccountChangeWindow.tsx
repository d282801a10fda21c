import { isDevLogin, SDK } from '#app/channels/SDK';
import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { Locale } from '#core/text/Locale';
import { Column, type Node, prefab } from '#engine';
import { ConfirmWindow } from '#ui/kit/alert';
import { DangerButton, Popup, SecondaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** Another way to log in, and the way to delete the account. */
export class AccountChangeWindow extends UIBaseWindow {
  /** The other ways to log in, which only the overseas edition has. */
  logins!: Node;
  /** Deleting only clears the device. */
  devHint!: Node;

  protected override start(): void {
    this.logins.active = Configure.channel === EChannelCode.OV && !isDevLogin();
    this.devHint.active = isDevLogin();
  }

  onClick_googleLogin(): void {
    SDK.applyLoginWithGoogle();
  }

  onClick_fbLogin(): void {
    SDK.applyLoginWithFacebook();
  }

  onClick_BtnDelete(): void {
    ConfirmWindow.open({ content: Locale('account.deleteConfirm'), onOK: () => SDK.deleteAccount() });
  }
}

export default prefab(AccountChangeWindow, f => (
  <Popup title="#setting.moreAccount">
    <Column bindNode={f.logins} gap={16} align="center">
      <SecondaryButton name="googleLogin" text="#setting.google" width={280} />
      <SecondaryButton name="fbLogin" text="#setting.facebook" width={280} />
    </Column>
    <Text bindNode={f.devHint} text="#setting.deleteHint" size="small" tone="soft" align="center" />
    <Column align="center">
      <DangerButton name="BtnDelete" text="#setting.removeAccount" width={280} />
    </Column>
  </Popup>
));
