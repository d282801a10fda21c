import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, prefab, Sprite } from '#engine';
import { EnumVipBenefitCode, EWindowType, SystemFunctionIdDefine } from '#enums';
import { vipBenefit } from '#stage/rules/idle';
import { Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import { isOpenOrTell } from '#ui/kit/nav';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { nextVipLevel } from '../vip/nextVipLevel';

const WELFARE_TAB = 2;

const usesAt = (level: number) => vipBenefit(dal.tploader, EnumVipBenefitCode.GOLD_HAND_USES, level);

/** For who has no use left: what the next VIP level would add. */
export class GoldHandTipWindow extends UIBaseWindow {
  plate!: Sprite;
  tips1!: Label;
  tips2!: Label;
  tips3!: Label;

  protected override initView(): void {
    const next = nextVipLevel();
    if (!next) return;
    const { level, missing } = next;
    this.plate.path = PathConfig.Img_VipLv_url.setValues(level);
    this.tips1.text = LocaleFormat('gold_hand_6', level);
    this.tips2.text = LocaleFormat('gold_hand_7', usesAt(level) - usesAt(level - 1));
    this.tips3.text = LocaleFormat('gold_hand_8', `VIP${level}`, missing);
  }

  onClick_BtnTogo(): void {
    if (!isOpenOrTell(SystemFunctionIdDefine.WELFARE)) return;
    this.leave();
    WindowKit.instance.OpenWindow(EWindowType.WELFARE, { index: WELFARE_TAB });
  }
}

export default prefab(GoldHandTipWindow, f => (
  <Popup title="#goldHand.title" width={520}>
    <Column align="center" gap={space.small}>
      <Sprite bind={f.plate} />
      <Text bind={f.tips1} />
      <Title bind={f.tips2} size="heading" tone="cinnabar" />
      <Text bind={f.tips3} size="small" tone="soft" />
      <PrimaryButton name="BtnTogo" text="#goldHand.toVip" />
    </Column>
  </Popup>
));
