import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { countdownText } from '#core/time/FormatTimeString';
import { timestampMs } from '#core/time/serverTime';
import { Column, Fill, type Label, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { Card, RedDot, SecondaryButton, Text } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';

/** The great tree, with the ways to the secret place and to the resonance. */
export class SYDTUpliftTreeView extends TabPanelComp {
  timeOutLabel!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.secretPlace.evtAreaInfoUpdate, this.updateView);
    dal.secretPlace.fetchSecretPlaceGetInfoRequest();
    this.every(1, this.updateView);
  }

  override updateView(): void {
    const left = dal.secretPlace.homeSecretPlaceInfo.endTime - timestampMs();
    if (left > 0) this.timeOutLabel.text = LocaleFormat('home.area.text.1', countdownText(left));
  }

  onClick_BtnWish(): void {
    WindowKit.instance.OpenWindow(EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_WISH);
  }

  onClick_BtnArea(): void {
    WindowKit.instance.OpenWindow(EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_AREA);
  }
}

const Way = ({ name, text, dot }: { name: string; text: string; dot: string }) => (
  <Card width={290} align="center">
    <SecondaryButton name={name} text={text}>
      <RedDot keys={[dot]} />
    </SecondaryButton>
    <Text text={`${text}About`} size="small" tone="soft" wrap={false} />
  </Card>
);

export const upliftPanel = prefab(SYDTUpliftTreeView, f => (
  <Fill>
    <Column bottom={space.medium} centerX={0} gap={space.small} align="center">
      <Text name="TimeOut" bind={f.timeOutLabel} tone="light" wrap={false} />
      <Row gap={space.small}>
        <Way name="BtnArea" text="#home.uplift.area" dot="homeSecret-secret" />
        <Way name="BtnWish" text="#home.uplift.wish" dot="homeSecret-god" />
      </Row>
    </Column>
  </Fill>
));
