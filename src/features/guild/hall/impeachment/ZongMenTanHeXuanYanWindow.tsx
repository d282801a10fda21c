import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type EditBox, type Label, Nested, prefab, Row } from '#engine';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { DangerButton, InputField, Popup, Text } from '#ui/kit/look';
import { Length } from '../rules/limits';
import { MemberWindow } from '../SideWindow';
import { type StonePrice, stonePrice } from '../StonePrice';

/** Starts an impeachment of the leader. */
export class ZongMenTanHeXuanYanWindow extends MemberWindow {
  title!: Label;
  rule!: Label;
  input!: EditBox;
  price!: StonePrice;
  protected override readonly right = 'impeach';

  protected override onLoad(): void {
    super.onLoad();
    const { side } = this;
    this.title.text = Locale(side.terms.impeachButton);
    this.rule.text = Locale(side.terms.impeachRule);
    this.price.show(side.constant('impeach.sycee'));
  }

  onClick_BtnImpeach(): void {
    const declaration = this.input.text.trim();
    const onOK = () => {
      dal.guild.impeachGuildRequest(declaration, this.league);
      this.leave();
    };
    if (declaration === '') Alert.show(Locale('placeHolder_game_8'));
    else if (this.price.checkEnough()) ConfirmWindow.open({ content: Locale(this.side.terms.askImpeach), onOK });
  }
}

export default prefab(ZongMenTanHeXuanYanWindow, f => (
  <Popup bindTitle={f.title}>
    <Text bind={f.rule} size="small" tone="soft" />
    <InputField
      name="Declaration"
      bind={f.input}
      kind="multiline"
      width={480}
      height={170}
      maxLength={Length.IMPEACHMENT}
      placeholder="#placeHolder_game_8"
    />
    <Row gap={24} justify="center">
      <Nested of={stonePrice} bind={f.price} />
      <DangerButton name="BtnImpeach" text="#guild.impeach.go" />
    </Row>
  </Popup>
));
