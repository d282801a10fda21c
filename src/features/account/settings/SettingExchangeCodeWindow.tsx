import { dal } from '#core/dal';
import { type EditBox, prefab } from '#engine';
import { Answers, InputField, Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** Takes a gift code; it closes when the server has answered. */
export class SettingExchangeCodeWindow extends UIBaseWindow {
  editBox!: EditBox;

  onClick_BtnOK(): void {
    const code = this.editBox.text;
    if (code) dal.exchange.UseGiftCodeRequest(code);
  }

  protected override start(): void {
    this.listen(dal.exchange.evtInfoUpdate, this.leave);
  }
}

export default prefab(SettingExchangeCodeWindow, f => (
  <Popup title="#setting.giftCode">
    <InputField bind={f.editBox} placeholder="#setting.giftCodeHint" />
    <Answers />
  </Popup>
));
