import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { EFunctionOpenId, EquipOperateTabType, EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { isFunctionOpen, whyLocked } from '#ui/kit/nav/functions';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleEquipInfo, RoleInfo } from '../records';

// Where the windows about one role lead.

export function openRise({ instanceId }: RoleInfo): void {
  if (isFunctionOpen(EFunctionOpenId.ROLE_UP_QUALITY))
    WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY, instanceId);
  else Alert.show(LocaleFormat('HaoTianTower_open_need_stage_tips', whyLocked(EFunctionOpenId.ROLE_UP_QUALITY)));
}

export const canHarden = (piece: RoleEquipInfo): boolean => piece.getEquipCanStrength() && !piece.isLevelFull;

export function openHardening(equipInfo: RoleEquipInfo): void {
  WindowKit.instance.OpenWindow(EWindowType.RoleEquip_Operate, {
    equipInfo,
    operateType: EquipOperateTabType.HARDENING,
  });
}

/** With the first worn piece that can still be hardened. */
export function openHardeningOf({ instanceId }: RoleInfo): void {
  const worn = dal.roleEquip.getRoleAllEquip(instanceId);
  const piece = worn.find(canHarden);
  if (piece) openHardening(piece);
  else Alert.show(Locale(worn.length === 0 ? 'euqip_tip14' : 'euqip_tip16'));
}
