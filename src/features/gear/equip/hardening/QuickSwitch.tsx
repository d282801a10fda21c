import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { Locale } from '#core/text/Locale';
import { prefab, Row, type Toggle } from '#engine';
import { QUICK_HARDENING_VIP } from '#roles/rules/refining';
import { Alert } from '#ui/kit/alert';
import { Check, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

const KEY = 'isFastHardening';

const isAllowed = () => dal.recharge.getVipLevel() >= QUICK_HARDENING_VIP;

/** Whether the server is asked to harden to the target in one go. The device remembers it. */
export class QuickSwitch extends UIBasePanel {
  mark!: Toggle;
  isLocked = false;

  get isOn(): boolean {
    return isAllowed() && UserDefault.getNumberForKey(KEY) !== 0;
  }

  /** The mark may be that of another account on this device. */
  updateView(): void {
    if (!isAllowed()) UserDefault.setNumberForKey(KEY, 0);
    this.mark.isOn = this.isOn;
  }

  onClick_BtnIsFast(): void {
    if (!isAllowed()) Alert.show(Locale('euqip_tip9'));
    else if (!this.isLocked) UserDefault.setNumberForKey(KEY, this.isOn ? 0 : 1);
    this.updateView();
  }
}

export const quickSwitch = prefab(QuickSwitch, f => (
  <Row gap={space.tight}>
    <Check name="BtnIsFast" bind={f.mark} />
    <Text text="#equip.quick" size="small" tone="soft" />
  </Row>
));
