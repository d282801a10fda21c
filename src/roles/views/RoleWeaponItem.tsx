import { qualityBack, qualityBox } from '#art/pieces';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Nested, prefab, Sprite } from '#engine';
import { EQualityType } from '#enums';
import { ICON_SIZE } from '#ui/items/icon/parts';
import type { RoleInfo, RoleWeaponInfo } from '../records';
import { type RoleWeaponLayer, roleWeaponLayer } from './RoleWeaponLayer';

export interface WeaponParams {
  /** Without one, the weapon that the role will have. */
  readonly info?: RoleWeaponInfo;
  readonly roleInfo: RoleInfo;
}

/** The weapon that belongs to a role. */
export class RoleWeaponItem extends Component {
  icon!: Sprite;
  qualityBG!: Sprite;
  qualityBorder!: Sprite;
  levelLayer!: RoleWeaponLayer;
  private _params: WeaponParams | undefined;

  get weaponInfo(): RoleWeaponInfo | undefined {
    return this._params?.info;
  }

  get roleInfo(): RoleInfo | undefined {
    return this._params?.roleInfo;
  }

  updateView(params: WeaponParams): void {
    this._params = params;
    const { info, roleInfo } = params;
    const quality = info?.qualityType ?? EQualityType.ZHUHUN;
    this.qualityBG.path = qualityBack(quality);
    this.qualityBorder.path = qualityBox(quality);
    this.levelLayer.node.active = info !== undefined;
    this.levelLayer.level.text = `+${info?.lv ?? 0}`;
    const row = info ? info.tpl() : dal.tploader.roleWeaponTpl.getWeaponForRole(roleInfo.id);
    if (row) this.icon.path = PathConfig.Role_Weapon_Icon_Res.setValues(row.icon() ?? '');
    else console.warn('找不到roleWeaponTpl', roleInfo.id);
  }
}

export const roleWeaponItem = prefab(RoleWeaponItem, f => (
  <Box width={ICON_SIZE} height={ICON_SIZE}>
    <Sprite bind={f.qualityBG} width={ICON_SIZE} height={ICON_SIZE} />
    <Sprite bind={f.icon} width={92} height={92} />
    <Sprite bind={f.qualityBorder} width={ICON_SIZE} height={ICON_SIZE} />
    <Nested of={roleWeaponLayer} name="upgradeNode" bind={f.levelLayer} active={false} />
  </Box>
));
