import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import type { RoleWeaponInfo } from '#roles/records';
import type { LevelEffect } from '../../shared/LevelEffectItem';

const skillText = (skillId: number) => LocaleDesc(dal.tploader.roleSpellTpl.getRoleSkillTpl(skillId)?.infoDes());

/** The effects of a weapon's levels, the lowest first. Levels without one are left out. */
export const effectsOf = (weapon: RoleWeaponInfo): LevelEffect[] =>
  weapon
    .levelListTpl()
    .filter(row => row.skillID() > 0)
    .map(row => ({ level: row.level(), text: skillText(row.skillID()) }));
