import { equipmentId, Item } from '#content/ids';
import { goods, resource } from '#core/text/rewards';
import {
  ECampType,
  EEquipHardeningType,
  EHeadResType,
  EOutlineType,
  EQualityType,
  ERoleEquipType,
  EWashType,
} from '#enums';
import { wash } from '#server/features/gear/equip/washing';
import { weaponCost, weaponOf } from '#server/features/gear/equip/weapons';
import type { Player } from '#server/frame/Player';
import { gainRoles } from '#server/owned/roles';
import { gain } from '#server/owned/things';
import { gainHardened } from '#server/progress/steps/equip';
import { riseOnce } from '#server/progress/steps/roles';
import type { Hints } from '../Hints';

const ARMED_ROLE = 1003;
/** The level at which a piece has two entries open. */
const LEVEL = 6;

function pieceOf(player: Player, quality: EQualityType): number {
  gain(player, [goods(Item.REFINED_IRON, 1000), resource(EHeadResType.COIN, 10_000_000)]);
  return gainHardened(player, equipmentId(ERoleEquipType.WEAPON, quality, EOutlineType.ATTACK), LEVEL).instanceId;
}

export const hints: Hints = {
  fair: {
    IntensifyRoleEquipRequest: player => ({
      instanceId: pieceOf(player, EQualityType.JINDAN),
      level: LEVEL + 1,
      type: EEquipHardeningType.NORMAL,
    }),
    AwakeRoleEquipRequest: player => ({
      instanceId: pieceOf(player, EQualityType.YUPU),
      camp: ECampType.NONE,
      attrId: 1,
    }),
    RoleEquipSelectResonateAttr: player => ({ instanceId: pieceOf(player, EQualityType.XIANREN), attrId: 1 }),
    RoleEquipFlushEntry: player => ({ instanceId: pieceOf(player, EQualityType.JINDAN), type: EWashType.NORMAL }),
    RoleEquipFlushEntrySave(player) {
      const instanceId = pieceOf(player, EQualityType.JINDAN);
      wash(player, instanceId, EWashType.NORMAL);
      return { instanceId };
    },
    RoleEquipAwaken: player => ({
      instanceId: pieceOf(player, EQualityType.JINDAN),
      targetId: pieceOf(player, EQualityType.JINDAN),
      num: 1,
    }),
    RoleWeaponLevelUp(player) {
      const [role] = gainRoles(player, [ARMED_ROLE]);
      while (role.quality < EQualityType.YUANYING) riseOnce(player, role);
      gain(player, weaponCost(player, weaponOf(player, role)!));
      return { roleId: role.instanceId };
    },
  },
};
