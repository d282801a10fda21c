import { groupBy } from '#config/groupBy';
import { RoleEquipService } from '#protocol/roleEquip';
import { RoleWeaponService } from '#protocol/roleWeapon';
import type { Bonus } from '#roles/rules/Bonus';
import { wornAttributes } from '#roles/rules/equipment';
import { sumOf } from '#roles/rules/sums';
import { weaponBonus } from '#roles/rules/weapon';
import type { Feature } from '#server/frame/Feature';
import { armoury, ownedPiece, pushPieces } from '#server/owned/equipment';
import { awaken } from './awakening';
import { harden } from './hardening';
import { changeResonance, upgrade } from './upgrade';
import { pushRolls, saveRoll, wash } from './washing';
import { pushWeapons, raiseWeapon, resetWeapon, weaponOf } from './weapons';
import { returnPieces, takeOff, wear, wearAll } from './wearing';

export const equip: Feature = {
  serve(player) {
    const service = player.service(RoleEquipService);
    service
      .on('RoleEquipRequest', ({ roleId, instanceId }) => wear(player, roleId, instanceId))
      .on('OneKeyUpRoleEquipRequest', ({ roleId, infos }) => {
        const instanceIds = infos.map(info => info.instanceId);
        wearAll(player, roleId, instanceIds);
      })
      .on('UnequipRoleRequest', ({ roleId, instanceId }) => takeOff(player, roleId, instanceId))
      .on('IntensifyRoleEquipRequest', ({ instanceId, level, type }) => harden(player, instanceId, level, type))
      .on('AwakeRoleEquipRequest', ({ instanceId, camp, attrId }) => upgrade(player, instanceId, camp, attrId))
      .on('RoleEquipSelectResonateAttr', ({ instanceId, attrId }) => changeResonance(player, instanceId, attrId))
      .on('RoleEquipFlushEntry', ({ instanceId, type }) => wash(player, instanceId, type))
      .on('RoleEquipFlushEntrySave', ({ instanceId }) => saveRoll(player, instanceId))
      .on('RoleEquipAwaken', ({ instanceId, targetId, num }) => awaken(player, instanceId, targetId, num))
      .on('RoleEquipLock', ({ instanceId, lock }) => {
        ownedPiece(player, instanceId).lock = lock;
        service.RoleEquipLockResponse({ instanceId, lock });
      });
    player.service(RoleWeaponService).on('RoleWeaponLevelUp', ({ roleId }) => raiseWeapon(player, roleId));
    return occasion => {
      pushPieces(player, armoury(player).pieces);
      pushWeapons(player);
      if (occasion === 'arrival') pushRolls(player);
    };
  },

  roleBonus(player) {
    const { content } = player.server;
    const byWearer = groupBy(armoury(player).pieces, piece => piece.roleId);
    return role => {
      const weapon = weaponOf(player, role);
      const wielded: Bonus = weapon ? weaponBonus(content, weapon.weaponId, weapon.lv) : {};
      const worn = wornAttributes(content, byWearer.get(role.instanceId) ?? []);
      return { ...wielded, attributes: sumOf(worn, wielded.attributes ?? []) };
    };
  },

  onRoleRemoved(player, { instanceId }) {
    returnPieces(player, instanceId);
    return resetWeapon(player, instanceId);
  },
};
