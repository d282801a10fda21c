import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { getStrByte } from '#core/text/lengths';
import { Column, type EditBox, type Label, prefab } from '#engine';
import { Answers, InputField, Popup, Text } from '#ui/kit/look';
import { MemberWindow, type OfSide } from '../SideWindow';

/** The declaration. */
export class ZongMenChangeSignWindow extends MemberWindow<OfSide & { readonly content: string }> {
  title!: Label;
  input!: EditBox;
  counter!: Label;
  protected override readonly right = 'adorn';

  protected override onLoad(): void {
    super.onLoad();
    this.title.text = Locale(this.side.terms.declarationTitle);
    this.input.maxLength = this.side.constant('log.max.number');
    this.input.text = this.initData.content;
    this.input.onChange = () => this.count();
    this.count();
  }

  onClick_BtnOk(): void {
    const { text } = this.input;
    if (text !== '' && text !== this.side.record?.declaration)
      dal.guild.changeGuildDeclarationRequest(text, this.league);
    this.leave();
  }

  /** A Latin letter counts as half a character. */
  private count(): void {
    this.counter.text = `${getStrByte(this.input.text) / 2}/${this.input.maxLength}`;
  }
}

export default prefab(ZongMenChangeSignWindow, f => (
  <Popup bindTitle={f.title}>
    <Column gap={space.tight} align="end">
      <InputField name="Declaration" bind={f.input} kind="multiline" width={480} height={170} />
      <Text name="Counter" bind={f.counter} size="small" tone="soft" />
    </Column>
    <Answers name="BtnOk" />
  </Popup>
));
