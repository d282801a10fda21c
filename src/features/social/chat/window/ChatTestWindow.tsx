import { dal } from '#core/dal';
import { type EditBox, prefab } from '#engine';
import { EChatType } from '#enums';
import { InputField, Popup, PrimaryButton } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** Three numbers: the kind of thing, its id and the amount. */
const EXAMPLE = '@Res 1_30036_6';

/** Sends a developer's text to the server as it is. */
export class ChatTestWindow extends UIBaseWindow {
  editBox!: EditBox;

  onClick_BtnSend(): void {
    const content = this.editBox.text;
    if (content === '') return;
    dal.chat.ChatRequest({ chatType: EChatType.CHAT_WORLD, content });
    this.editBox.text = '';
  }
}

export default prefab(ChatTestWindow, f => (
  <Popup title="#chat.developer">
    <InputField name="EditBox" bind={f.editBox} text={EXAMPLE} />
    <PrimaryButton name="BtnSend" text="#chat.send" />
  </Popup>
));
