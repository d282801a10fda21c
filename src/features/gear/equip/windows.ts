import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'equip',
  {
    [EWindowType.RoleEquip_LowInfo]: popup(() => import('./info/EquipLowInfoWindow')),
    [EWindowType.RoleEquip_HighInfo]: popup(() => import('./info/EquipHighInfoWindow')),
    [EWindowType.RoleEquip_Wear]: popup(() => import('./wearing/EquipWearWindow')),
    [EWindowType.RoleEquip_Replace]: popup(() => import('./wearing/EquipReplaceWindow')),
    [EWindowType.RoleEquip_Operate]: fullWindow(() => import('./forge/EquipOperateWindow')),
    [EWindowType.RoleEquip_FastHardening]: popup(() => import('./hardening/EquipVipHardeningWindow')),
    [EWindowType.RoleEquip_UpgradeSuccess]: popup(() => import('./upgrade/EquipUpgradeSuccessWindow')),
    [EWindowType.RoleEquip_ResonanceAttr]: popup(() => import('./upgrade/RoleEquipResonanceAttrWindow')),
    [EWindowType.RoleEquip_Camp]: popup(() => import('./upgrade/RoleEquipCampWindow')),
    [EWindowType.ROLE_EQUIP_WASH]: popup(() => import('./washing/EquipWashWindow')),
    [EWindowType.ROLE_GOD_WARE_TIP]: popup(() => import('./weapon/RoleGodWareInfoTip')),
    [EWindowType.ROLE_GOD_WARE_UPGRADE]: fullWindow(() => import('./weapon/RoleGodUpgradeView')),
  },
  () => import('./bundle'),
);
