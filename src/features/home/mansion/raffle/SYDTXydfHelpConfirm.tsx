import { LocaleFormat } from '#core/text/Locale';
import { type Label, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { nextVipLevel } from '#features/shop/vip/nextVipLevel';
import { Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { MULTIPLE_VIP } from '../rules';

const WELFARE_PAGE = 2;

/** Why a spin cannot be multiplied yet. */
export class SYDTXydfHelpConfirm extends UIBaseWindow {
  about!: Label;
  tip!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const next = nextVipLevel();
    this.about.text = LocaleFormat('home.raffle.vipAbout', MULTIPLE_VIP);
    this.tip.text = next ? LocaleFormat('gold_hand_8', `VIP${next.level}`, next.missing) : '';
  }

  onClick_BtnTogo(): void {
    WindowKit.instance.OpenWindow(EWindowType.WELFARE, { index: WELFARE_PAGE });
  }
}

export default prefab(SYDTXydfHelpConfirm, f => (
  <Popup title="#home.raffle.vipTitle">
    <Text bind={f.about} align="center" />
    <Text bind={f.tip} tone="cinnabar" bold={true} align="center" />
    <Row justify="center">
      <PrimaryButton name="BtnTogo" text="#activity_game_231" />
    </Row>
  </Popup>
));
