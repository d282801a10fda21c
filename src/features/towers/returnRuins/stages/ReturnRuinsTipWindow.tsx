import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { type Label, prefab, Row } from '#engine';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { Popup, PrimaryButton, SecondaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/** Asks before the stage is begun anew. */
export class ReturnRuinsTipWindow extends UIBaseWindow {
  question!: Label;
  okBtn!: MeskButton;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.returnRuins.evtRestResult, this.onClick_BtnCancel);
    this.listen(dal.returnRuins.evtReturnRuinsInfoUpdate, this.refresh);
    this.refresh();
  }

  onClick_BtnOk(): void {
    dal.returnRuins.onApplyReturnRuinsRest();
  }

  onClick_BtnCancel(): void {
    WindowKit.instance.CloseThisWindow(this);
  }

  private refresh(): void {
    const left = dal.returnRuins.getSweepTimes();
    this.question.text = LocaleFormat('ruins.resetQuestion', left);
    this.okBtn.grayscale = left === 0 || !dal.returnRuins.stagePlayerInfo?.roles.length;
  }
}

export default prefab(ReturnRuinsTipWindow, f => (
  <Popup title="#ruins.reset">
    <Text bind={f.question} bold={true} align="center" />
    <Text text="#ruins.resetNote" size="small" tone="soft" align="center" />
    <Row gap={space.medium} justify="center">
      <SecondaryButton name="BtnCancel" text="#base_cancel" />
      <PrimaryButton name="BtnOk" bind={f.okBtn} text="#base_ok" />
    </Row>
  </Popup>
));
