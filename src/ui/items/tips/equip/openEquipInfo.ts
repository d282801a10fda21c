import { EEquipOperateType, EWindowType } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { RESONANCE_QUALITY } from '#roles/rules/refining';
import { WindowKit } from '#ui/kit/WindowKit';

/** Opens the window about one of the player's own pieces. */
export function openEquipInfo(equipInfo: RoleEquipInfo, equipOperateType = EEquipOperateType.NONE): void {
  const type = equipInfo.quality > RESONANCE_QUALITY ? EWindowType.RoleEquip_HighInfo : EWindowType.RoleEquip_LowInfo;
  WindowKit.instance.OpenWindow(type, { equipInfo, equipOperateType, showBtn: true });
}
