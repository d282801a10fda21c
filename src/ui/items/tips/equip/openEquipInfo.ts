import { EEquipOperateType, EWindowType } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { WindowKit } from '#ui/kit/WindowKit';

/** Opens the window about one of the player's own pieces. */
export function openEquipInfo(equipInfo: RoleEquipInfo, equipOperateType = EEquipOperateType.NONE): void {
  const type = equipInfo.isHighGrade ? EWindowType.RoleEquip_HighInfo : EWindowType.RoleEquip_LowInfo;
  WindowKit.instance.OpenWindow(type, { equipInfo, equipOperateType, showBtn: true });
}
