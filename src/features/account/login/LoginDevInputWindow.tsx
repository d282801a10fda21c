import { HISTORY_ACCOUNT } from '#app/channels/DevSDK';
import { Locale } from '#core/text/Locale';
import { type EditBox, engine, Fill, type Node, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { InputField, PrimaryButton } from '#ui/kit/look';
import { Sheet } from '#ui/kit/look/Sheet';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/** Asks for the account of a development login; its open data is called once there is one. */
export class LoginDevInputWindow extends UIBaseWindow<() => void> {
  accountEdit!: EditBox;
  closeButton!: Node;

  onClick_LoginButton(): void {
    const account = this.accountEdit.text.trim();
    if (!account) {
      Alert.show(Locale('login.inputAccount'));
      return;
    }
    engine.platform.storage.set(HISTORY_ACCOUNT, account);
    this.initData();
    WindowKit.instance.CloseWindow(EWindowType.LOGIN_DEV_INPUT);
  }

  protected override start(): void {
    // Without an account the login cannot go on.
    this.closeButton.active = false;
    this.accountEdit.text = engine.platform.storage.get(HISTORY_ACCOUNT) ?? '';
    this.accountEdit.onEnd = (_, confirmed) => confirmed && this.onClick_LoginButton();
  }
}

export default prefab(LoginDevInputWindow, f => (
  <Fill add={<TouchWall />}>
    <Sheet title="#login.account" bindClose={f.closeButton} width={520} centerY={-170}>
      <InputField bind={f.accountEdit} placeholder="#login.inputAccount" maxLength={32} />
      <Row justify="center">
        <PrimaryButton name="LoginButton" text="#login.enter" />
      </Row>
    </Sheet>
  </Fill>
));
