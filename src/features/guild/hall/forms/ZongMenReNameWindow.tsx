import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type EditBox, type Label, Nested, prefab } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Answers, InputField, Popup, Text } from '#ui/kit/look';
import { Length } from '../rules/limits';
import { MemberWindow } from '../SideWindow';
import { type StonePrice, stonePrice } from '../StonePrice';

/** It stays open when the server refuses the name. */
export class ZongMenReNameWindow extends MemberWindow {
  title!: Label;
  nameInput!: EditBox;
  price!: StonePrice;
  protected override readonly right = 'rename';

  protected override onLoad(): void {
    super.onLoad();
    const { side } = this;
    this.title.text = Locale(side.terms.renameTitle);
    this.nameInput.placeholder = Locale(side.terms.namePlaceholder);
    this.price.show(side.constant('rename.sycee'));
    this.listen(dal.guild.evtRenameGuildResponse, this.leave);
  }

  onClick_BtnOk(): void {
    const name = this.nameInput.text.trim();
    if (name === '') Alert.show(Locale(this.side.terms.nameMissing));
    else if (this.price.checkEnough()) dal.guild.renameGuildRequest(name, this.league);
  }
}

export default prefab(ZongMenReNameWindow, f => (
  <Popup bindTitle={f.title}>
    <Column gap={space.small} align="center">
      <InputField name="NameInput" bind={f.nameInput} maxLength={Length.NAME} />
      <Text text="#guild.create.nameRule" size="small" tone="soft" />
      <Nested of={stonePrice} bind={f.price} />
    </Column>
    <Answers name="BtnOk" />
  </Popup>
));
