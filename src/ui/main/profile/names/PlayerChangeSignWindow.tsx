import { piece } from '#art/pieces';
import { space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { Column, EditBox, type Label, prefab, Sprite } from '#engine';
import { Answers, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { SIGNATURE_LENGTH } from '../rules';

/** The words on the player's card. */
export class PlayerChangeSignWindow extends UIBaseWindow {
  editBox!: EditBox;
  strLength!: Label;

  protected override start(): void {
    this.editBox.text = dal.user.signature;
    this.editBox.onChange = () => this.count();
    this.listen(dal.user.evtUserInfoUpdate, this.leave);
    this.count();
  }

  private count(): void {
    this.strLength.text = `${[...this.editBox.text].length}/${SIGNATURE_LENGTH}`;
  }

  onClick_BtnOK(): void {
    if (this.editBox.text !== '') dal.user.SaveSignatureRequest(this.editBox.text);
  }
}

export default prefab(PlayerChangeSignWindow, f => (
  <Popup title="#profile.signature">
    <Column gap={space.tight}>
      <Sprite path={piece.control.input} width={480} height={180}>
        <EditBox
          name="SignInput"
          bind={f.editBox}
          kind="multiline"
          maxLength={SIGNATURE_LENGTH}
          placeholder="#profile.signatureHint"
          fontSize={textSize.body}
          width={464}
          height={152}
        />
      </Sprite>
      <Text bind={f.strLength} size="small" tone="soft" align="right" />
    </Column>
    <Answers />
  </Popup>
));
