import type { Feature } from '#content/compiler/Feature';
import { roleEquipAttribute, roleEquipCamp, roleEquipResonance, roleEquipSuit, rolePosOpen } from './bonuses';
import { equipmentItems, equipmentPacks } from './equipment';
import { roleEquipIntensify } from './hardening';
import { rule, texts } from './texts';
import { weaponSkills } from './weaponEffects';
import { roleWeapon } from './weapons';

/** What roles wear and wield. */
export const equip: Feature = {
  item: equipmentItems,
  goodsGiftPack: equipmentPacks,
  roleEquipIntensify,
  roleEquipAttribute,
  roleEquipCamp,
  roleEquipSuit,
  roleEquipResonance,
  rolePosOpen,
  roleWeapon,
  roleSkill: weaponSkills,
  rule,
  texts,
};
