import { dal } from '#core/dal';
import { Box, type Node, prefab } from '#engine';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { Badge, SmallButton } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { fadeIn } from '../../breaks/fadeIn';
import type { RoleInfo } from '../../records';
import { hasEarnedQuickRises, mayRiseQuickly, whyNoQuickRise } from './access';
import { EQuickRise, type OneKeyRoleData, planRises } from './plans';

/** A single rise is as quickly done by hand. */
const LEAST_ONE_KEY_PLANS = 2;

/** The two buttons that raise several roles at once, and their plans. */
export class QuickRises extends UIBasePanel {
  oneKey!: MeskButton;
  smart!: MeskButton;
  smartDot!: Node;
  private _oneKeyRoleDataList: readonly OneKeyRoleData[] = [];
  private _smartRoleDataList: readonly OneKeyRoleData[] = [];

  /** Takes the same entries twice: as they are shown, and in the model's order. */
  plan(shown: readonly RoleInfo[], unsorted: readonly RoleInfo[]): void {
    const untouched = dal.role.rises.getRolePoJingMap(unsorted, true);
    this._oneKeyRoleDataList = planRises(EQuickRise.ONE_KEY, shown, untouched);
    this._smartRoleDataList = planRises(EQuickRise.SMART, shown, untouched);
  }

  updateView(hasMainRole: boolean): void {
    this.smartDot.active = this._smartRoleDataList.length > 0 && hasEarnedQuickRises();
    this.oneKey.grayscale = !mayRiseQuickly(EQuickRise.ONE_KEY);
    this.smart.grayscale = !mayRiseQuickly(EQuickRise.SMART);
    const offersOneKey = !hasMainRole && this._oneKeyRoleDataList.length >= LEAST_ONE_KEY_PLANS;
    const { node } = this.oneKey;
    if (offersOneKey && !node.active) fadeIn(node, 0);
    node.active = offersOneKey;
  }

  onClick_BtnOneKey(): void {
    this.offer(EQuickRise.ONE_KEY, this._oneKeyRoleDataList);
  }

  onClick_BtnSmart(): void {
    this.offer(EQuickRise.SMART, this._smartRoleDataList);
  }

  private offer(type: EQuickRise, list: readonly OneKeyRoleData[]): void {
    if (mayRiseQuickly(type)) WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY_ONE_KEY, { type, list });
    else Alert.show(whyNoQuickRise());
  }
}

export const quickRises = prefab(QuickRises, f => (
  <Box width={560} height={52}>
    <SmallButton
      name="BtnOneKey"
      bind={f.oneKey}
      text="#RoleQualityAutoUpTip2"
      grayscaleCanClick={true}
      left={0}
      active={false}
    />
    <Box width={128} height={52} right={0}>
      <SmallButton name="BtnSmart" bind={f.smart} text="#RoleQualityAutoUpTip3" grayscaleCanClick={true} />
      <Badge name="SmartDot" bindNode={f.smartDot} />
    </Box>
  </Box>
));
