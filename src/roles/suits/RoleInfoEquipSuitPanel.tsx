import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { MeskButton } from '#ui/kit/button';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { equipmentOf } from '../detail/gear/worn';
import { Caption } from '../detail/parts';
import type { RoleInfo } from '../records';
import { suitRows } from '../rules/equipment';
import { art } from './art';

/** Without a suit, the first badge in grey. */
export function showBadge(badge: Sprite, suit: tpl.RoleEquipSuitTpl | undefined): void {
  badge.picture = art.badge(suit?.level() ?? 1);
  badge.grayscale = !suit;
}

/** The badge of the suit that a role's equipment makes. */
export class RoleInfoEquipSuitPanel extends UIBasePanel {
  badge!: Sprite;
  private _roleInfo: RoleInfo | undefined;

  updateView(role: RoleInfo): void {
    this._roleInfo = role;
    const [suit] = suitRows(dal.tploader, equipmentOf(role));
    showBadge(this.badge, suit);
  }

  onClick_BtnEquipSuit(): void {
    if (this._roleInfo) WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO_EQUIP_SUIT, this._roleInfo);
  }
}

export const suitPanel = prefab(RoleInfoEquipSuitPanel, f => (
  <Box name="BtnEquipSuit" width={88} height={78} add={<MeskButton />}>
    <Sprite bind={f.badge} width={92} height={92} y={5} />
    <Caption text="#roleInfo.suit" />
  </Box>
));
