import { dal } from '#core/dal';
import { type EditBox, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { InputField, Popup, PrimaryButton, SecondaryButton } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

const closeWindow = () => WindowKit.instance.CloseWindow(EWindowType.SETTING_EXCHANGE_CODE);

/** Takes a gift code; it closes when the server has answered. */
export class SettingExchangeCodeWindow extends UIBaseWindow {
  editBox!: EditBox;

  onClick_BtnOK(): void {
    const code = this.editBox.text;
    if (code) dal.exchange.UseGiftCodeRequest(code);
  }

  onClick_BtnCancel(): void {
    closeWindow();
  }

  protected override start(): void {
    this.listen(dal.exchange.evtInfoUpdate, closeWindow);
  }
}

export default prefab(SettingExchangeCodeWindow, f => (
  <Popup title="#setting.giftCode">
    <InputField bind={f.editBox} placeholder="#setting.giftCodeHint" />
    <Row gap={32} justify="center">
      <SecondaryButton name="BtnCancel" text="#common.cancel" />
      <PrimaryButton name="BtnOK" text="#common.ok" />
    </Row>
  </Popup>
));
